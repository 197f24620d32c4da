import type { NewVersionData, VersionQuery } from "@/types/update";
import { open } from "./endpoint";

/** Kept out of the catalogue: these need no sign-in and follow none of its rules. */
export const versionApi = {
  inspectVersion: open.post<VersionQuery, NewVersionData>(
    "/app-service/versionUpdate/inspectVersion",
  ),
  updateDownloadCount: open.post<VersionQuery, null>(
    "/app-service/versionUpdate/updateDownloadCount",
  ),
};
