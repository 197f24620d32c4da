/*
 * Reports whether the phone is online and over what, once or at each change.
 */
import type { NetworkService, NetworkStatus } from "../phone";

/** Not in every browser, and not in the compiler's list. */
interface Connection extends EventTarget {
  type?: string;
  effectiveType?: string;
}
const connection = (): Connection | undefined =>
  (navigator as Navigator & { connection?: Connection }).connection;

function status(): NetworkStatus {
  if (!navigator.onLine) return { isConnected: false, networkType: "none" };
  // Without the connection object both are undefined, which gives "unknown". On mobile data `type`
  // is "cellular", so the answer is the speed class, such as "4g".
  const { type, effectiveType = "unknown" } = connection() ?? {};
  const isWifi = type === "wifi" || type === "ethernet";
  return { isConnected: true, networkType: isWifi ? "wifi" : effectiveType };
}

export const browserNetwork: NetworkService = {
  status: async () => status(),
  onChange(listener) {
    // The controller itself serves as the listeners' options, since it has a `signal`; one abort
    // removes all three.
    const end = new AbortController();
    const tell = () => listener(status());
    window.addEventListener("online", tell, end);
    window.addEventListener("offline", tell, end);
    connection()?.addEventListener("change", tell, end);
    return () => end.abort();
  },
  openSocket: (url) => new WebSocket(url),
};
