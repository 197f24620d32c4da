import { expect, test } from "vitest";
import { passwordProblem } from "./passwordProblem";

const rows = ["旧", "新", "再"].map((name) => ({ label: name, placeholder: "", missing: name }));

test.each([
  [["", "", ""], "旧"],
  [["old", "  ", "new"], "新"],
  [["old", "new", ""], "再"],
  [["old", "new", "new "], "密码不一致"],
  [["old", " new", " new"], undefined],
])("%j: %s", (texts, problem) => {
  expect(passwordProblem(rows, texts)).toBe(problem);
});
