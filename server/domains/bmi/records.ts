import { randomUUID } from "node:crypto";
import dayjs, { type Dayjs } from "dayjs";
import type { BmiInput, BmiTool, StoredBmiRecord } from "@/types/bmi";
import { shared } from "../../records";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { casesLike } from "../successCases/cases";
import { planSet } from "./plans";
import { bmiResult } from "./result";
import { calculationSeeds } from "./seeds";

export interface Calculation extends Omit<BmiInput, "index"> {
  /** Nobody can guess it. */
  readonly id: string;
  readonly tool: BmiTool;
  /** Missing when a visitor made it. */
  readonly maker?: Member;
  isShared: boolean;
  readonly at: Dayjs;
  /** Its maker has taken it off the list. */
  isDeleted?: boolean;
  /** The plan that its prospect has taken; hers stays open to her. */
  taken?: { by?: Member; setId: string; planId: string; at: Dayjs };
}

const calculations = shared(() => new Map(calculationSeeds().map((seeded) => [seeded.id, seeded])));

export const isBmiTool = (type: string | undefined): type is BmiTool =>
  type === "BMICalculate" || type === "Professional";

function isWithin(value: unknown, from: number, to: number): value is number {
  return typeof value === "number" && value >= from && value <= to;
}

export function calculate(tool: BmiTool, input: BmiInput, maker?: Member): StoredBmiRecord {
  const { sex, height, weight, age, note } = input;
  if (sex !== 0 && sex !== 1) throw refuse("请选择性别");
  if (!isWithin(height, 100, 300) || !isWithin(weight, 10, 200)) throw refuse("身高或体重不正确");
  if (!isWithin(age, 7, 65)) throw refuse("年龄超出适用范围");
  const made: Calculation = {
    ...{ id: randomUUID(), tool, maker, isShared: false, at: dayjs() },
    ...{ sex, height, weight, age, note: String(note ?? "") },
  };
  calculations().set(made.id, made);
  return shown(made, maker);
}

/** What a consultant notes of a prospect is for the consultant alone. */
function shown(calculation: Calculation, reader: Member | undefined): StoredBmiRecord {
  const { id, tool, maker, sex, height, weight, age } = calculation;
  const note = maker === reader ? calculation.note : "";
  const result = bmiResult({ sex, height, weight });
  const caseList = result.isRemindTooThin ? [] : casesLike(result.bmi);
  return {
    ...{ recordId: id, ...result, caseList, sex, height, weight, age, note },
    ...(tool === "Professional" && proposalsOf(calculation)),
  };
}

/** The plans to both targets, and which one has been taken. */
export function proposalsOf({ id, taken, ...body }: Calculation) {
  const { toStandardWeight, toDelicateWeight } = bmiResult(body);
  return {
    reduceFatPlanOfStandard: planSet(`${id}-0`, body, toStandardWeight, "/up/clip/salad.mp4"),
    reduceFatPlanOfDelicate: planSet(`${id}-1`, body, toDelicateWeight, ""),
    isReceive: taken !== undefined,
    selectPlanId: taken?.setId ?? null,
    selectPlanItemId: taken?.planId ?? null,
  };
}

/** A record opens for its maker, and for all others once it has been shared. */
export function find(tool: BmiTool, id: string, reader: Member): Calculation {
  const found = calculations().get(id);
  if (found?.isDeleted && found.taken?.by !== reader) throw refuse("该计算结果已被删除");
  const isOpen = found && (found.isShared || !found.maker || found.maker === reader);
  if (!isOpen || found.tool !== tool) throw refuse("计算结果不存在或没有分享给您");
  return found;
}

export const findRecord = (tool: BmiTool, id: string, reader: Member) =>
  shown(find(tool, id, reader), reader);

/** What a consultant has calculated for prospects, newest first. */
export const madeBy = (maker: Member) =>
  [...calculations().values()]
    .filter((made) => made.maker === maker && made.tool === "Professional" && !made.isDeleted)
    .toSorted((one, other) => other.at.valueOf() - one.at.valueOf());

export function shareRecord(tool: BmiTool, id: string, sharer: Member) {
  find(tool, id, sharer).isShared = true;
}
