import { $baseUrl, $http, answered, silent } from "@/api";
import { ownStorage, useUserStore } from "@/store";

export const begin = (orderId: string) => ownStorage.write("paying", orderId);
export const end = () => ownStorage.remove("paying");

/** Undefined where the server doesn't say. */
export async function isPaid(orderId: string): Promise<boolean | undefined> {
  const reply = await answered($http(silent($baseUrl.getOrderDetails), { orderId }));
  return reply.code === 200 ? reply.data.orderStatus > 1 : undefined;
}

/**
 * The phone may have closed the app while another one took the money: the order that was paid then.
 * Whoever found his order unpaid on the screen would pay again.
 */
export async function findPaid(): Promise<string | undefined> {
  await useUserStore().known();
  const orderId = ownStorage.read("paying");
  if (!orderId) return undefined;
  const isSettled = await isPaid(orderId);
  if (isSettled === undefined) return undefined;
  end();
  return isSettled ? orderId : undefined;
}
