export interface DefecateType {
  id: string;
  name: string;
  imagePath: string;
}

/** A bowel movement. */
export interface DefecateRecord {
  defecateTypeName: string;
  desc: string;
  /** The page's query value, where it was opened with one. */
  isSend: string | false;
}
