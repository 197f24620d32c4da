export type PaymentProvider = "wxpay" | "alipay";

export interface PaymentService {
  /** `orderInfo` are the server's parameters, handed on unread. Rejects also when cancelled. */
  pay(provider: PaymentProvider, orderInfo: unknown): Promise<void>;
}
