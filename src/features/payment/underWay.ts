import { serverTime } from "@/api";
import { timeBetween } from "@/api/serverClock";
import { storage } from "@/settings/storage";

const watched = () => storage.read("paying") ?? {};

/** Called right before another app is asked for the money. Gives what takes it back. */
export function begin(payerId: string, orderId: string) {
  const { [payerId]: former } = watched();
  storage.write("paying", { ...watched(), [payerId]: { orderId, since: serverTime() } });
  return () => {
    if (watched()[payerId]?.orderId !== orderId) return;
    end(orderId);
    if (former) storage.write("paying", { ...watched(), [payerId]: former });
  };
}

/** Its buyer knows what became of it. */
export function end(orderId: string) {
  const others = Object.entries(watched()).filter(([, payment]) => payment.orderId !== orderId);
  storage.write("paying", Object.fromEntries(others));
}

/** Whoever was told that it failed tries again soon: on another day, an old order is in nobody's way. */
export function lastOrder(payerId: string): string | undefined {
  const last = watched()[payerId];
  return last && timeBetween(last.since, serverTime(), "day") < 1 ? last.orderId : undefined;
}
