import { $baseUrl, $http, answered } from "@/api";
import { ownStorage, useUserStore } from "@/store";

export const begin = (orderId: string) => ownStorage.write("paying", orderId);
export const end = () => ownStorage.remove("paying");

/**
 * The phone may have closed the app while another one took the money: the order that was paid then.
 * Whoever found his order unpaid on the screen would pay again.
 */
export async function findPaid(): Promise<string | undefined> {
  await useUserStore().known();
  const orderId = ownStorage.read("paying");
  if (!orderId) return undefined;
  const reply = await answered($http($baseUrl.getOrderDetails, { orderId }));
  if (reply.code !== 200) return undefined;
  end();
  return reply.data.orderStatus > 1 ? orderId : undefined;
}
