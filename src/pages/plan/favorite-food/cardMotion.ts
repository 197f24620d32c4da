/** What the stack of cards does. `dx` and `dy` are the finger's way, in px. */
export interface Motion {
  /** "swing" goes past the resting place, before it comes to "rest". */
  phase: "rest" | "drag" | "fly" | "swing" | "settle";
  dx: number;
  dy: number;
}

export const resting: Motion = { phase: "rest", dx: 0, dy: 0 };

/** Cards that show under each other; one more lies hidden behind the last. */
export const DEPTH = 3;
/** Of a card that flies out, and of each of the two steps back. */
export const STEP_MS = 150;
const STACK_MS = 200;
/** The drag at which the cards below have moved up, and the marks are full, in px. */
const FULL_DRAG = 100;
const MARKED_DRAG = 20;
const JUDGING_DRAG = 40;

const share = ({ dx, dy }: Motion) => Math.min(1, Math.hypot(dx, dy) / FULL_DRAG);

/** 1 likes the dish, -1 doesn't, 0 leaves it there. */
export const judgementOf = ({ dx }: Motion): 1 | -1 | 0 => {
  if (Math.abs(dx) < JUDGING_DRAG) return 0;
  return dx > 0 ? 1 : -1;
};

/** The card travels twice as far as the finger, and tilts as if hinged a screen's height below. */
function topCard(motion: Motion, screenHeight: number) {
  const { phase, dx, dy } = motion;
  const tilt = (Math.atan2(dx, screenHeight - dy) * 180) / Math.PI;
  if (phase === "drag") return { x: 2 * dx, y: 2 * dy, tilt };
  if (phase === "swing") return { x: -dx / 3, y: -dy / 3, tilt: 0 };
  if (phase !== "fly") return { x: 0, y: 0, tilt: 0 };
  const far = 1 + screenHeight / Math.hypot(dx, dy);
  return { x: dx * far, y: dy * far, tilt };
}

/** The style of the card that lies `depth` cards under the top one. */
export function cardStyle(depth: number, motion: Motion, screenHeight: number) {
  const { phase } = motion;
  if (depth === 0) {
    const { x, y, tilt } = topCard(motion, screenHeight);
    const isMoving = phase === "fly" || phase === "swing" || phase === "settle";
    return {
      transform: `translate(${x}px, ${y}px) rotate(${tilt}deg)`,
      transition: isMoving ? `transform ${STEP_MS}ms` : "none",
    };
  }
  const rise = phase === "drag" ? share(motion) : phase === "fly" ? 1 : 0;
  const place = Math.min(depth, DEPTH - 1) - (depth < DEPTH ? rise : 0);
  return {
    transform: `translateY(${-8 * place}px) scaleX(${1 - 0.05 * place})`,
    transition: phase === "drag" || phase === "rest" ? "none" : `transform ${STACK_MS}ms`,
  };
}

/** How strongly the marks of liking and disliking show on the top card. */
export function marks(motion: Motion): { like: number; dislike: number } {
  const { phase, dx } = motion;
  if (phase !== "drag" && phase !== "fly") return { like: 0, dislike: 0 };
  const strong = 0.3 + 0.7 * share(motion);
  if (dx > MARKED_DRAG) return { like: strong, dislike: 0 };
  if (dx < -MARKED_DRAG) return { like: 0, dislike: strong };
  return { like: 0.3, dislike: 0.3 };
}
