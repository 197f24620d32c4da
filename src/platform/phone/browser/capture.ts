/*
 * Asks the browser for the camera or the microphone and turns its errors into failures with a text
 * for the user; `endStream` releases the devices.
 */
import { PhoneFailure, REFUSED } from "../phone";

export type OpenStream = (wanted: MediaStreamConstraints) => Promise<MediaStream>;

export const nameOf = ({ video }: MediaStreamConstraints) => (video ? "相机" : "麦克风");

/** Asks the user, if he hasn't settled it. */
export const openStream: OpenStream = async (wanted) => {
  const name = nameOf(wanted);
  const missing = () => new PhoneFailure(`没有找到${name}`);
  // Missing on addresses that anybody could listen to.
  if (!navigator.mediaDevices) throw missing();
  try {
    return await navigator.mediaDevices.getUserMedia(wanted);
  } catch (error) {
    const reason = error instanceof DOMException ? error.name : "";
    // This failure alone carries `REFUSED`, so a caller can tell a denied permission from a device
    // that is absent or won't open.
    if (reason === "NotAllowedError") throw new PhoneFailure(`没有${name}权限`, REFUSED);
    throw reason === "NotFoundError" ? missing() : new PhoneFailure(`${name}无法打开`);
  }
};

export const endStream = (stream: MediaStream) => {
  for (const track of stream.getTracks()) track.stop();
};
