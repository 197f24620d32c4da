import { shallowRef } from "vue";
import { wait } from "@/common/wait";
import { judgementOf, type Motion, resting, STEP_MS } from "./cardMotion";

/** Turns what a finger does on the stack into its motion, and into judgements of the top card. */
export function createSwipe(judge: (likeStatus: 1 | -1) => void) {
  const motion = shallowRef(resting);
  let grip: { pointer: number; x: number; y: number } | undefined;

  /** False: the next touch has come first. */
  async function play(phase: Motion["phase"]): Promise<boolean> {
    const played = (motion.value = { ...motion.value, phase });
    await wait(STEP_MS);
    return motion.value === played;
  }

  async function letGo(judgement: 1 | -1 | 0) {
    grip = undefined;
    if (judgement) {
      await play("fly");
      motion.value = resting;
      judge(judgement);
    } else if ((await play("swing")) && (await play("settle"))) {
      motion.value = resting;
    }
  }

  const isHeld = ({ pointerId }: PointerEvent) => grip?.pointer === pointerId;

  return {
    motion,
    /** A card that flies out takes no further judgement. */
    isFlying: () => motion.value.phase === "fly",
    touch: {
      pointerdown(event: PointerEvent) {
        if (grip || motion.value.phase === "fly") return;
        grip = { pointer: event.pointerId, x: event.clientX, y: event.clientY };
        if (event.currentTarget instanceof Element) {
          event.currentTarget.setPointerCapture(event.pointerId);
        }
      },
      pointermove(event: PointerEvent) {
        if (!grip || !isHeld(event)) return;
        const { clientX, clientY } = event;
        motion.value = { phase: "drag", dx: clientX - grip.x, dy: clientY - grip.y };
      },
      pointerup(event: PointerEvent) {
        if (!isHeld(event)) return;
        if (motion.value.phase === "drag") void letGo(judgementOf(motion.value));
        else grip = undefined;
      },
      pointercancel(event: PointerEvent) {
        if (isHeld(event)) void letGo(0);
      },
    },
  };
}
