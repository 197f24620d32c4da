/*
 * Connects the phone's push events to the app: an arrival becomes a banner, a socket check or a
 * local notification, and a tap opens a page. The choice is made in pushRules from the platform
 * and the stores' current state, and carried out here.
 */
import { $showCustomMsg } from "@/features/notices/showCustomMsg";
import { $utils } from "@/common/ults";
import { phone, type PushEvent } from "@/platform/phone";
import { useChatStore, useSystemStore } from "@/store";
import { answerPush, tappedPage } from "./pushRules";
import { openTapped } from "./tappedPage";

const platform = () => phone.system.info().platform;

/** Shows pushes, and opens what they name when they are tapped. */
export function pushAddEventListener() {
  phone.push.setAutoNotification(true);
  phone.push.onReceive(receive);
  phone.push.onClick(open);
}

export function clearBadge() {
  phone.runtime.setBadge(0);
  if (platform() === "ios") phone.push.setVendorBadge(0);
}

function receive(event: PushEvent) {
  const { isBackend } = useSystemStore();
  const { isPush } = useChatStore();
  // An undefined answer matches no case below, and the push is dropped.
  const answer = answerPush(event, { platform: platform(), isBackend, isPush });
  switch (answer?.kind) {
    case "banner":
      return $showCustomMsg({ payload: answer.payload });
    case "checkSockets":
      return $utils.checkWsConnectStatus();
    case "notification": {
      const { title = "", content = "" } = answer.payload;
      const payload = JSON.stringify(answer.payload);
      // Sent as text, which tappedPage can parse again.
      return phone.push.notify({ title, content, payload, cover: true });
    }
  }
}

function open(event: PushEvent) {
  if (platform() === "ios") clearBadge();
  // Undefined when the payload can't be parsed; the tap then opens nothing.
  const page = tappedPage(event, platform());
  if (page) openTapped(page, page.mode);
}
