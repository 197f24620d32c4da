import { watch } from "vue";
import { lineReturns, lookForLine } from "./line";

/** A picture that fails on a line that stands won't come any more. */
const MOST_TRIES = 5;

/** Asks again for pictures that a lost line has kept back, once it is there. */
export function reloadLostPictures() {
  const tries = new Map<string, number>();
  const lost = new Set<HTMLImageElement>();

  document.addEventListener("load", (event) => tries.delete(urlOf(event)), true);
  document.addEventListener(
    "error",
    (event) => {
      const url = urlOf(event);
      const count = tries.get(url) ?? 0;
      if (!url || count === MOST_TRIES) return;
      tries.set(url, count + 1);
      if (event.target instanceof HTMLImageElement) lost.add(event.target);
      lookForLine();
    },
    true,
  );

  watch(lineReturns, () => {
    for (const picture of lost) {
      const isStillLost = picture.isConnected && picture.naturalWidth === 0;
      if (isStillLost) picture.setAttribute("src", picture.src);
    }
    lost.clear();
  });
}

const urlOf = ({ target }: Event) => (target instanceof HTMLImageElement ? target.src : "");
