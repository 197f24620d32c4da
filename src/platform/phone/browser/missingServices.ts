/*
 * Stands in for the services a browser lacks. What a user sets off rejects with a message to show,
 * while subscriptions and settings quietly do nothing, so the app can make them at start without a
 * check.
 */
import { PhoneFailure, type Phone } from "../phone";

/**
 * Makes a new failure at each call, and rejects rather than throws, so callers handle it like any
 * other failed operation.
 */
const fails = (message: string) => () => Promise.reject(new PhoneFailure(message));
const NO_BLUETOOTH = "此设备不支持蓝牙";
const noBluetooth = fails(NO_BLUETOOTH);
const NO_PAYMENT = "此设备不支持支付";

/** What no browser has: each says so, and none pretends. */
export const missingServices: Pick<
  Phone,
  "push" | "bluetooth" | "signIn" | "payment" | "miniProgram"
> = {
  push: {
    missing: "此设备不支持推送",
    clientId: async () => "",
    setAutoNotification() {},
    onReceive: () => () => {},
    onClick: () => () => {},
    notify() {},
    setVendorBadge() {},
  },
  bluetooth: {
    missing: NO_BLUETOOTH,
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
  payment: { missing: NO_PAYMENT, pay: fails(NO_PAYMENT) },
  miniProgram: {
    loginCode: fails("此设备不支持小程序登录"),
    phoneCode: fails("此设备不支持小程序登录"),
  },
};
