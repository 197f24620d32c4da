const twoDigits = (from: number, to: number, step = 1): string[] => {
  const texts = [];
  for (let number = from; number <= to; number += step) texts.push(String(number).padStart(2, "0"));
  return texts;
};

const allHours = twoDigits(0, 23);
const allMinutes = twoDigits(0, 59);

export const timePickerKinds = {
  /** When a meal is planned: tens of minutes are enough, with the full hour at both ends. */
  meal: { minutes: [...twoDigits(0, 50, 10), "00"], look: { rows: 3, isLabelShown: false } },
  sleep: { minutes: allMinutes, look: { rows: 3, isLabelShown: false } },
  reminder: { minutes: allMinutes, look: { rows: 5, isLabelShown: true } },
};
export type TimePickerKind = keyof typeof timePickerKinds;

/** 0 picks when one fell asleep, 1 when one woke. */
export type SleepEnd = 0 | 1;

/**
 * The hours of one night in their order, between the earliest hour and noon or midnight. The
 * earliest one begins the waking hours and the last stretch of the bedtime hours.
 */
export function hoursOfNight(end: SleepEnd, earliest: string): string[] {
  const hour = Number(earliest.split(":")[0]);
  const ownHalf = hour >= 12 ? twoDigits(hour, 23) : twoDigits(hour, 11);
  const otherHalf = hour >= 12 ? twoDigits(0, 11) : twoDigits(12, 23);
  return end === 0 ? [...otherHalf, ...ownHalf] : [...ownHalf, ...otherHalf];
}

export const hoursOf = (kind: TimePickerKind, end: SleepEnd, earliest: string): string[] =>
  kind === "sleep" ? hoursOfNight(end, earliest) : allHours;

/** Where a number stands on a wheel; one that isn't on it gives the first place. */
export const placeOf = (texts: readonly string[], number: number): number =>
  Math.max(
    texts.findIndex((text) => Number(text) === number),
    0,
  );
