/*
 * Runs tellOnce with toasts on fake timers, to check when a success, two loss texts and a plain
 * text reach the screen.
 */
import { expect, test, vi } from "vitest";
import { showToast, shownToast } from "@/platform/overlays";
import { UNREADABLE } from "./replyRules";
import { tellOnce } from "./toldLosses";

test("a lost request is told after the success before it, and at once after another loss", async () => {
  vi.useFakeTimers();
  const tell = (title: string) => tellOnce(title, () => void showToast({ title }));
  tell("打卡成功");
  tell(UNREADABLE);
  expect(shownToast()).toBe("打卡成功");
  await vi.advanceTimersByTimeAsync(1500);
  expect(shownToast()).toBe(UNREADABLE);
  // A loss is on show now, so this other text needn't wait.
  tell(`获取体重发生错误:${UNREADABLE}`);
  expect(shownToast()).toBe(`获取体重发生错误:${UNREADABLE}`);
  tell("请评分");
  expect(shownToast()).toBe("请评分");
});
