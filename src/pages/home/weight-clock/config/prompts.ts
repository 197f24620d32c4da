import { phone } from "@/platform/phone";
import { closeBluetoothAdapter } from "./bluetooth";

/** What the user has to change on the phone before it can read a scale. */
export interface Prompt {
  confirmKey: "app-location" | "app-authorize" | "bluetooth";
  contentText: string;
  /** The app can lead to the setting. */
  hasCancelBtn: boolean;
}

const locationOff: Prompt = {
  confirmKey: "app-location",
  contentText: "请先打开手机定位",
  hasCancelBtn: false,
};
const locationRefused: Prompt = {
  confirmKey: "app-authorize",
  contentText: "为确保体脂称正常连接，请先授权开启手机的定位服务",
  hasCancelBtn: true,
};
const bluetoothOff: Prompt = {
  confirmKey: "bluetooth",
  contentText: "请先打开手机蓝牙",
  hasCancelBtn: false,
};

/** Undefined when the phone is ready for a scale. */
export async function findPrompt(): Promise<Prompt | undefined> {
  const { system, permissions, location, bluetooth } = phone;
  const isGranted =
    system.info().platform === "android"
      ? (await permissions.request("android.permission.ACCESS_FINE_LOCATION")) === 1
      : await permissions.isAuthorized("location");
  if (!location.isServiceOn()) return locationOff;
  if (!isGranted) return locationRefused;
  try {
    await bluetooth.openAdapter();
  } catch {
    return bluetoothOff;
  }
  await closeBluetoothAdapter();
  return undefined;
}
