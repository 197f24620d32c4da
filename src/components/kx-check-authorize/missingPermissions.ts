import type { PermissionService } from "@/platform/phone";

export type PermissionKey = "camera" | "photoLibrary" | "microphone";

interface Permission {
  key: PermissionKey;
  label: string;
  isMissing: (permissions: PermissionService) => Promise<boolean>;
}

const onAndroid = (key: PermissionKey, label: string, name: string): Permission => ({
  key,
  label,
  isMissing: async (permissions) =>
    (await permissions.request(`android.permission.${name}`)) === -1,
});
const android = [
  onAndroid("camera", "相机权限", "CAMERA"),
  onAndroid("photoLibrary", "文件读取权限", "READ_EXTERNAL_STORAGE"),
  onAndroid("photoLibrary", "文件写入权限", "WRITE_EXTERNAL_STORAGE"),
  onAndroid("microphone", "麦克风权限", "RECORD_AUDIO"),
];

const onIos = (key: PermissionKey, label: string): Permission => ({
  key,
  label,
  isMissing: async (permissions) => !(await permissions.isAuthorized(key)),
});
const ios = [
  onIos("camera", "相机权限"),
  onIos("photoLibrary", "相册权限"),
  onIos("microphone", "麦克风权限"),
];

/**
 * Labels of the permissions that these keys need and that the system no longer asks about. All but
 * the microphone's are looked at one after another, whatever the keys are.
 */
export async function missingPermissions(
  keys: readonly PermissionKey[],
  permissions: PermissionService,
  isIos: boolean,
): Promise<string[]> {
  const labels = [];
  for (const { key, label, isMissing } of isIos ? ios : android) {
    if (key === "microphone" && !keys.includes(key)) continue;
    if ((await isMissing(permissions)) && keys.includes(key)) labels.push(label);
  }
  return labels;
}
