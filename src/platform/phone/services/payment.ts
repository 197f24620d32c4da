export type PaymentProvider = "wxpay" | "alipay";

export interface PaymentService {
  /** Says so on a phone that can't pay. */
  readonly missing?: string;
  /** `orderInfo` are the server's parameters, handed on unread. Rejects also when cancelled. */
  pay(provider: PaymentProvider, orderInfo: unknown): Promise<void>;
}
