import { PhoneFailure, type Phone } from "../phone";

const fails = (message: string) => () => Promise.reject(new PhoneFailure(message));
const noBluetooth = fails("此设备不支持蓝牙");

/** What no browser has: each says so, and none pretends. */
export const missingServices: Pick<
  Phone,
  "push" | "bluetooth" | "signIn" | "payment" | "miniProgram"
> = {
  push: {
    clientId: async () => "",
    setAutoNotification() {},
    onReceive: () => () => {},
    onClick: () => () => {},
    notify() {},
    setVendorBadge() {},
  },
  bluetooth: {
    openAdapter: noBluetooth,
    closeAdapter: noBluetooth,
    listenAdapterState() {},
    startDiscovery: noBluetooth,
    stopDiscovery: noBluetooth,
    listenDeviceFound() {},
    connect: noBluetooth,
    disconnect: noBluetooth,
    services: noBluetooth,
    characteristics: noBluetooth,
  },
  signIn: {
    providers: async () => [],
    signIn: fails("此设备不支持第三方登录"),
  },
  payment: { pay: fails("此设备不支持支付") },
  miniProgram: {
    loginCode: fails("此设备不支持小程序登录"),
    phoneCode: fails("此设备不支持小程序登录"),
  },
};
