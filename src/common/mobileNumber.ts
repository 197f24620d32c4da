/** A mobile number of the Chinese mainland, without its calling code. */
export const isMobileNumber = (text: string): boolean => /^1[3-9]\d{9}$/.test(text);
