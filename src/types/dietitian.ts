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
