// @vitest-environment node
import { beforeEach, expect, test } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import { resetRecords } from "../../records";
import { ask, tokenOf } from "../../testClient";
import { levels } from "./levels";

// Progress lives in shared records, so without this the passes of one test would open levels in
// the next.
beforeEach(resetRecords);

/**
 * Answers each question through the API and returns the answer card. rightOptions names A whatever
 * the truth, so a server that believed the client's key would give other scores.
 */
async function answer(token: string, levelId: string, chosen: (right: string[]) => string[]) {
  const level = levels().find(({ id }) => id === levelId);
  for (const { id, right } of level?.questions ?? []) {
    const request = { levelId, questionId: id, choiceOptions: chosen(right), rightOptions: ["A"] };
    await ask($baseUrl.choiceOption, request, token);
  }
  await ask($baseUrl.submitAnswer, { levelId, duration: 30 }, token);
  return (await ask($baseUrl.viewAnswerCard, { levelId }, token)).data;
}

test("only 100 points open the next level, by the server's own key, and it stays open", async () => {
  const token = await tokenOf(6);
  const stateOf = async (levelId: string) =>
    (await ask($baseUrl.findLevel, { levelId }, token)).data;

  // The level is open here, so the refusal comes from the unwatched film alone.
  const unwatched = await ask($baseUrl.toExam, { levelId: "level-1", pageIndex: 1 }, token);
  expect(unwatched.code).toBe(501);
  await ask($baseUrl.savePlayRecord, { levelId: "level-1" }, token);
  // Level-1's right answers are B, ABD and C, so choosing A throughout gets none right.
  expect(await answer(token, "level-1", () => ["A"])).toMatchObject({ isPass: false });
  expect(await stateOf("level-2")).toMatchObject({ isFinish: 0, levelContent: "" });

  expect(await answer(token, "level-1", (right) => right)).toMatchObject({ score: 100 });
  // Clears the submission after the pass; level-2 must still report 2, open and unwatched.
  await ask($baseUrl.reAnswer, { levelId: "level-1" }, token);
  expect(await stateOf("level-2")).toMatchObject({ isFinish: 2 });
});

test("the third level stays locked for who isn't a member", async () => {
  const token = await tokenOf(1);
  // Works only because this account begins with level-1 passed; otherwise level-2 would be locked.
  await ask($baseUrl.savePlayRecord, { levelId: "level-2" }, token);
  expect(await answer(token, "level-2", (right) => right)).toMatchObject({ isPass: true });
  // Level-2 is passed by now, so the chain is satisfied and only the account's vipType can cause
  // the refusal.
  const next = await ask($baseUrl.savePlayRecord, { levelId: "level-3" }, token);
  expect(next).toMatchObject({ code: 501, data: "本关未解锁" });
});
