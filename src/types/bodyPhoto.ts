/** Addresses of the front and the side photo. */
type Photos = string[];

export interface BodyPhotos {
  id: string;
  mediaList: Photos | null;
}

export interface NewBodyPhotos {
  mediaList: Photos;
  mediaType: "PhotoBefore" | "Photo";
  isSend?: boolean;
}

export interface BodyPhotoRecord {
  id: string;
  mediaList: Photos | null;
  dateStr: string;
}
