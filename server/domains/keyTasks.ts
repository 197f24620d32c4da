/*
 * Leads a member through a fixed list of tasks and picks the first open one as current. A task is
 * done once it is in her reports or once its condition, read from other domains, holds; isDone
 * joins the two, and the other functions ask it. Reports grow through finishTask and through the
 * handler for watched videos, while conditions are worked out anew at each call.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { MajorEvent, MajorEventCode } from "@/types/majorEvent";
import { on } from "../api";
import { timeText } from "../history";
import { each } from "../records";
import { refuse } from "../refusal";
import { daysSinceGirths } from "./girths";
import type { Member } from "./members";
import { services } from "./service";
import { awaitsKit } from "./shop/orders";
import { weightGoals } from "./weight";

interface KeyTask {
  name: string;
  guide: string;
  /**
   * Not unique: two tasks share "WatchVideo". That is why tasks are told apart as objects and by
   * their place in the list.
   */
  code: MajorEventCode | "WatchVideo";
  /** The page on which it is done. */
  page?: string;
  /**
   * Its presence makes this a video task, the only kind a member can finish by request.
   */
  video?: string;
  /** What to do once the video is watched. */
  next?: { text: string; page: string };
}

/**
 * Has a name of its own because the code below compares tasks with this very object; a copy in the
 * list would not match.
 */
const start: KeyTask = {
  name: "确认减脂开始日期",
  guide: "选一个方便称重和备餐的日子",
  code: "ConfirmFatReductionStartTime",
  page: "/pages/home/confirm-start-time/confirm-start-time",
};

const measures: KeyTask = {
  name: "确认初始体重和围度",
  guide: "清晨空腹上称，再量一量围度",
  code: "ConfirmOriginalWeightAndGirth",
  page: "/pages/home/weight-clock/weight-clock",
};

/** In the order in which they are to be done. */
const tasks: KeyTask[] = [
  {
    name: "看完减脂启动视频",
    guide: "八秒钟，了解接下来的90天怎么过",
    code: "WatchVideo",
    video: "/up/video/key-task-start.mp4",
  },
  start,
  {
    name: "确认收到减脂工具箱",
    guide: "收到减脂秤后点“确认收货”",
    code: "ConfirmFatReductionKitExpress",
    page: "/pages/example/index",
  },
  measures,
  {
    name: "学会拍三餐",
    guide: "看视频，学会拍一张营养教练看得懂的照片",
    code: "WatchVideo",
    video: "/up/video/key-task-meals.mp4",
    next: { text: "视频看完啦，现在去拍第一餐？", page: "/pages/example/plan" },
  },
  { name: "下载App并登录", guide: "", code: "DownAppAndLogin" },
];

/** What a member has reported as done: videos watched, this app opened. */
const reports = each(({ vipType, needsDietitian }: Member) => {
  // Above type 2 everything but the start date counts as reported. Up to type 2 it is the first
  // video at most, and only for a member who needs a dietitian.
  const known = (task: KeyTask, place: number) =>
    vipType > 2 ? task !== start : needsDietitian && place === 0;
  return new Set(tasks.filter(known));
});

/**
 * Codes without an entry, such as "WatchVideo", depend on the reports alone.
 */
const conditions: Partial<Record<KeyTask["code"], (member: Member) => boolean>> = {
  ConfirmFatReductionStartTime: (member) => member.vipType > 3 || services(member).isConfirmed,
  ConfirmFatReductionKitExpress: (member) => !awaitsKit(member),
  // Both halves are needed: a confirmed weight and a finite number of days since the girths were
  // taken.
  ConfirmOriginalWeightAndGirth: (member) =>
    weightGoals(member).isOriginalConfirmed && daysSinceGirths(member) < Infinity,
};

const isDone = (member: Member, task: KeyTask) =>
  reports(member).has(task) || (conditions[task.code]?.(member) ?? false);

/**
 * Looks at the tasks alone; unlike currentOf it makes no exception for types 1 and 5.
 */
export const hasOpenTask = (member: Member) => tasks.some((task) => !isDone(member, task));

/** Whoever has done all else reads here when the service starts. */
function currentOf(member: Member): KeyTask | undefined {
  const { vipType } = member;
  if (vipType === 1 || vipType === 5) return undefined;
  // With all done, a member of type 2 or 3 stays on the start task, and one of type 4 has no
  // current task.
  return tasks.find((task) => !isDone(member, task)) ?? (vipType < 4 ? start : undefined);
}

/**
 * Places count from 1, so the first task of member 1004 is "1004-1". Reordering the list changes
 * what an id refers to.
 */
const idOf = (member: Member, task: KeyTask) => `${member.id}-${1 + tasks.indexOf(task)}`;

function taskOf(member: Member, id: string): KeyTask {
  // Ids are built for this member and compared, so an id made for somebody else finds nothing.
  const task = tasks.find((one) => idOf(member, one) === id);
  if (!task || member.vipType === 1) throw refuse("该要务不存在");
  return task;
}

export const finishTask = (member: Member, code: MajorEventCode) => {
  for (const task of tasks) if (task.code === code) reports(member).add(task);
};

function majorEvent(member: Member, task: KeyTask): MajorEvent {
  // This task has two steps: once the weight is confirmed, its link leads on to the page for the
  // girths.
  const isWeighed = task === measures && weightGoals(member).isOriginalConfirmed;
  const page = isWeighed ? "/pages/plan/five-circumference/five-circumference" : task.page;
  const { reserved, isConfirmed } = services(member);
  const isFinished = isDone(member, task);
  // Being current outranks being finished: the start task shows status 1, not 2, while it is the
  // fallback of currentOf.
  return {
    id: idOf(member, task),
    name: task.name,
    code: task.code,
    workStatus: task === currentOf(member) ? 1 : isFinished ? 2 : 0,
    finishGuideContent: task.guide,
    isWatchVideo: Boolean(task.video),
    videoUrl: task.video,
    watchVideoStatus: task.video && isFinished ? 1 : 0,
    duration: task.video ? 7.9 : null,
    isTaskLink: Boolean(page),
    taskLink: page,
    ...(task === start && {
      isReserve: reserved ? 1 : 0,
      reserveBeVIPTime: reserved && timeText(reserved),
      isDietitianConfirm: isConfirmed,
    }),
  };
}

export const handlers = [
  on($baseUrl.majorEvent_homeShow).forMember(({ member }) => {
    const task = currentOf(member);
    return { system: task ? majorEvent(member, task) : null };
  }),

  on($baseUrl.majorEvent_showListByNewbie).forMember(({ member }) =>
    (member.vipType === 1 ? [] : tasks).map((task) => majorEvent(member, task)),
  ),

  on($baseUrl.majorEvent_showDetails).forMember(({ member, data }) =>
    majorEvent(member, taskOf(member, data.id)),
  ),

  on($baseUrl.majorEvent_setFinishStatusByVideoOrTask).forMember(({ member, data }) => {
    const task = taskOf(member, data.id);
    // Other tasks are finished by their conditions or through finishTask, not by the member's
    // word.
    if (!task.video) throw refuse("该要务不是视频要务");
    reports(member).add(task);
    return task.next
      ? { needPop: true, popText: task.next.text, routerPath: task.next.page }
      : { needPop: false };
  }),
];
