/** A mobile number of the Chinese mainland, without its calling code. */
export const isMobileNumber = (text: string): boolean => /^1[3-9]\d{9}$/.test(text);

/**
 * A phone number as it is typed or pasted, without what parts its groups, and without the calling
 * code that stands beside the field.
 */
export function nationalNumber(text: string, callingCode = "86"): string {
  const dialled = text.replace(/[^\d+]/g, "");
  const international = `+${callingCode}`;
  const isStillTyped = dialled !== international && international.startsWith(dialled);
  if (isStillTyped) return dialled;
  return dialled.replace(new RegExp(`^(\\+|00)${callingCode}`), "").replace(/\D/g, "");
}
