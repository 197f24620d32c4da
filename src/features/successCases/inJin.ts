/** A weight of kg in 斤, without the noise of binary fractions. */
export const inJin = (kg: number): number => Number((2 * kg).toFixed(4));
