/*
 * Answers permission and location requests from the settings. A granted permission that the
 * browser controls too is also asked of the browser, whose answer then counts. Location yields one
 * fixed position while the service is on, and maps open as a sheet.
 */
import { showPlace } from "../browser/place";
import { PhoneFailure, type LocationService, type PermissionService, type Place } from "../phone";
import { ask, choose } from "./ask";
import type { OpenSettings } from "./settings";

/** The names of what the computer's own browser can refuse as well. */
const used = /camera|microphone|RECORD_AUDIO/i;

export function standInPermissions(
  settings: OpenSettings,
  browser: PermissionService,
): PermissionService {
  const answer = async (name: string) => {
    const { permissions } = settings.current;
    // The name's own entry comes first, then "*", then 1. A stored 0 stands, since `??` passes
    // over only null and undefined.
    const given = permissions[name] ?? permissions["*"] ?? 1;
    return given === 1 && used.test(name) ? browser.request(name) : given;
  };
  return {
    request: answer,
    // Takes the same path as `request`, so for a camera or microphone name this check can reach
    // the browser's request as well.
    isAuthorized: async (name) => (await answer(name)) === 1,
    notificationsAllowed: async () => (await answer("notifications")) === 1,
    async openAppSettings() {
      const choice = await choose(undefined, {
        title: "应用权限",
        choices: { allow: "全部允许", refuse: "全部拒绝", close: "关闭" },
      });
      // `set` merges only the top level, so this replaces the whole record, and entries for single
      // names are gone. "close" changes nothing.
      if (choice !== "close") settings.set({ permissions: { "*": choice === "allow" ? 1 : -1 } });
    },
  };
}

export const standInLocation = (settings: OpenSettings): LocationService => ({
  isServiceOn: () => settings.current.isLocationOn,
  async position() {
    if (!settings.current.isLocationOn) throw new PhoneFailure("定位服务未开启", 2);
    return { latitude: 23.1291, longitude: 113.2644 };
  },
  showPlace: (place) => void showPlace(place, openMap),
});

const openMap = ({ name, address, latitude, longitude }: Place) =>
  void ask({
    title: "地图",
    text: `${name}\n${address}\n${latitude}, ${longitude}`,
    choices: { close: "关闭" },
  });
