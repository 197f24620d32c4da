/** 0 yesterday or earlier, 1 today, 2 tomorrow or later. */
export type DayType = 0 | 1 | 2;

/** 0 breakfast, 1 lunch, 2 supper, 3 extra meal. */
export type ClockInType = 0 | 1 | 2 | 3;
