import { showToast } from "@/platform/overlays";
import { phone, type PaymentProvider } from "@/platform/phone";

/** Lets the provider collect what the server asked it for. Rejects also when the user cancels. */
export async function payment(orderInfo: unknown = {}, provider: PaymentProvider = "wxpay") {
  try {
    await phone.payment.pay(provider, orderInfo);
  } catch (failure) {
    void showToast({ title: "支付失败" });
    throw failure;
  }
  void showToast({ title: "支付成功", icon: "success" });
}
