import { createPinia, setActivePinia } from "pinia";
import { expect, test } from "vitest";
import type { UnsentMessage } from "@/types/chat";
import { unsentMessages } from "./unsent";

test("no message is taken for one of the same text that was sent before it or meanwhile", () => {
  setActivePinia(createPinia());
  const item = { chatItemMark: "B", title: "好的", loadStatus: "loading" } as UnsentMessage;
  unsentMessages.claim("6");
  unsentMessages.save(item);
  unsentMessages.claim("7");
  unsentMessages.save({ ...item, loadStatus: "fail" });
  expect(unsentMessages.get("B")).toMatchObject({ loadStatus: "fail", otherIds: ["6", "7"] });
});
