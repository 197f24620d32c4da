/** A guide to eating out. Its three sections are HTML. */
export interface EatingOutArticle {
  id: string;
  name: string;
  /** Its author. */
  createId: string;
  principle: string;
  programme: string;
  skill: string;
  views: number;
  favour: number;
  isFavour: boolean;
}
