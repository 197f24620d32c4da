export interface PermissionService {
  /** Android: asks the user. 1 granted, 0 refused this time, -1 refused for good. */
  request(name: string): Promise<1 | 0 | -1>;
  /** iOS: reads, without asking. */
  isAuthorized(name: "camera" | "microphone" | "photoLibrary" | "location"): Promise<boolean>;
  notificationsAllowed(): Promise<boolean>;
  /** Rejects where the user has to find them himself. */
  openAppSettings(): Promise<void>;
}
