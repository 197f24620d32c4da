import { watch } from "vue";
import { lineReturns, lookForLine, noteArrival } from "./line";

/** A picture that fails on a line that stands won't come any more. */
const MOST_TRIES = 5;

/** Asks again for pictures that a lost line has kept back, once it is there. */
export function reloadLostPictures() {
  const tries = new Map<string, number>();
  const lost = new Set<HTMLImageElement>();

  onPicture("load", (picture) => {
    tries.delete(picture.src);
    noteArrival(picture.src);
    delete picture.dataset.isLost;
  });
  onPicture("error", (picture) => {
    picture.dataset.isLost = "";
    const count = tries.get(picture.src) ?? 0;
    if (!picture.src || count === MOST_TRIES) return;
    tries.set(picture.src, count + 1);
    lost.add(picture);
    lookForLine(picture.src);
  });
  watch(lineReturns, () => {
    for (const picture of lost) {
      const isStillLost = picture.isConnected && picture.naturalWidth === 0;
      if (isStillLost) picture.setAttribute("src", picture.src);
    }
    lost.clear();
  });
}

function onPicture(event: "load" | "error", act: (picture: HTMLImageElement) => void) {
  const follow = ({ target }: Event) => target instanceof HTMLImageElement && act(target);
  document.addEventListener(event, follow, true);
}
