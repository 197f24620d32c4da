export interface BmiTexts {
  height: string;
  weight: string;
  age: string;
}

const patterns: Record<keyof BmiTexts, RegExp> = {
  height: /^\d{0,3}\.?\d?$/,
  weight: /^\d{0,3}\.?\d?$/,
  age: /^\d{0,2}$/,
};

/** What stands in a field after typing: the new text, if it can be a figure of that kind. */
export const accepted = (field: keyof BmiTexts, typed: string, before: string): string =>
  patterns[field].test(typed) ? typed : before;

export const isAgeInRange = ({ age }: BmiTexts) => Number(age) >= 7 && Number(age) <= 65;

export const isComplete = ({ height, weight, age }: BmiTexts) =>
  Number(height) > 0 && Number(weight) > 0 && age !== "";
