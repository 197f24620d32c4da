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
