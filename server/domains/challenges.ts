/*
 * Serves the challenges and takes in homework for them. handIn stores a submission with status 2,
 * and ten seconds later review sets it to 3 if it passes or -3 if not. Each member has a Map with
 * the latest homework by challenge id, which hasPassed reads. Passed homework is final, while
 * waiting or failed homework can be handed in again.
 */
import { randomUUID } from "node:crypto";
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { Challenge, Homework, NewHomework } from "@/types/challenge";
import { on } from "../api";
import { timeText } from "../history";
import { later } from "../later";
import { each } from "../records";
import { refuse } from "../refusal";
import { dietitian, type Member } from "./members";

const challenges: Record<string, Challenge & { name: string }> = {
  plate: {
    name: "211餐盘挑战",
    title: "用一个餐盘，学会吃够蔬菜",
    description:
      "把餐盘分成四格：两格蔬菜、一格蛋白质、一格主食。\n今天任选一餐照着搭配，拍下来，再写一句感受。",
    videoPath: "/up/zemtool/Image/challenge-plate.mp4",
  },
};

/** The challenge of the day, as its link names it. */
export const todaysChallenge = { id: "plate", name: challenges.plate?.name ?? "" };

/** The latest by challenge. */
const homeworkOf = each(() => new Map<string, Homework>());

export const hasPassed = (member: Member, id: string) => homeworkOf(member).get(id)?.status === 3;

function find(id: string): Challenge {
  // Only own keys count, or an id such as "constructor" would find something inherited.
  const challenge = Object.hasOwn(challenges, id) ? challenges[id] : undefined;
  if (!challenge) throw refuse("挑战不存在或已结束");
  return challenge;
}

/** The dietitian lets pass what has both words and pictures. */
function review(homework: Homework) {
  // Spaces alone don't count as words.
  const isComplete = homework.submitContent.trim() !== "" && homework.submitMediaList.length > 0;
  homework.status = isComplete ? 3 : -3;
  homework.dietitianReply = isComplete
    ? "搭配得很标准，继续保持！"
    : "还差一点：请写一句感受，并附上餐盘的照片哦。";
}

function handIn(member: Member, { gptaskTplId, submitContent, submitMediaList }: NewHomework) {
  // Called for its refusal alone, so that no homework is kept for an unknown challenge.
  find(gptaskTplId);
  const earlier = homeworkOf(member).get(gptaskTplId);
  if (earlier?.status === 3) throw refuse("作业已经通过，不用再提交啦");
  // A new attempt keeps the earlier id but is a new object. A review still pending for the earlier
  // one therefore can't alter it.
  const homework: Homework = {
    id: earlier?.id ?? randomUUID(),
    ...{ gptaskTplId, submitContent, submitMediaList },
    status: 2,
    submitTime: timeText(dayjs()),
    dietitianImagePath: dietitian.imagePath,
    dietitianName: dietitian.name,
    dietitianReply: "",
  };
  homeworkOf(member).set(gptaskTplId, homework);
  // The review changes the very object that is in the Map, so the result shows without another
  // set.
  later(10_000, () => review(homework));
}

export const handlers = [
  on($baseUrl.findChallenge).forMember(({ data }) => find(data.gpTaskTplId)),

  on($baseUrl.showAssignment).forMember(
    ({ member, data }) => homeworkOf(member).get(data.gpTaskTplId) ?? [],
  ),

  on($baseUrl.challengeClockIn).forMember(({ member, data }) => handIn(member, data)),
];
