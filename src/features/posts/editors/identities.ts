import { ref } from "vue";
import { $baseUrl, $http, answered } from "@/api";
import { onShow } from "@/platform/pages";
import type { UserIdentity } from "@/types/dynamic";

/** Under which names the user can publish; `choose` hears of the first as soon as they are there. */
export function useIdentities(choose: (place: number) => void) {
  const userIdentityList = ref<UserIdentity[]>([]);

  async function load() {
    const query = { identityCategory: "MainIdentity" as const };
    const reply = await answered(
      $http($baseUrl.userCenter_user_getUserIdentityListByUserId, query),
    );
    if (reply.code !== 200) return;
    userIdentityList.value = reply.data ?? [];
    choose(0);
  }
  onShow(() => {
    if (userIdentityList.value.length === 0) void load();
  });
  return userIdentityList;
}
