export const keys = ["1", "2", "3", "4", "5", "6", "7", "8", "9", ".", "0"];

/** What a weight reads after a key: no zero or point in front, one decimal at most. */
export const pressKey = (number: string, key: string): string =>
  /^[1-9]\d*(\.\d?)?$/.test(number + key) ? number + key : number;
