export interface MedalItem {
  /** Its place in the group. */
  showOrder: number;
  name: string;
  /** How many times the user has earned it. */
  getNumber: number;
  imagePath?: string | null;
  imagePathSelected?: string | null;
}

export interface MedalGroup {
  name: string;
  medalAlbumJoin: MedalItem[] | null;
}

/** Daily, community, limited. */
export type MedalKind = "0" | "1" | "2";
