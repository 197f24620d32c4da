/** Articles or videos of one domain and some of its tags. */
export interface EncyclopediaQuery {
  encyclopediaDomain: string;
  /** 1 videos, 2 articles. */
  materialType: 1 | 2;
  /** All of the domain without any. */
  tagNames: string[];
  pageIndex: number;
  pageSize: number;
}

export interface EncyclopediaEntry {
  id: string;
  title: string;
  imagePath: string;
  favour: number;
  views: number;
  /** Picked by the editors. */
  isEssence: boolean;
  /** Of a video, in seconds. */
  duration?: number | null;
}

export interface EncyclopediaArticle extends EncyclopediaEntry {
  /** HTML */
  content: string | null;
  /** How many have given something for it. */
  rewardCount: number;
  tagItem: { id: string; name: string }[] | null;
}
