import type { NewVersionData } from "@/types/update";

export interface Package {
  url: string;
  version: string;
}

export type UpdateStep =
  /** Replaces parts of the app without asking. */
  | { kind: "hot"; packages: Package[] }
  /** Asks, then opens the store or the download page. */
  | { kind: "outside"; url: string }
  /** Asks, then downloads and installs. */
  | { kind: "install"; package: Package };

/** What is to be done with what the server offers; undefined: nothing. */
export function updateStep(
  { updateType, items, installApk }: NewVersionData,
  platform: string,
): UpdateStep | undefined {
  if (updateType === 2) return undefined;
  if (updateType === 0) return items && { kind: "hot", packages: items };
  if (!installApk?.url) return undefined;
  const isOutside = platform === "ios" || installApk.skipType === 1;
  return isOutside
    ? { kind: "outside", url: installApk.url }
    : { kind: "install", package: installApk };
}
