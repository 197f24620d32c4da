import { REFUSED, type OpenCamera, type PhoneFailure } from "@/platform/phone";

const RETRY_MS = 2500;

export interface CameraNews {
  onReady: () => void;
  /** A camera that was there is gone. */
  onLost: () => void;
  /** It couldn't be opened. */
  onFailure: (failure: PhoneFailure) => void;
}

/**
 * Keeps a camera open from `start` to `stop`. One that is lost, missing or in use is tried again;
 * a refused one only at the next start.
 */
export function keepCamera(
  open: () => Promise<OpenCamera>,
  { onReady, onLost, onFailure }: CameraNews,
) {
  let camera: OpenCamera | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** The attempt whose answer counts; undefined while stopped. */
  let current: symbol | undefined;

  async function tryToOpen() {
    const attempt = (current = Symbol());
    try {
      const opened = await open();
      if (attempt !== current) return opened.close();
      camera = opened;
      opened.onLost(() => {
        camera = undefined;
        onLost();
        tryLater();
      });
      onReady();
    } catch (failure) {
      if (attempt !== current) return;
      onFailure(failure as PhoneFailure);
      if ((failure as PhoneFailure).code === REFUSED) current = undefined;
      else tryLater();
    }
  }
  function tryLater() {
    timer = setTimeout(() => void tryToOpen(), RETRY_MS);
  }

  return {
    get camera() {
      return camera;
    },
    start() {
      if (!current) void tryToOpen();
    },
    stop() {
      current = undefined;
      clearTimeout(timer);
      camera?.close();
      camera = undefined;
    },
  };
}
