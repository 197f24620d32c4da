/**
 * A phone number as it is typed or pasted, without what parts its groups, and without the calling
 * code that stands beside the field.
 */
export function nationalNumber(text: string, callingCode: string): string {
  const dialled = text.replace(/[^\d+]/g, "");
  const international = `+${callingCode}`;
  const isStillTyped = dialled !== international && international.startsWith(dialled);
  if (isStillTyped) return dialled;
  return dialled.replace(new RegExp(`^(\\+|00)${callingCode}`), "").replace(/\D/g, "");
}
