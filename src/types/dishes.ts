/** A dish that the member may like. */
export interface DishCard {
  id: string;
  bigCategoryName: string;
  name: string;
  imagePath: string;
  /** The first of its category among all dishes. */
  first: boolean;
}

export interface DishSummary {
  likeCount: number;
  dislikeCount: number;
  tips: string;
}
