import { phone, PhoneFailure } from "@/platform/phone";
import { $utils } from "./ults";

/** Leads to the app's permissions. Where the user has to find them himself, the phone says so. */
export async function openAppSettings() {
  try {
    await phone.permissions.openAppSettings();
  } catch (failure) {
    if (failure instanceof PhoneFailure) $utils.showToast(failure.message, "none", 3000);
  }
}
