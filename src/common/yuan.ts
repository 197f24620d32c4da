/** A sum of money as it is typed: yuan, with two decimals at most, and above 0. */
export const isAmount = (text: string): boolean =>
  /^(0|[1-9]\d*)(\.\d{1,2})?$/.test(text) && Number(text) > 0;
