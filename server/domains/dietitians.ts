import { $baseUrl } from "@/api/baseUrl";
import type { Dietitian } from "@/types/dietitian";
import { on } from "../api";
import { shared } from "../records";
import { dietitian, type Member } from "./members";

const colleague = (
  id: string,
  name: string,
  doingUserCount: number,
  totalDiffWeight?: number,
): Dietitian => ({
  id,
  name,
  imagePath: `/up/duvize/Image/head-dietitian-${id}.png`,
  doingUserCount,
  totalDiffWeight,
});

export const dietitians = shared((): Dietitian[] => [
  { ...dietitian, doingUserCount: 36, totalDiffWeight: 2184.5, isPublishDynamic: true },
  colleague("d2", "陈思远", 28, 1630),
  colleague("d3", "欧阳若兰", 41, 3027.8),
  colleague("d4", "周启明", 19, 884.2),
  colleague("d5", "唐小棠", 3),
]);

/** Whoever serves the member, or has served her. */
export const dietitianOf = ({ vipType, needsDietitian }: Member): Dietitian | undefined =>
  vipType === 1 || needsDietitian ? undefined : dietitians()[0];

export const handlers = [
  on($baseUrl.dietitian_infoList).forAnyone(({ member }) => {
    const own = member && dietitianOf(member);
    return own
      ? { isBindDietitian: true, bindDietitian: own }
      : { isBindDietitian: false, dietitianList: dietitians() };
  }),
];
