import dayjs from "dayjs";
import type { VipType } from "@/types/account";
import type { CurveType, WeightCurvePoint } from "@/types/weightRecord";

const dateTagList: { text: string; type: CurveType }[] = [
  { text: "全部", type: 0 },
  { text: "近7天", type: 1 },
  { text: "近30天", type: 2 },
  { text: "服务期", type: 4 },
];

/** Without the time in service for whoever never had any. */
export const periodsOf = (userType: VipType | undefined) =>
  userType === 1 || userType === 2 ? dateTagList.slice(0, 3) : dateTagList;

/** Seven days show all their labels: the inner ones have room for the day alone. */
export const weekLabels = (points: WeightCurvePoint[]): string[] =>
  points.map(({ dateStr, dateInfo }, place) =>
    place === 0 || place === points.length - 1 ? dateStr : dayjs(dateInfo).format("DD"),
  );
