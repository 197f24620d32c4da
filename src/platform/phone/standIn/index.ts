import { browserCamera } from "../browser/camera";
import { browserRecorder } from "../browser/recorder";
import type { Phone } from "../phone";
import { standInBluetooth } from "./bluetooth";
import { recordCalls } from "./calls";
import { standInCapture } from "./capture";
import { shiftClock } from "./clock";
import { standInForeground } from "./foreground";
import { standInKeyboard } from "./keyboard";
import { standInMedia } from "./media";
import { standInNetwork } from "./network";
import {
  standInMiniProgram,
  standInChatProvider,
  standInDial,
  standInPayment,
  standInSignIn,
} from "./outsideServices";
import { standInLocation, standInPermissions } from "./permissions";
import { standInPush } from "./push";
import { standInRuntime } from "./runtime";
import { serverLines, type AccountReply, type AccountRequest } from "./serverLines";
import { openSettings } from "./settings";
import { standInSystem } from "./system";
import { serverTeller } from "./tellServer";

/**
 * Adds to a browser what it lacks of a phone, for development only, and steers it all by
 * `window.standIn`. `app` is the name under which the app's packages are published.
 */
export function standInPhone(
  browser: Phone,
  { app, useToken }: { app: string; useToken: (token: string) => void },
): Phone {
  const settings = openSettings(browser.system.info().platform === "ios" ? "ios" : "android");
  shiftClock(() => settings.current.clockShift);

  const { network, http } = standInNetwork(settings, browser);
  const tellServer = serverTeller(http);
  const foreground = standInForeground(browser.lifecycle);
  const push = standInPush(settings, network, foreground.show);
  const runtime = standInRuntime(settings, { ...browser, http }, app);
  const permissions = standInPermissions(settings, browser.permissions);
  const openStream = standInCapture(settings, permissions);

  const signIn = standInSignIn(settings, tellServer);

  const { phone, calls } = recordCalls({
    ...browser,
    system: standInSystem(settings, browser.system),
    lifecycle: foreground.service,
    network,
    runtime: runtime.service,
    push: push.service,
    permissions,
    location: standInLocation(settings),
    bluetooth: standInBluetooth(settings),
    http,
    media: standInMedia(settings, permissions),
    camera: browserCamera(openStream),
    recorder: browserRecorder(openStream),
    chatProvider: standInChatProvider(settings),
    signIn,
    miniProgram: standInMiniProgram(settings, signIn, tellServer),
    keyboard: standInKeyboard(settings, browser),
    payment: standInPayment(settings, tellServer),
    dial: standInDial(settings),
  });

  window.standIn = {
    phone,
    get settings() {
      return settings.current;
    },
    set: settings.set,
    hide: foreground.hide,
    show: foreground.show,
    passTime: (ms) => settings.set({ clockShift: settings.current.clockShift + ms }),
    push: push.receive,
    tapNotification: push.tap,
    tapShortcut(name) {
      foreground.hide();
      runtime.tapShortcut(name);
      foreground.show();
    },
    async signIn(phoneNumber) {
      const request: AccountRequest = {
        phone: phoneNumber,
        clientId: await push.service.clientId(),
      };
      const { token } = await tellServer<AccountReply>(serverLines.signIn, request);
      useToken(token);
    },
    calls,
  };
  return phone;
}
