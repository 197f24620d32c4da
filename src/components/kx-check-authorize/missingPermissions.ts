import type { PermissionService } from "@/platform/phone";

export type PermissionKey = "camera" | "photoLibrary";

/** Labels of the permissions that the keys need and that the system no longer asks about. */
export async function missingPermissions(
  keys: readonly PermissionKey[],
  permissions: PermissionService,
  isIos: boolean,
): Promise<string[]> {
  const refused = isIos ? refusedOnIos(permissions) : await refusedOnAndroid(permissions);
  return refused.filter(({ key }) => keys.includes(key)).map(({ label }) => label);
}

interface Refused {
  key: PermissionKey;
  label: string;
}

const iosPermissions: Refused[] = [
  { key: "camera", label: "相机权限" },
  { key: "photoLibrary", label: "相册权限" },
];
const refusedOnIos = (permissions: PermissionService): Refused[] =>
  iosPermissions.filter(({ key }) => !permissions.isAuthorized(key));

const androidPermissions: (Refused & { name: string })[] = [
  { key: "camera", label: "相机权限", name: "android.permission.CAMERA" },
  { key: "photoLibrary", label: "文件读取权限", name: "android.permission.READ_EXTERNAL_STORAGE" },
  { key: "photoLibrary", label: "文件写入权限", name: "android.permission.WRITE_EXTERNAL_STORAGE" },
];
/** Asks for all of them, one after another, whatever the keys are. */
async function refusedOnAndroid(permissions: PermissionService): Promise<Refused[]> {
  const refused = [];
  for (const permission of androidPermissions) {
    if ((await permissions.request(permission.name)) === -1) refused.push(permission);
  }
  return refused;
}
