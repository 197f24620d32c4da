import { $baseUrl, $http, silent } from "@/api";
import { openPages } from "@/platform/pages";
import { useSystemStore } from "@/store";
import type { BdLogEntry } from "@/types/bdLog";

/** Tells the server what the user does. Without a `path` the entry is about the top page. */
export function bdLog(given: BdLogEntry = {}) {
  const { platform, uniPlatform } = useSystemStore().SystemInfo;
  const entry = { ...given, platform, uniPlatform };
  const page = openPages().at(-1);
  if (!entry.path && page) {
    entry.path = entry.purePath = page.route;
    entry.pageName ||= page.title;
    if (!entry.objectId) {
      Object.assign(entry, { objectId: page.route, objectType: "page", objectName: page.title });
    }
  }
  void $http(silent($baseUrl.bdLog_saveDBlog), entry);
}
