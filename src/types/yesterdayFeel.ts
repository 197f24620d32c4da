import type { DefecateType } from "./defecate";

/** Of sleep and mood, the best last. */
export type Quality = 1 | 2 | 3;

/** How the member sums up the day before. */
export interface YesterdayFeelRecord {
  /** A day without a movement has the single entry "无排便". */
  defecateList: { id: string; defecateTypeName: string }[];
  /** ml */
  drinkTotalAmount: number;
  emotionFraction: number;
  experience: string;
  /** "HH:mm" */
  sleepDate: string;
  wakeDate: string;
  sleepQuality: number;
  sportList: string[];
  /** Minutes. */
  sportTime: number;
}

export interface Sport {
  name: string;
  imagePath: string;
  isChoose?: boolean;
}

/** One that is listed in the form. */
export type Movement = DefecateType & { canDelete?: boolean };

/** What is known of yesterday. Fields that nobody has given are missing. */
export interface YesterdayFeel extends Partial<
  Pick<
    YesterdayFeelRecord,
    "drinkTotalAmount" | "sportTime" | "sleepQuality" | "sleepDate" | "wakeDate" | "emotionFraction"
  >
> {
  /** The kinds to choose from, "无排便" among them. */
  defecateType: DefecateType[] | null;
  defecateLog: Movement[] | null;
  /** ml */
  drinkTargetAmount: number | null;
  motion: Sport[] | null;
}
