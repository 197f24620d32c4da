import { showModal } from "../../overlays";
import type { Place } from "../phone";
import { browserSystem } from "./system";

/** The address under which the phone's map app answers. */
function mapLink({ latitude, longitude, name }: Place, isIos: boolean): string {
  const point = `${latitude},${longitude}`;
  const label = encodeURIComponent(name);
  return isIos ? `maps:?ll=${point}&q=${label}` : `geo:${point}?q=${point}(${label})`;
}

const openMapApp = (place: Place) => {
  location.href = mapLink(place, browserSystem.info().platform === "ios");
};

/** A browser has no map of its own: it tells the place, and leads to the map app. */
export async function showPlace(place: Place, openMap = openMapApp) {
  const wantsMap = await showModal({
    title: place.name,
    content: place.address,
    confirmText: "打开地图",
    cancelText: "关闭",
  });
  if (wantsMap) openMap(place);
}
