import { computed, ref } from "vue";
import { $baseUrl, $http, messageOf } from "@/api";
import { $utils } from "@/common/ults";
import { onHide, onUnload } from "@/platform/pages";
import { menuPages } from "./menu";
import { createTypingReport } from "./typingReport";

const NO_MEMBER = 1;

/** What members alone can do: open the day's tasks, and be seen typing. */
export function useMember(chatTableId: () => string) {
  /** Null until the server has told. */
  const vipType = ref<number | null>(null);
  void load();

  async function load() {
    const reply = await $http($baseUrl.selectUserVipTypeInfo).catch(() => undefined);
    if (reply) vipType.value = (reply.code === 200 && reply.data?.vipType) || NO_MEMBER;
    void report(0);
  }

  const report = createTypingReport(async (inputStatus) => {
    const id = chatTableId();
    if (!id || vipType.value === null || vipType.value === NO_MEMBER) return false;
    const body = { chatTableId: id, inputStatus, source: "DUVIZE" } as const;
    const reply = await $http($baseUrl.changeChatInputStatus, body).catch(() => undefined);
    if (reply && reply.code !== 200) {
      $utils.showToast(`修改输入状态发生错误:${messageOf(reply.data)}`);
    }
    return reply?.code === 200;
  });
  onHide(() => report(0));
  onUnload(() => report(0));

  return { menus: computed(() => menuPages(vipType.value !== NO_MEMBER)), report };
}
