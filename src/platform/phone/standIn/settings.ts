import { createEventBus } from "../../events";
import type { Scale } from "./scale";

/** How the stand-in phone stands and answers. All of it survives a reload of the browser's tab. */
export interface Settings {
  platform: "android" | "ios";
  /** Name and version of the system, such as "iOS 12.4"; a recent one unless given. */
  system?: string;
  /** Version of the installed app; that of the build unless given. */
  version?: string;
  isOffline: boolean;
  isLocationOn: boolean;
  isBluetoothOn: boolean;
  /** False also takes away what is in use. */
  hasCamera: boolean;
  hasMicrophone: boolean;
  /** By the names that the app asks for; "*" answers for all others, which are granted without it. */
  permissions: Record<string, 1 | 0 | -1 | undefined>;
  /** iOS: hands the next start this text of a quick action. */
  launchArguments: string;
  /** Android: texts that came with the start, until the app removes them. */
  intentExtras: Record<string, string | undefined>;
  /** The mini-program platform has the profile prompt, only the older call, or neither. */
  profileWay: "ask" | "read" | "none";
  /** Of the drawn keyboard, in px; 0 draws none. Phones have one of their own unless it is given. */
  keyboardHeight?: number;
  /** How far the phone's clock is ahead, in ms. */
  clockShift: number;
  /** What broadcasts near by, beside the scale. */
  devices: BroadcastingDevice[];
  /** What is answered without asking the person at the screen. */
  answers: {
    payment?: "pay" | "cancel" | "fail";
    share?: "send" | "cancel" | "fail";
    customerService?: "open" | "fail";
    call?: "place" | "fail";
    /** The owner of this phone number signs in. */
    signIn?: { phone: string } | "cancel" | "fail";
    /** The mini-program's prompts for the user's profile and number. */
    profile?: "agree" | "refuse";
    phoneNumber?: string;
    /** Addresses of the picked files; null closes the picker. */
    files?: string[] | null;
    scale?: Scale | "none";
    connection?: "open" | "fail";
    installation?: "fail";
    notification?: "open" | "ignore";
  };
}

export interface BroadcastingDevice {
  name: string;
  /** Advertisements as hex text, sent one after the other, the last one again and again. */
  frames: string[];
}

const KEY = "standInPhone";

const fresh: Omit<Settings, "platform"> = {
  isOffline: false,
  isLocationOn: true,
  isBluetoothOn: true,
  hasCamera: true,
  hasMicrophone: true,
  permissions: {},
  launchArguments: "",
  intentExtras: {},
  profileWay: "ask",
  clockShift: 0,
  devices: [
    { name: "蓝牙耳机", frames: ["4c0010055b1c2a9f31"] },
    { name: "", frames: ["060001092002b7e4"] },
  ],
  answers: {},
};

export function openSettings(platform: Settings["platform"]) {
  const changes = createEventBus<{ change: Partial<Settings> }>();
  const stored: Partial<Settings> = JSON.parse(sessionStorage.getItem(KEY) ?? "{}");
  let current: Settings = { platform, ...fresh, ...stored };

  return {
    get current() {
      return current;
    },
    set(change: Partial<Settings>) {
      current = { ...current, ...change };
      sessionStorage.setItem(KEY, JSON.stringify(current));
      changes.emit("change", change);
    },
    onChange: (listener: (change: Partial<Settings>) => void) => changes.on("change", listener),
  };
}

export type OpenSettings = ReturnType<typeof openSettings>;
