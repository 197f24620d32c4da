import { onBeforeUnmount } from "vue";
import { $baseUrl, $http, answered, messageOf } from "@/api";
import { appEvents } from "@/common/appEvents";
import { oneAtATime } from "@/common/oneAtATime";
import { $utils } from "@/common/ults";
import { encodeQuery, isOnTop, onShow, usePage } from "@/platform/pages";
import type { Checkout, OrderNotes } from "./checkout";

const EDITOR = "/pages/home/address-edit/address-edit?isFromConfirmOrder=true";

/** What both order pages do when they show, and with addresses. */
export function useCheckoutPage(checkout: Checkout) {
  const page = usePage();
  const { address } = checkout;

  onShow(() => {
    void checkout.load();
    void checkout.checkAddress();
  });
  onBeforeUnmount(appEvents.on("getAddressFromAddressList", (picked) => (address.value = picked)));
  onBeforeUnmount(appEvents.on("getAddressFromAddressEdit", (saved) => (address.value = saved)));

  const pickAddress = oneAtATime(async () => {
    const reply = await answered($http($baseUrl.allAddress));
    if (!isOnTop(page)) return;
    if (reply.code !== 200) {
      $utils.showToast(`获取收货地址列表发生错误:${messageOf(reply.data)}`);
      return;
    }
    const url = reply.data?.length ? "/pages/home/address-list/address-list" : EDITOR;
    $utils.pathRouter({ url });
  });
  function editAddress() {
    if (address.value) $utils.pathRouter({ url: `${EDITOR}&info=${encodeQuery(address.value)}` });
  }

  /** Whoever has left before the price came orders nothing. */
  const placeOrder = async (notes: OrderNotes) =>
    (await checkout.isPriced()) && isOnTop(page) ? checkout.submit(notes) : undefined;

  return { pickAddress, editAddress, placeOrder };
}
