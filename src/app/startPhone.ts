import { usePhone } from "@/platform/phone";

export async function startPhone() {
  const info = { statusBarHeight: 0 };
  usePhone({ system: { info: () => info }, lifecycle: { onShow() {}, onHide() {} } } as never);
}
