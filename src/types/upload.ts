/** Reply of the common upload. The other uploads answer with the file's address alone. */
export interface UploadResult {
  code: 200;
  fileUrl: string;
  /** The name that the file had on the phone. */
  fileName: string;
  /** To be shown, such as "1.2MB". */
  fileSiZe: string;
}
