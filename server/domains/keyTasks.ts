import { $baseUrl } from "@/api/baseUrl";
import type { MajorEvent, MajorEventCode } from "@/types/majorEvent";
import { on } from "../api";
import { each } from "../records";
import { refuse } from "../refusal";
import type { Member } from "./members";
import { services } from "./service";

interface KeyTask {
  id: string;
  name: string;
  guide: string;
  code: MajorEventCode | "WatchVideo";
  isDone: boolean;
  /** The page on which it is done. */
  page?: string;
  video?: string;
  /** What to do once the video is watched. */
  next?: { text: string; page: string };
}

const seed: Omit<KeyTask, "id" | "isDone">[] = [
  {
    name: "看完减脂启动视频",
    guide: "八秒钟，了解接下来的90天怎么过",
    code: "WatchVideo",
    video: "/up/video/key-task-start.mp4",
  },
  {
    name: "确认减脂开始日期",
    guide: "选一个方便称重和备餐的日子",
    code: "ConfirmFatReductionStartTime",
    page: "/pages/home/confirm-start-time/confirm-start-time",
  },
  {
    name: "确认收到减脂工具箱",
    guide: "收到减脂秤后点“确认收货”",
    code: "ConfirmFatReductionKitExpress",
  },
  {
    name: "确认初始体重和围度",
    guide: "清晨空腹上称，再量一量五围",
    code: "ConfirmOriginalWeightAndGirth",
    page: "/pages/home/weight-clock/weight-clock",
  },
  {
    name: "学会拍三餐",
    guide: "看视频，学会拍一张营养教练看得懂的照片",
    code: "WatchVideo",
    video: "/up/video/key-task-meals.mp4",
    next: { text: "视频看完啦，现在去拍第一餐？", page: "/pages/example/plan" },
  },
  { name: "下载App并登录", guide: "", code: "DownAppAndLogin" },
];

function tasksOf(member: Member): KeyTask[] {
  const { vipType, needsDietitian } = member;
  if (vipType === 1) return [];
  const isDone = (code: string, place: number) => {
    if (vipType === 3) return code !== "ConfirmFatReductionStartTime";
    return vipType > 3 || (needsDietitian && place === 0);
  };
  return seed.map((task, place) => ({
    ...task,
    id: `${member.id}-${place + 1}`,
    isDone: isDone(task.code, place),
  }));
}

/** In the order in which they are to be done. */
const keyTasks = each(tasksOf);

/** A service begins or ends. */
export const renewTasks = (member: Member) =>
  void keyTasks(member).splice(0, Infinity, ...tasksOf(member));

const currentOf = (member: Member) => keyTasks(member).find(({ isDone }) => !isDone);

function taskOf(member: Member, id: string): KeyTask {
  const task = keyTasks(member).find((own) => own.id === id);
  if (!task) throw refuse("该要务不存在");
  return task;
}

export function finishTask(member: Member, code: MajorEventCode) {
  for (const task of keyTasks(member)) if (task.code === code) task.isDone = true;
}

function majorEvent(member: Member, task: KeyTask): MajorEvent {
  const start = task.code === "ConfirmFatReductionStartTime" ? services(member) : undefined;
  return {
    id: task.id,
    name: task.name,
    code: task.code,
    workStatus: task.isDone ? 2 : task === currentOf(member) ? 1 : 0,
    finishGuideContent: task.guide,
    isWatchVideo: Boolean(task.video),
    videoUrl: task.video,
    watchVideoStatus: task.video && task.isDone ? 1 : 0,
    duration: task.video ? 7.9 : null,
    isTaskLink: Boolean(task.page),
    taskLink: task.page,
    isReserve: start?.reserved ? 1 : 0,
    reserveBeVIPTime: start?.reserved?.format("YYYY-MM-DD HH:mm:ss"),
    isDietitianConfirm: start?.isConfirmed,
  };
}

export const handlers = [
  on($baseUrl.majorEvent_homeShow).forMember(({ member }) => {
    const task = currentOf(member);
    return { system: task ? majorEvent(member, task) : null };
  }),

  on($baseUrl.majorEvent_showListByNewbie).forMember(({ member }) =>
    keyTasks(member).map((task) => majorEvent(member, task)),
  ),

  on($baseUrl.majorEvent_showDetails).forMember(({ member, data }) =>
    majorEvent(member, taskOf(member, data.id)),
  ),

  on($baseUrl.majorEvent_setFinishStatusByVideoOrTask).forMember(({ member, data }) => {
    const task = taskOf(member, data.id);
    if (!task.video) throw refuse("该要务不是视频要务");
    task.isDone = true;
    return task.next
      ? { needPop: true, popText: task.next.text, routerPath: task.next.page }
      : { needPop: false };
  }),
];
