import { openAppSettings } from "@/common/openAppSettings";
import { $utils } from "@/common/ults";
import { moveAfter, type OpenedPage } from "@/platform/pages";
import { phone } from "@/platform/phone";

const failureText = (failure: unknown) =>
  failure instanceof Error ? failure.message : String(failure);

/** Calls somebody from this page. A phone that won't have it leads to its settings. */
export async function callNumber(number: string, page: OpenedPage) {
  const { platform } = phone.system.info();
  if (platform === "android") {
    const answer = await phone.permissions.request("android.permission.CALL_PHONE");
    if (answer === -1) {
      $utils.showToast("手机没有授权一键通话，现在去设置");
      await moveAfter(page, 1500, openAppSettings);
      return;
    }
  } else if (platform !== "ios") return;

  const failed = platform === "ios" ? "ios一键拨号失败:" : "发生错误:";
  await phone
    .dial(number)
    .catch((failure: unknown) => $utils.showToast(failed + failureText(failure)));
}
