import type { Sex } from "./account";

/** A dietitian as she is presented to members. */
export interface Dietitian {
  id: string;
  name: string;
  /** Head picture. */
  imagePath: string;
  /** Members in service now. */
  doingUserCount: number;
  /** What her members have lost, kg. */
  totalDiffWeight?: number | null;
  isPublishDynamic?: boolean;
}

/** Whom the home tab presents: the user's own dietitian, or several to choose from. */
export interface DietitianShowcase {
  isBindDietitian: boolean;
  bindDietitian?: Dietitian | null;
  dietitianList?: Dietitian[] | null;
}

/** A dietitian in the list from which a member chooses. */
export interface DietitianChoice {
  id: string;
  name: string;
  imagePath: string;
  /** Members coached so far. */
  totalUserCount?: number | null;
  score?: number | null;
  desc?: string | null;
}

/** All that a dietitian tells about herself. */
export interface DietitianProfile extends DietitianChoice {
  certification?: string | null;
  officialApprove?: string | null;
  /** What her students have lost together, kg. */
  totalDiffWeight?: number | null;
  /** A film in which she introduces herself. */
  descMp4?: string | null;
  /** Pictures of her certificates. */
  officialImage?: string[] | null;
  sex?: Sex | null;
}
