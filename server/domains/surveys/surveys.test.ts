// @vitest-environment node
import { beforeEach, expect, test } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import type { AnsweredKind, AnsweredSurvey, SurveyAnswerItem } from "@/types/survey";
import type { Page } from "@/types/page";
import { resetRecords } from "../../records";
import { ask, tokenOf } from "../../testClient";
import { surveyResults } from "./results";
import { surveys } from "./seeds";

// The tests add answers and ratings to shared records, and the fixed counts below hold only if
// each test starts from fresh ones.
beforeEach(resetRecords);

/**
 * The handler finds the sharer from recommendId; recommendUserId is sent along but not read there.
 */
const submit = (token: string, surveyId: string, items: SurveyAnswerItem[], recommendId = "") =>
  ask(
    $baseUrl.addSurveyResult,
    { ...{ surveyId, objectId: "", code: "", items }, ...{ recommendId, recommendUserId: "1002" } },
    token,
  );

test("answers count when they are complete, and for whom the relation names", async () => {
  const token = await tokenOf(1);
  // Choices too are answered with a text here, which is enough because isFilled accepts either a
  // text or an option.
  const items = (surveys()[0]?.items ?? []).map(({ id }) => ({
    ...{ itemId: id, answeredValue: "1", optionItem: [] },
  }));
  // Dropping the first item leaves question 1 unanswered, and the refusal comes before anything is
  // stored.
  expect((await submit(token, "survey-1", items.slice(1), "survey")).code).toBe(501);
  expect((await submit(token, "survey-1", items, "survey")).code).toBe(200);
  // The new result stands first. Its sharer 1007 comes from the relation with the id survey, not
  // from the recommendUserId 1002.
  expect(surveyResults()[0]).toMatchObject({ userId: "1001", sharerId: "1007" });
});

test("a newcomer's last answers come back, and an option that wants a text gets one", async () => {
  const token = await tokenOf(1);
  const answers = (other: string): SurveyAnswerItem[] => [
    { itemId: "1", optionItem: [{ questionItemId: "1-2" }] },
    { itemId: "2", optionItem: [{ questionItemId: "2-5", answeredValue: other }] },
    { itemId: "3", answeredValue: "3", optionItem: [] },
    { itemId: "4", answeredValue: "三餐", optionItem: [] },
  ];
  // A chosen option counts as an answer even with an empty text, so the check for missing answers
  // passes and the later check on texts refuses.
  const refused = await submit(token, "survey-newbie", answers(""));
  expect(refused).toMatchObject({ code: 501, data: { noFilled: ["其他食物"] } });
  await submit(token, "survey-newbie", answers("芒果"));
  const { data } = await ask($baseUrl.getNewbieQuestionnaire, { code: "BodyInfoX" }, token);
  // Questions and options keep their order, so the fifth option of the second question is 2-5, the
  // one sent before.
  expect(data).toMatchObject({
    items: [{}, { items: [{}, {}, {}, {}, { isSelect: true, otherValue: "芒果" }] }, {}, {}],
  });
});

test("a consultant reads the answers to his own shares, and nobody else does", async () => {
  // The first two are the consultants 1007 and 1010.
  const [owner, other, member] = await Promise.all([tokenOf(7), tokenOf(10), tokenOf(4)]);
  const read = (token: string) => ask($baseUrl.getSurveyResultSpecById, { id: "answer-1" }, token);
  // answer-1 is made with seed 0, so it has 56 kg and 159 cm, a BMI of about 22.15.
  expect(await read(owner)).toMatchObject({
    code: 200,
    data: { bodyInfo: { bmiBodyState: "正常" } },
  });
  // This reader is a consultant too, but answer-1 was shared by 1007.
  expect((await read(other)).code).toBe(501);
  expect((await read(member)).code).toBe(501);
  const list = await ask($baseUrl.getSurveyListByCode, { code: "PreSale" }, other);
  // One of the three seeded answers to survey-2 was shared by 1010; the other two surveys have
  // none of his.
  expect(list.data).toMatchObject([{ finishCount: 0 }, { finishCount: 1 }, { finishCount: 0 }]);
});

test("a rating ends its notice, and a second one takes its place", async () => {
  const token = await tokenOf(4);
  // Just question 1 is answered, so the score rests on that option alone: 1-3 is worth 60 and 1-1
  // is worth 100.
  const rate = (option: string) =>
    ask(
      $baseUrl.addSatisfactionSurvey,
      {
        ...{ code: "Satisfaction", surveyId: "satisfaction" },
        items: [{ itemId: "1", optionItem: [{ questionItemId: option, answeredValue: "" }] }],
      },
      token,
    );
  const listed = async (index: AnsweredKind) => {
    const query = { index, pageIndex: 1, pageSize: 5, surveyName: "" };
    return (await ask($baseUrl.questionnaire, query, token)).data as Page<AnsweredSurvey>;
  };
  await rate("1-3");
  await rate("1-1");
  // One entry with 100 shows that the second rating replaced the first; had it been added, there
  // would be two.
  expect(await listed(2)).toMatchObject({ totalCount: 1, list: [{ score: 100 }] });
  // These are the twelve follow-ups seeded for 1004.
  expect(await listed(0)).toMatchObject({ totalCount: 12 });
  expect(await listed(1)).toMatchObject({ totalCount: 29, list: [{ score: 100 }, {}, {}, {}, {}] });
  const notices = await ask($baseUrl.getUserPopup, {}, token);
  // The whole reply is searched as text for the survey's code, the name under which the notice was
  // ended.
  expect(JSON.stringify(notices.data)).not.toContain("Satisfaction");
});
