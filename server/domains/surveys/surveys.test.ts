// @vitest-environment node
import { beforeEach, expect, test } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import { resetRecords } from "../../records";
import { ask, tokenOf } from "../../testClient";
import { surveyResults, surveys } from "./seeds";

beforeEach(resetRecords);

test("answers count when they are complete, and for whom the relation names", async () => {
  const token = await tokenOf(1);
  const items = surveys()[0]?.items.map(({ id }) => ({
    ...{ itemId: id, answeredValue: "1", optionItem: [] },
  }));
  const submit = (answers = items ?? []) =>
    ask(
      $baseUrl.addSurveyResult,
      {
        ...{ surveyId: "survey-1", objectId: "", code: "", items: answers },
        ...{ recommendId: "survey", recommendUserId: "1002" },
      },
      token,
    );
  expect((await submit(items?.slice(1))).code).toBe(501);
  expect((await submit()).code).toBe(200);
  expect(surveyResults()).toMatchObject([{ userId: "1001", sharerId: "1007" }]);
});
