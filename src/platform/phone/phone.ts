import type { AudioService } from "./services/audio";
import type { BluetoothService } from "./services/bluetooth";
import type { CameraService } from "./services/camera";
import type { ChatProviderService } from "./services/chatProvider";
import type { FileService } from "./services/files";
import type { FullScreenService } from "./services/fullScreen";
import type { HttpService } from "./services/http";
import type { KeyboardService } from "./services/keyboard";
import type { LifecycleService } from "./services/lifecycle";
import type { LocationService } from "./services/location";
import type { MediaService } from "./services/media";
import type { MiniProgramService } from "./services/miniProgram";
import type { NetworkService } from "./services/network";
import type { PaymentService } from "./services/payment";
import type { PermissionService } from "./services/permissions";
import type { PushService } from "./services/push";
import type { RecorderService } from "./services/recorder";
import type { RuntimeService } from "./services/runtime";
import type { SignInService } from "./services/signIn";
import type { SystemService } from "./services/system";

export type * from "./services/audio";
export type * from "./services/bluetooth";
export type * from "./services/camera";
export type * from "./services/chatProvider";
export type * from "./services/files";
export type * from "./services/fullScreen";
export type * from "./services/http";
export type * from "./services/keyboard";
export type * from "./services/lifecycle";
export type * from "./services/location";
export type * from "./services/media";
export type * from "./services/miniProgram";
export type * from "./services/network";
export type * from "./services/payment";
export type * from "./services/permissions";
export type * from "./services/push";
export type * from "./services/recorder";
export type * from "./services/recording";
export type * from "./services/runtime";
export type * from "./services/signIn";
export type * from "./services/system";

/**
 * The services of the phone that the app relies on. `browser/` serves what a browser offers,
 * `standIn/` imitates the rest during development; a phone shell can bring an implementation
 * of its own.
 *
 * An operation that fails rejects with a PhoneFailure. A user who closes a picker has picked
 * nothing: that is null, not a failure.
 */
export interface Phone {
  readonly system: SystemService;
  readonly lifecycle: LifecycleService;
  readonly network: NetworkService;
  readonly runtime: RuntimeService;
  readonly push: PushService;
  readonly permissions: PermissionService;
  readonly location: LocationService;
  readonly bluetooth: BluetoothService;
  readonly http: HttpService;
  readonly files: FileService;
  readonly media: MediaService;
  readonly camera: CameraService;
  readonly recorder: RecorderService;
  readonly audio: AudioService;
  readonly fullScreen: FullScreenService;
  readonly keyboard: KeyboardService;
  readonly chatProvider: ChatProviderService;
  readonly signIn: SignInService;
  readonly payment: PaymentService;
  readonly miniProgram: MiniProgramService;
  vibrate(length: "short" | "long"): void;
  copyText(text: string): Promise<void>;
  dial(number: string): Promise<void>;
}

/** Code of a failure that was the user's own choice. */
export const CANCELLED = -2;
/** Code of a failure for want of a permission, which `kx-check-authorize` can explain. */
export const REFUSED = -3;

export class PhoneFailure extends Error {
  override readonly name = "PhoneFailure";
  constructor(
    message: string,
    readonly code?: number,
  ) {
    super(message);
  }
  /** What a toast shows of the failure. */
  toJSON() {
    return { errMsg: this.message, code: this.code };
  }
}
