/*
 * Builds the starting calculations from a fixed table of prospects, all shared and made by the
 * first staff member found. Ids are random and dates count back from now, so two calls give
 * different records.
 */
import { randomUUID } from "node:crypto";
import dayjs from "dayjs";
import type { Sex } from "@/types/account";
import { members } from "../members";
import type { Calculation } from "./records";

/** Prospects of a consultant: far above both targets, above one, above none, too thin. */
const prospects: [note: string, sex: Sex, height: number, weight: number, age: number][] = [
  ["王女士，产后半年", 0, 160, 70, 32],
  ["李先生，体检血脂高", 1, 175, 96, 41],
  ["赵女士，想穿回婚纱", 0, 165, 57, 28],
  ["孙女士，长期节食", 0, 168, 46, 24],
  ["周先生，健身两年", 1, 178, 66, 30],
  ["吴女士", 0, 158, 81, 45],
  ["郑先生，久坐", 1, 170, 78, 36],
  ["冯女士，更年期", 0, 162, 66, 52],
  ["陈女士", 0, 155, 60, 27],
  ["褚先生，脂肪肝", 1, 182, 105, 39],
  ["卫女士", 0, 170, 72, 33],
  ["蒋女士，备孕", 0, 161, 63, 31],
];
/** Who has taken the standard plan to the slim figure. */
const TAKEN = 1;

export function calculationSeeds(): Calculation[] {
  const maker = members().find(({ isStaff }) => isStaff);
  return prospects.map(([note, sex, height, weight, age], place) => {
    const id = randomUUID();
    // The first row is one day old and each further one three days older: place 1 gives 4 days.
    const at = dayjs().subtract(1 + 3 * place, "day");
    // The set id must have the form that proposalsOf builds, where the suffix -1 stands for the
    // slim target.
    return {
      ...{ id, tool: "Professional", maker, isShared: true, at },
      ...{ note, sex, height, weight, age },
      ...(place === TAKEN && {
        taken: { setId: `${id}-1`, planId: `${id}-1-standard`, at: at.add(5, "hour") },
      }),
    };
  });
}
