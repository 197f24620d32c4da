import { usePhone } from "@/platform/phone";
import { browserPhone } from "@/platform/phone/browser";
import { appConfig } from "@/settings/appConfig";
import { storage } from "@/settings/storage";
import { version } from "../../package.json";

/** What the browser lacks is imitated in builds for this machine, and missing in all others. */
export async function startPhone() {
  const browser = browserPhone(version);
  if (import.meta.env.VITE_APP_ENV !== "0") {
    usePhone(browser);
    return;
  }
  const { standInPhone } = await import("@/platform/phone/standIn");
  usePhone(standInPhone(browser, { app: appConfig.appname, useToken: startSignedIn }));
}

function startSignedIn(token: string) {
  storage.write("token", token);
  storage.remove("userInfo");
  location.reload();
}
