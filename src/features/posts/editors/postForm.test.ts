import { expect, test } from "vitest";
import { emptyForm, filesOf, withDraft, withFiles } from "./postForm";

test("uploaded files take the places of the local ones, texts stay", () => {
  const form = {
    ...emptyForm(1),
    imagePath: "cover",
    mediaList: [
      { materialType: 1 as const, materialUrl: "a" },
      { materialType: 2 as const, materialUrl: "文字" },
      { materialType: 1 as const, materialUrl: "" },
      { materialType: 0 as const, materialUrl: "b" },
    ],
  };
  const sent = withFiles(
    form,
    filesOf(form).map((file) => `https://${file}`),
  );
  expect(sent.imagePath).toBe("https://cover");
  expect(sent.mediaList.map(({ materialUrl }) => materialUrl)).toEqual([
    "https://a",
    "文字",
    "",
    "https://b",
  ]);
});

test("a draft fills in what nobody has written yet", () => {
  const draft = { ...emptyForm(0), title: "旧题", content: "旧文", isApplyEssence: true };
  expect(withDraft({ ...emptyForm(0), content: "新文" }, draft)).toMatchObject({
    title: "旧题",
    content: "新文",
    isApplyEssence: true,
  });
});
