/** A member who has lost weight, before and after. Weights in kg. */
export interface SuccessCase {
  id: string;
  userId: string;
  userNickName: string;
  userImagePath: string;
  /** cm */
  height: number;
  originalPicture?: string | null;
  originalWeight: number;
  endPicture?: string | null;
  endWeight: number;
  diffTotalWeight: number;
  totalDays?: number | null;
  browseCount: number;
  favour: number;
  isFavour: boolean;
}
