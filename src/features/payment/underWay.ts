import { $baseUrl, $http, answered, silent, type ApiResponse } from "@/api";
import { storage } from "@/settings/storage";
import { useUserStore } from "@/store";

/** Whoever pays before his record has come. */
const NOBODY = "";

const watched = () => storage.read("paying") ?? {};

/** Called before another app is asked for the money. */
export function begin(orderId: string) {
  const { [NOBODY]: _, ...others } = watched();
  const payer = useUserStore().userInfo?.id ?? NOBODY;
  storage.write("paying", { ...others, [payer]: orderId });
}

/** Its buyer knows that it is paid, or it can't be paid any more. */
export function end(orderId: string) {
  const others = Object.entries(watched()).filter(([, id]) => id !== orderId);
  storage.write("paying", Object.fromEntries(others));
}

/**
 * The order that was last to be paid, if the money was taken though no answer told so: it was lost,
 * or the phone had closed the app. One that is unpaid stays under watch, since providers tell the
 * server late.
 */
export async function findPaid(isLoading = false): Promise<ApiResponse<string | undefined>> {
  const { [NOBODY]: newest, [useUserStore().userInfo?.id ?? NOBODY]: own } = watched();
  const orderId = newest ?? own;
  if (!orderId) return { code: 200, data: undefined };
  const reply = await answered($http(silent($baseUrl.getOrderDetails), { orderId }, isLoading));
  if (reply.code !== 200) return reply;
  const orderStatus = reply.data?.orderStatus ?? 0; // none, once the order is gone
  if (orderStatus === 0) end(orderId);
  return { ...reply, data: orderStatus > 1 ? orderId : undefined };
}
