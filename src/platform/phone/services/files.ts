/**
 * Local files. Their paths work as the `src` of pictures and players, also after a restart of the
 * app. What nobody saves may be gone after a week.
 */
export interface FileService {
  isLocal(path: string): boolean;
  /** Keeps a file for good and gives its lasting path. */
  save(path: string): Promise<string>;
  exists(path: string): Promise<boolean>;
  /** In bytes. */
  size(path: string): Promise<number>;
  remove(path: string): Promise<void>;
  /** Removes all that came in before this time, in ms. */
  removeBefore(time: number): Promise<void>;
  /** Shows a document in the phone's own viewer. */
  open(path: string): Promise<void>;
}
