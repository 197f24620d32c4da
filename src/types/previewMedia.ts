/** Fills the full-screen viewer with any list of records that name pictures and videos. */
export interface PreviewMediaMsg {
  previewList: object[];
  /** Field that holds a record's kind, and the values that mean a video or a picture. */
  mediaTypeKey: string;
  mediaVideoKey: string;
  mediaImageKey: string;
  /** Field that holds a record's address. */
  mediaUrlKey: string;
  /** Shown first. */
  currentIndex: number;
  /** The opener's sub-window, named again when the viewer closes. */
  subWindowId: string;
}
