import { $baseUrl, $http } from "@/api";
import { useUserStore } from "@/store";

/** The home tab asks for a choice that is missing, and may show before the user's record is renewed. */
export async function confirmCoach(dietitianId: string) {
  const reply = await $http($baseUrl.user_confirmDietitian, { dietitianId }, true);
  const user = useUserStore();
  if (reply.code === 200 && user.userInfo) {
    user.USER_INFO({ ...user.userInfo, isNeedConfirmDietitian: false });
  }
  return reply;
}
