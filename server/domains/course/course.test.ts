// @vitest-environment node
import { beforeEach, expect, test } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import { resetRecords } from "../../records";
import { ask, tokenOf } from "../../testClient";
import { lessons } from "./contents";

beforeEach(resetRecords);

// The member has to start with both tasks and the first six lessons done, so that lesson-7 alone
// decides the outcome.
test("the last lesson, watched and passed by the server's own key, completes the course", async () => {
  const token = await tokenOf(4);
  const levelId = "lesson-7";
  const questions = lessons.find(({ id }) => id === levelId)?.questions ?? [];
  // Hands in the server's own key for the questions given; those left out count as wrong.
  const hand = (answers: typeof questions) =>
    ask(
      $baseUrl.examAll,
      {
        levelId,
        choiceOptions: answers.map(({ id, right }) => ({ topicId: id, choiceOptions: right })),
      },
      token,
    );
  const isDone = async () => (await ask($baseUrl.courseDetail, {}, token)).data;

  expect((await hand([])).code).toBe(501);
  // One right answer out of four gives 25, which is accepted as a try but is no pass.
  expect(await hand(questions.slice(0, 1))).toMatchObject({ code: 200, data: { score: 25 } });
  expect(await hand(questions)).toMatchObject({ data: { score: 100 } });
  // A full score isn't enough: the lesson also has to be watched.
  expect(await isDone()).toMatchObject({ isFinish: 0 });
  await ask($baseUrl.finishVideo, { levelId }, token);
  expect(await isDone()).toMatchObject({ isFinish: 1 });
  const courses = await ask($baseUrl.myCourse, {}, token);
  // The special courses have no progress of their own, so all five turn finished together.
  expect(courses.data).toMatchObject({ specialClass: Array(5).fill({ isFinish: 1 }) });
});

test("who isn't enrolled sees the offer and no lesson", async () => {
  const token = await tokenOf(1);
  expect((await ask($baseUrl.homePage, {}, token)).data).toMatchObject({ isReceive: false });
  expect((await ask($baseUrl.levelDetail, { levelId: "lesson-1" }, token)).code).toBe(501);
  expect((await ask($baseUrl.topicDetail, { levelId: "lesson-1" }, token)).code).toBe(501);
});
