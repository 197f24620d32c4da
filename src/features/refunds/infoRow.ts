/** A line about the money of a refund. */
export interface InfoRow {
  label: string;
  value: string | number;
  /** Small, under the label. */
  hint?: string;
  isRed?: boolean;
}

export const yuan = (sum: number | null | undefined) => `￥${sum ?? 0}`;

/** Shown only where something was taken off. */
export const discountRow = (sum: number | null | undefined): InfoRow[] =>
  sum ? [{ label: "优惠金额", value: yuan(sum) }] : [];

export const isMembership = (type: string) => type === "NewVIP" || type === "RenewVIP";
