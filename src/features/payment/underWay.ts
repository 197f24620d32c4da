import { serverTime, timeBetween } from "@/api/serverClock";
import { storage } from "@/settings/storage";

/** Whoever was told that it failed tries again soon: on another day, an old order is in nobody's way. */
const watched = () =>
  Object.fromEntries(
    Object.entries(storage.read("paying") ?? {}).filter(
      ([, { since }]) => timeBetween(since, serverTime(), "day") < 1,
    ),
  );

/** Called right before another app is asked for the money. Gives what takes it back. */
export function begin(orderId: string, payerId?: string) {
  const { [orderId]: earlierTry } = watched();
  storage.write("paying", { ...watched(), [orderId]: { payerId, since: serverTime() } });
  return () => {
    end(orderId);
    if (earlierTry) storage.write("paying", { ...watched(), [orderId]: earlierTry });
  };
}

/** Its buyer knows what became of it. */
export function end(orderId: string) {
  const { [orderId]: _, ...others } = watched();
  storage.write("paying", others);
}

/** The orders whose money may have been taken though no answer told so. An unknown payer is anybody. */
export const openOrders = (payerId?: string): string[] =>
  Object.entries(watched())
    .filter(([, order]) => !payerId || !order.payerId || order.payerId === payerId)
    .map(([id]) => id);
