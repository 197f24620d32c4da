import { ref, shallowRef } from "vue";
import { messageOf } from "@/api";
import { oneAtATime } from "@/common/oneAtATime";
import { $utils } from "@/common/ults";
import { withoutSent } from "@/common/withoutSent";
import { sendComment, type ReplyTarget, type Thread } from "./sending";

/**
 * One text for a whole page, and whom it goes to. Both stay until the server has taken them. What
 * goes to nobody in particular goes to `base`, or without one to the thing itself.
 */
export function useComposing(thread: () => Thread, base: () => ReplyTarget | undefined) {
  const text = ref("");
  /** Chosen by the user. */
  const target = shallowRef<ReplyTarget>();
  const isOpen = ref(false);

  function open(to?: ReplyTarget) {
    target.value = to;
    isOpen.value = true;
  }

  const send = oneAtATime(async (chosen: ReplyTarget | undefined) => {
    const sent = text.value;
    const reply = await sendComment({ thread: thread(), text: sent, target: chosen ?? base() });
    if (reply.code !== 200) {
      $utils.showToast(`发送失败:${messageOf(reply.data)}`, "none", 5000);
      return;
    }
    $utils.showToast("发送成功");
    text.value = withoutSent(text.value, sent);
    if (target.value !== chosen && isOpen.value) return; // by now he answers somebody else
    target.value = undefined;
    isOpen.value = false;
  });

  return { text, target, isOpen, open, send };
}
