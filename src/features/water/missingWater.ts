import { isSince } from "@/api/serverClock";
import type { SentWater, WaterRecord } from "@/types/water";

/** What left without an answer and isn't among the day's records. Equal glasses count one by one. */
export function missingWater(sent: SentWater[], records: WaterRecord[]): SentWater[] {
  const left = [...records];
  const take = ({ ml, since, until }: SentWater) => {
    const place = left.findIndex(
      ({ drinkingMl, createTime }) =>
        drinkingMl === ml && isSince(createTime, since) && (!until || isSince(until, createTime)),
    );
    return place >= 0 && left.splice(place, 1).length > 0;
  };
  for (const glass of sent) if (glass.until) take(glass);
  return sent.filter((glass) => !glass.until && !take(glass));
}
