/*
 * Twice a second a timer compares the clock's "HH:mm" with the last minute seen. When it has
 * changed, each member with a session gets the reminders due at that minute, pushed to every one
 * of those sessions. Times match as equal text, so a minute that no tick sees is not made up for
 * later.
 */
import dayjs from "dayjs";
import type { FastifyInstance } from "fastify";
import type { PushPayload } from "@/types/push";
import type { ReminderKind } from "@/types/reminder";
import { pushLinesTo, sessionsOf } from "../../sessions";
import { type Member, members } from "../members";
import { remindersOf } from "./records";

const plan = "/pages/example/plan";
/**
 * Kinds without an entry here, such as Breakfast, open `plan`, and so does any customized
 * reminder, whatever its kind.
 */
const pages: Partial<Record<ReminderKind, string>> = {
  Weight: "/pages/home/weight-clock/weight-clock",
  YesterdayFeel: "/pages/plan/yesterday-summary/yesterday-summary",
  Learn: "/pages/plan/daily-study/daily-study",
};

/** What a member is to be reminded of at a time of day, "HH:mm". */
function dueAt(member: Member, time: string): PushPayload[] {
  const { drinks, others } = remindersOf(member);
  const isDue = (one: { status: number; remindTime: string }) =>
    one.status === 1 && one.remindTime === time;
  return [
    ...others.filter(isDue).map(({ remindName, remindType, customize }) => ({
      title: remindName,
      content: `现在是${time}，${customize ? "该行动啦" : "别忘了今天的打卡"}`,
      url: (!customize && pages[remindType]) || plan,
    })),
    ...drinks.filter(isDue).map(({ desc }) => ({
      title: "喝水提醒",
      content: `该喝水啦，建议喝${desc}`,
      url: "/pages/plan/drink-plan/drink-plan",
    })),
  ];
}

function remindAll(time: string) {
  for (const member of members()) {
    const sessions = sessionsOf(member);
    for (const payload of sessions.length > 0 ? dueAt(member, time) : []) {
      for (const { clientId } of sessions) pushLinesTo(clientId).send({ payload });
    }
  }
}

export function standIn(server: FastifyInstance) {
  const clock = () => dayjs().format("HH:mm");
  // Starting with the current minute means its reminders are not sent: after a start at 07:00:20,
  // the first ones to go out are those of 07:01.
  let minute = clock();
  const timer = setInterval(() => {
    if (clock() === minute) return;
    minute = clock();
    remindAll(minute);
  }, 500);
  // The timer alone does not keep the process running.
  timer.unref();
  server.addHook("onClose", async () => clearInterval(timer));
}
