import { expect, test } from "vitest";
import type { Feedback } from "@/types/feedback";
import { threadOffers } from "./thread";

test.each<[Feedback["feedBackStatus"], string, number, boolean]>([
  [1, "aua", 2, false],
  [1, "aau", 1, false],
  [1, "uu", -1, false],
  [1, "", -1, false],
  [0, "a", -1, true],
  [9, "a", -1, false],
])(
  "status %d after %j: verdict at %d, more words: %s",
  (feedBackStatus, talk, verdictAt, canAdd) => {
    const logItems = [...talk].map((by, id) => ({
      id: String(id),
      isAdmin: by === "a",
      desc: "",
      createTime: "",
    }));
    const ticket = { id: "", descType: "", desc: "", createTime: "", feedBackStatusStr: "" };
    expect(threadOffers({ ...ticket, feedBackStatus, logItems })).toEqual({ verdictAt, canAdd });
  },
);
