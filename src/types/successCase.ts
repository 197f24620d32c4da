/** A member who has lost weight, before and after. Weights in kg. */
export interface CaseSummary {
  id: string;
  userId: string;
  userNickName: string;
  userImagePath: string;
  originalPicture?: string | null;
  endPicture?: string | null;
  diffTotalWeight: number;
  totalDays?: number | null;
}

/** As the cards of lists show it. */
export interface SuccessCase extends CaseSummary {
  /** cm */
  height: number;
  originalWeight: number;
  endWeight: number;
  browseCount: number;
  favour: number;
  isFavour: boolean;
}

/** Among the cases of one dietitian. */
export interface DietitianCase extends SuccessCase {
  /** The same as `favour`. */
  likeCount: number;
  /** The dietitian. */
  ownerId: string;
  ownerName: string;
  ownerImagePath: string;
}

/** Beside a calculated BMI. */
export interface BmiCase extends CaseSummary {
  originalBMI: number;
  endBMI: number;
}

type Rated = "WeightValue" | "BFRValue" | "BMIValue";
type Colour = "WeightBgColor" | "BFRBgColor" | "BMIBgColor";

/** With the whole story. Each figure has a word of the server's, and the colour under it. */
export interface CaseDetails
  extends
    SuccessCase,
    Record<`${"original" | "end"}${"BFR" | "BMI"}`, number>,
    Record<`${"original" | "end"}${Rated | Colour}`, string> {
  name: string;
  /** HTML */
  desc: string | null;
  createTime: string;
  likeCount: number;
  isLike: boolean;
  dietitianName: string;
  dietitianImagePath: string;
}
