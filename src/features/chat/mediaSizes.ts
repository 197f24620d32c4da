import { shallowReactive } from "vue";
import type { Size } from "./bubbleSizes";

/** In px, by address: a row that is drawn again has its height at once. */
const sizes = shallowReactive(new Map<string, Size>());

export const knownSize = (address: string): Size | undefined => sizes.get(address);

export function learnSize(address: string, { currentTarget: picture }: Event) {
  if (!(picture instanceof HTMLImageElement) || sizes.has(address)) return;
  const { naturalWidth: width, naturalHeight: height } = picture;
  if (width > 0 && height > 0) sizes.set(address, { width, height });
}

/** The server's copy is as large as the file that was sent. */
export function copySize(from: string, to: string) {
  const size = sizes.get(from);
  if (size) sizes.set(to, size);
}
