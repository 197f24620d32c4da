import { $baseUrl, $http, unprompted } from "@/api";
import { phone } from "@/platform/phone";
import { useSystemStore, useUserStore } from "@/store";

/** Tells the server of this phone, once for each sign-in and run of the app. */
export async function reportDevice() {
  const user = useUserStore();
  const { SystemInfo, clientid } = useSystemStore();
  const { token } = user;
  if (!token || user.hasUpdateUserInfo) return;
  const appVersions = phone.runtime.version();
  const reply = await $http(unprompted($baseUrl.user_updateUserInfo), {
    phoneModel: SystemInfo.model || null,
    pushId: clientid,
    ...(appVersions && { appVersions }),
  });
  if (reply.code === 200 && user.token === token) user.setHasUpdateUserInfo(true);
}
