/*
 * Makes two kinds of poster from a chart that the app has uploaded, both through `posterOf`. The
 * weights come from the member's records and not from the request.
 */
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../../api";
import { keepPicture, pictureData } from "../../pictures";
import { curveCard } from "../../pictures/curveCard";
import { embedded, poster } from "../../pictures/poster";
import { toSvg } from "../../pictures/shapes";
import type { Member } from "../members";
import { weightChange, weightGoals, weighIns } from "../weight";

/** A poster of the member's curve, whose picture the app has uploaded. */
async function posterOf(member: Member, graphUrl: string, title: string): Promise<string> {
  // Without a weigh-in `to` is 0.
  const [from, to] = [weightGoals(member).original, weighIns(member).at(-1)?.weight ?? 0];
  // A change of -3.2 gives 3.2 lost. A gain is cut to 0, and the card then shows the current
  // weight instead.
  const lost = Math.max(-weightChange(member), 0);
  const card = curveCard({ from, to, lost, curve: await pictureData(graphUrl) });
  return keepPicture(poster(0, { title, images: [embedded(toSvg(card))] }));
}

export const handlers = [
  on($baseUrl.createGraphPoster).forMember(({ member, data }) =>
    posterOf(member, data.graphUrl, `${member.nickName}的减重曲线`),
  ),

  on($baseUrl.createReachTargetWeightPoster).forMember(async ({ member, data }) => ({
    poster: await posterOf(member, data.graphUrl, `${member.nickName}达成了目标体重！`),
  })),
];
