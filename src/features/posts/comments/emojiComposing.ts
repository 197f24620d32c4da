import { computed, ref, shallowRef } from "vue";
import { messageOf } from "@/api";
import { oneAtATime } from "@/common/oneAtATime";
import { $utils } from "@/common/ults";
import { withoutSent } from "@/common/withoutSent";
import { hideLoading, showLoading } from "@/platform/overlays";
import { sendComment, type ReplyTarget, type Thread } from "./sending";

/** What is written under a video, with emoji, and whom it goes to. */
export function useEmojiComposing(
  thread: () => Thread,
  { base, success }: { base?: () => ReplyTarget | undefined; success?: string } = {},
) {
  const text = ref("");
  /** Chosen by the user. What has none goes to `base`, or without one to the video. */
  const target = shallowRef<ReplyTarget>();
  const placeholder = computed(() => {
    const addressee = target.value?.reply ?? target.value?.comment;
    return addressee ? `回复 @${addressee.userObjectNickName} :` : "我也要说";
  });

  /** The user has turned away from the field: an answer without a word is none. */
  function leave() {
    if (!text.value) target.value = undefined;
  }

  const send = oneAtATime(async () => {
    const [sent, chosen] = [text.value, target.value];
    if (!sent) return $utils.showToast("评论内容不能为空");
    showLoading({ title: "发送中", mask: true });
    const reply = await sendComment({ thread: thread(), text: sent, target: chosen ?? base?.() });
    hideLoading();
    if (reply.code !== 200) {
      const isLost = reply.data === undefined;
      $utils.showToast(
        isLost ? "请求超时,请检查网络链接" : `发送评论时发生错误:${messageOf(reply.data)}`,
      );
      return;
    }
    text.value = withoutSent(text.value, sent);
    if (target.value === chosen) target.value = undefined;
    if (success) $utils.showToast(success);
  });

  return { text, target, placeholder, leave, send };
}
