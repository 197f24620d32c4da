import { $baseUrl, $http, answered, serverTime, silent, type ApiResponse } from "@/api";
import { timeBetween } from "@/api/serverClock";
import { storage } from "@/settings/storage";
import { useUserStore } from "@/store";

/** Whoever pays before his record has come. */
const NOBODY = "";

const watched = () => storage.read("paying") ?? {};
const payer = () => useUserStore().userInfo?.id ?? NOBODY;

/** Called before another app is asked for the money. */
export function begin(orderId: string) {
  const { [NOBODY]: _, ...others } = watched();
  storage.write("paying", { ...others, [payer()]: { orderId, since: serverTime() } });
}

/** Its buyer knows that it is paid, or it can't be paid any more. */
export function end(orderId: string) {
  const others = Object.entries(watched()).filter(([, payment]) => payment.orderId !== orderId);
  storage.write("paying", Object.fromEntries(others));
}

/** Whoever was told that it failed tries again soon: on another day, an old order is in nobody's way. */
function lastOrder(): string | undefined {
  const { [NOBODY]: newest, [payer()]: own } = watched();
  const last = newest ?? own;
  return last && timeBetween(last.since, serverTime(), "day") < 1 ? last.orderId : undefined;
}

/**
 * The order that was last to be paid, if the money was taken though no answer told so: it was lost,
 * or the phone had closed the app. One that is unpaid stays under watch, since providers tell the
 * server late.
 */
export async function findPaid(isLoading = false): Promise<ApiResponse<string | undefined>> {
  const orderId = lastOrder();
  if (!orderId) return { code: 200, data: undefined };
  const reply = await answered($http(silent($baseUrl.getOrderDetails), { orderId }, isLoading));
  if (reply.code !== 200) return reply;
  const orderStatus = reply.data?.orderStatus ?? 0; // none, once the order is gone
  if (orderStatus === 0) end(orderId);
  return { ...reply, data: orderStatus > 1 ? orderId : undefined };
}
