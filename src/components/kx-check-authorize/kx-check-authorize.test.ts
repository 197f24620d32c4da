/*
 * Runs the lookup against a made-up permission service, where `refused` is the answer to every
 * Android request.
 */
import { expect, test, vi } from "vitest";
import { missingPermissions, type PermissionKey } from "./missingPermissions";

const both: PermissionKey[] = ["camera", "photoLibrary"];

test.each([
  {
    system: "android",
    keys: both,
    refused: -1,
    missing: ["相机权限", "文件读取权限", "文件写入权限"],
  },
  { system: "android", keys: ["camera"], refused: -1, missing: ["相机权限"] },
  { system: "android", keys: both, refused: 0, missing: [] },
  { system: "ios", keys: both, refused: -1, missing: ["相机权限", "相册权限"] },
  { system: "ios", keys: ["photoLibrary"], refused: -1, missing: ["相册权限"] },
  { system: "ios", keys: ["microphone"], refused: -1, missing: ["麦克风权限"] },
] as const)("$system, $keys, answer $refused", async ({ system, keys, refused, missing }) => {
  const request = vi.fn(async () => refused);
  const permissions = {
    request,
    // On iOS this alone decides, so each permission asked for there counts as missing.
    isAuthorized: async () => false,
    notificationsAllowed: async () => true,
    openAppSettings: async () => {},
  };
  expect(await missingPermissions(keys, permissions, system === "ios")).toEqual(missing);
  // Android asks for camera, reading and writing even when the keys name the camera alone; the
  // microphone is skipped because no Android case names it. iOS goes through `isAuthorized` and
  // requests nothing.
  expect(request).toHaveBeenCalledTimes(system === "ios" ? 0 : 3);
});
