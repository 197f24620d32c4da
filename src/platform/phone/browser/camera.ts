/*
 * Opens a camera as a live video element inside a given place, and takes photos and films from it.
 * `openSide` gets the stream, `open` shows it, and `liveCamera` then owns stream and element until
 * `close`. A recording shares the preview's video track and hears of the closing through the
 * `closing` signal.
 */
import { createEventBus } from "../../events";
import {
  PhoneFailure,
  type CameraService,
  type CameraSide,
  type CameraSize,
  type OpenCamera,
} from "../phone";
import { endStream, openStream as askBrowser } from "./capture";
import { film } from "./film";
import { storeFile } from "./files";
import { draw } from "./pictures";
import { sizesUpTo, visiblePart } from "./pictureSizes";

/** Not in every browser, and not in the compiler's list. */
interface ZoomCapability {
  zoom?: { min: number; max: number };
}

export function browserCamera(openStream = askBrowser): CameraService {
  const openSide = async (side: CameraSide, size: CameraSize) => {
    const stream = await openStream({
      video: {
        facingMode: side === "front" ? "user" : "environment",
        width: { ideal: size.width },
        height: { ideal: size.height },
      },
    });
    const [track] = stream.getVideoTracks();
    if (!track) throw new PhoneFailure("相机无法打开");
    return { stream, track };
  };

  return {
    async sizes(side) {
      // The camera is opened just to ask what it can do, and released before the answer. A browser
      // without `getCapabilities` counts as 1280 by 720.
      const { stream, track } = await openSide(side, { width: 1280, height: 720 });
      const { width, height } = track.getCapabilities?.() ?? {};
      endStream(stream);
      return sizesUpTo({ width: width?.max ?? 1280, height: height?.max ?? 720 });
    },

    async open(place, { side, size = { width: 1920, height: 1080 } }) {
      const { stream, track } = await openSide(side, size);
      const video = document.createElement("video");
      video.muted = true;
      video.playsInline = true;
      video.srcObject = stream;
      video.style.cssText = "display: block; width: 100%; height: 100%; object-fit: cover";
      // Who films himself expects a mirror.
      if (side === "front") video.style.transform = "scaleX(-1)";
      place.append(video);
      try {
        await video.play();
      } catch {
        // Nobody has got the camera yet, so its stream and element must be given up here.
        endStream(stream);
        video.remove();
        throw new PhoneFailure("相机无法打开");
      }
      return liveCamera(video, stream, track);
    },
  };

  function liveCamera(
    video: HTMLVideoElement,
    stream: MediaStream,
    track: MediaStreamTrack,
  ): OpenCamera {
    const events = createEventBus<{ lost: void }>();
    const closing = new AbortController();
    let enlarged = 1;

    function close() {
      closing.abort();
      endStream(stream);
      video.remove();
    }
    // A track doesn't fire "ended" when the app itself stops it, so a plain `close` tells no
    // "lost".
    track.addEventListener("ended", () => {
      close();
      events.emit("lost", undefined);
    });

    return {
      zoom(factor) {
        const { zoom } = (track.getCapabilities?.() ?? {}) as ZoomCapability;
        if (zoom) {
          // The factor counts from the smallest zoom: with a range of 1 to 4, a factor of 2 gives
          // 2 and a factor of 6 gives 4.
          const near = Math.min(zoom.min * factor, zoom.max);
          const wanted = { zoom: near } as MediaTrackConstraintSet;
          track.applyConstraints({ advanced: [wanted] }).catch(() => {});
        } else {
          // Without a zoom of its own the picture is only enlarged on the page. `snapshot` needs
          // the factor, as the frames themselves stay whole.
          enlarged = factor;
          video.style.scale = String(enlarged);
        }
      },
      async snapshot() {
        // `object-fit: cover` hides the edges of a frame whose shape differs from the box, so both
        // sizes are needed to find what the user sees.
        const { videoWidth, videoHeight, clientWidth, clientHeight } = video;
        const area = visiblePart(
          { width: videoWidth, height: videoHeight },
          { width: clientWidth, height: clientHeight },
          enlarged,
        );
        return storeFile(await draw(video, area, "image/jpeg"), "photo");
      },
      async film({ size, bitRate } = {}) {
        const sound = await openStream({ audio: true });
        // A size that the camera refuses doesn't stop the filming; it goes on with the present
        // one.
        if (size) await track.applyConstraints(size).catch(() => {});
        try {
          const tracks = [track, ...sound.getAudioTracks()];
          return film(new MediaStream(tracks), { bitRate, signal: closing.signal });
        } catch {
          // `film` throws if the camera was closed while the user was being asked for the
          // microphone, which would otherwise stay on.
          endStream(sound);
          throw new PhoneFailure("无法录像");
        }
      },
      onLost: (listener) => events.on("lost", listener),
      close,
    };
  }
}
