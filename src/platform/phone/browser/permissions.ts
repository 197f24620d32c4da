import { PhoneFailure, type LocationService, type PermissionService } from "../phone";
import { showPlace } from "./place";

/** What a page asks for by its name on a phone. The browser asks for the rest when it is used. */
const browserNames: Record<string, PermissionName> = {
  camera: "camera",
  microphone: "microphone",
  location: "geolocation",
  "android.permission.CAMERA": "camera",
  "android.permission.RECORD_AUDIO": "microphone",
  "android.permission.ACCESS_FINE_LOCATION": "geolocation",
};

export const browserPermissions: PermissionService = {
  async request(name) {
    const isDenied = browserNames[name] === "geolocation" && (await deniesLocation());
    if (await isRefused(name)) return -1;
    return isDenied ? 0 : 1;
  },
  isAuthorized: async (name) => !(await isRefused(name)),
  notificationsAllowed: async () => false, // no push would come
  openAppSettings: () => Promise.reject(new PhoneFailure("请在浏览器的设置中打开权限")),
};

async function isRefused(name: string): Promise<boolean> {
  const browserName = browserNames[name];
  if (!browserName) return false;
  try {
    return (await navigator.permissions.query({ name: browserName })).state === "denied";
  } catch {
    return false; // a browser that doesn't tell will ask
  }
}

/** Asks the user, if he hasn't settled it. */
const deniesLocation = () =>
  browserLocation.position().then(
    () => false,
    ({ code }: PhoneFailure) => code === GeolocationPositionError.PERMISSION_DENIED,
  );

export const browserLocation: LocationService = {
  isServiceOn: () => "geolocation" in navigator,
  position: () =>
    new Promise((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(
        ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
        ({ message, code }) => reject(new PhoneFailure(message, code)),
        { timeout: 10_000, maximumAge: 600_000 },
      );
    }),
  showPlace: (place) => void showPlace(place),
};
