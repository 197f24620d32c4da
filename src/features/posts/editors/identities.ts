import { ref, type Ref } from "vue";
import { $baseUrl, $http, answered } from "@/api";
import { onShow } from "@/platform/pages";
import { useUserStore } from "@/store";
import type { DynamicForm, UserIdentity } from "@/types/dynamic";

/**
 * Under which names the user can publish. As soon as they are there, `choose` hears of the one that
 * the draft names, or else of the first.
 */
export function useIdentities(form: Ref<DynamicForm>, choose: (place: number) => void) {
  const userIdentityList = ref<UserIdentity[]>([]);

  async function load() {
    const query = { identityCategory: "MainIdentity" as const };
    const reply = await answered(
      $http($baseUrl.userCenter_user_getUserIdentityListByUserId, query),
    );
    if (reply.code !== 200) return;
    userIdentityList.value = reply.data ?? [];
    await useUserStore().known(); // the draft has come by then
    const { userIdentityType } = form.value;
    const drafted = userIdentityList.value.findIndex(({ type }) => type === userIdentityType);
    choose(Math.max(drafted, 0));
  }
  onShow(() => {
    if (userIdentityList.value.length === 0) void load();
  });
  return userIdentityList;
}
