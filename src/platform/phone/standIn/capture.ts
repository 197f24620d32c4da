import { endStream, nameOf, openStream, type OpenStream } from "../browser/capture";
import { PhoneFailure, REFUSED, type PermissionService } from "../phone";
import { drawnPicture, hummedSound } from "./imitatedStreams";
import type { OpenSettings } from "./settings";

/** The computer's own camera and microphone, and imitations where it has none. */
export function standInCapture(settings: OpenSettings, permissions: PermissionService): OpenStream {
  const open = new Set<MediaStream>();
  settings.onChange(({ hasCamera, hasMicrophone }) => {
    for (const stream of open) {
      const isTaken = stream.getVideoTracks().length > 0 ? hasCamera : hasMicrophone;
      if (isTaken === false) takeAway(stream);
    }
  });

  function takeAway(stream: MediaStream) {
    open.delete(stream);
    endStream(stream);
    for (const track of stream.getTracks()) track.dispatchEvent(new Event("ended"));
  }

  const isAllowed = (isCamera: boolean) =>
    settings.current.platform === "ios"
      ? permissions.isAuthorized(isCamera ? "camera" : "microphone")
      : permissions
          .request(`android.permission.${isCamera ? "CAMERA" : "RECORD_AUDIO"}`)
          .then((answer) => answer === 1);

  return async (wanted) => {
    const isCamera = Boolean(wanted.video);
    const { hasCamera, hasMicrophone } = settings.current;
    if (!(isCamera ? hasCamera : hasMicrophone)) {
      throw new PhoneFailure(`没有找到${nameOf(wanted)}`);
    }
    if (!(await isAllowed(isCamera))) throw new PhoneFailure(`没有${nameOf(wanted)}权限`, REFUSED);
    const stream = await openStream(wanted).catch((failure: PhoneFailure) => {
      if (failure.code === REFUSED) throw failure;
      return isCamera ? drawnPicture() : hummedSound();
    });
    open.add(stream);
    return stream;
  };
}
