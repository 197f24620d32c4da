import type { MajorEvent } from "@/types/majorEvent";

/** Where "去完成" leads: a page, or a text that says what to do here. */
export type MajorEventTarget = { url: string } | { toast: string } | undefined;

const KEY_POINT = "/pages/home/key-point/key-point";
export const keyPointList = `${KEY_POINT}-list`;
const keyPointDetails = (id: string) => `${KEY_POINT}-details?id=${id}`;

export function majorEventTarget(task: MajorEvent): MajorEventTarget {
  if (task.isWatchVideo) return { url: keyPointDetails(task.id) };
  return task.isTaskLink && task.taskLink ? { url: task.taskLink } : undefined;
}

/** The home tab knows more about the user, and has the kit's receipt on the same page. */
export function homeTarget(task: MajorEvent, isWeightConfirmed: boolean): MajorEventTarget {
  switch (task.code) {
    case "ConfirmFatReductionKitExpress":
      return { toast: "请直接在本页点击确认收货" };
    case "ConfirmOriginalWeightAndGirth":
      return majorEventTarget({
        ...task,
        taskLink: isWeightConfirmed
          ? "/pages/plan/five-circumference/five-circumference"
          : "/pages/home/weight-clock/weight-clock",
      });
    default:
      return task.isWatchVideo
        ? { url: `${keyPointDetails(task.id)}&backTo=home` }
        : majorEventTarget(task);
  }
}

const isReserved = ({ code, isReserve }: MajorEvent) =>
  code === "ConfirmFatReductionStartTime" && isReserve === 1;

/** Who has reserved the start has nothing left to do. */
export const isHideFinishBtn = isReserved;

export function guideOf(task: MajorEvent): string {
  if (!isReserved(task)) return task.finishGuideContent || "-";
  const [date = ""] = (task.reserveBeVIPTime ?? "").split(" ");
  return task.isDietitianConfirm
    ? `已成功预约开始减脂日期：${date}。`
    : `已预约开始减脂日期：${date}，请等待营养教练确认。`;
}
