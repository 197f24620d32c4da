import type { Phone } from "../phone";
import { browserAudio } from "./audio";
import { browserCamera } from "./camera";
import { browserChatProvider } from "./chatProvider";
import { copyText, dial, vibrate } from "./device";
import { browserFiles } from "./files";
import { browserFullScreen } from "./fullScreen";
import { browserHttp } from "./http";
import { browserKeyboard } from "./keyboard";
import { browserLifecycle } from "./lifecycle";
import { browserMedia } from "./media";
import { missingServices } from "./missingServices";
import { browserNetwork } from "./network";
import { browserLocation, browserPermissions } from "./permissions";
import { browserRecorder } from "./recorder";
import { browserRuntime } from "./runtime";
import { browserSystem } from "./system";

/** The phone as far as a browser can reach it. `version` is that of the app. */
export const browserPhone = (version: string): Phone => ({
  ...missingServices,
  system: browserSystem,
  lifecycle: browserLifecycle,
  network: browserNetwork,
  runtime: browserRuntime(version),
  permissions: browserPermissions,
  location: browserLocation,
  http: browserHttp,
  files: browserFiles,
  media: browserMedia(),
  camera: browserCamera(),
  recorder: browserRecorder(),
  audio: browserAudio,
  fullScreen: browserFullScreen,
  keyboard: browserKeyboard,
  chatProvider: browserChatProvider,
  vibrate,
  copyText,
  dial,
});
