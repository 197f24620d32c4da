import { createPinia, setActivePinia } from "pinia";
import { beforeEach, expect, test, vi } from "vitest";
import { appEvents } from "@/common/appEvents";
import { useUserStore } from "@/store";
import type { CommunityChange } from "@/types/communityChange";
import type { Reply } from "@/types/reply";
import { sendComment, type ReplyTarget, type Thread } from "./sending";

const { $http, showToast } = vi.hoisted(() => ({ $http: vi.fn(), showToast: vi.fn() }));
vi.mock("@/api", async (importOriginal) => ({ ...(await importOriginal<object>()), $http }));
vi.mock("@/platform/overlays", () => ({ showToast }));

const person = (id: string) => ({ userObjectId: id, userObjectNickName: `${id}的昵称` });
const comment = { id: "c", ...person("甲") } as Reply;
const reply = { id: "r", ...person("乙") } as Reply;

const told: CommunityChange[] = [];
appEvents.on("communityChanged", (change) => told.push(change));

beforeEach(() => {
  setActivePinia(createPinia());
  useUserStore().$patch({ userInfo: { id: "1" } });
  $http.mockReset().mockResolvedValue({ code: 200, data: "new" });
  told.length = 0;
});

const send = (objectType: string, text: string, target?: ReplyTarget) => {
  const thread: Thread = { objectId: "7", objectType };
  return sendComment({ thread, text, target });
};
/** What the server was sent: the comment, then the reminder if there is one. */
const sent = () => $http.mock.calls.map(([, body]) => body);

test.each<[string, ReplyTarget | undefined, object, object | null]>([
  ["the post", undefined, { content: "a &lt; b" }, null],
  [
    "a comment",
    { comment },
    { stairReplyId: "c", toReplyId: "c", toUserObjectId: "甲" },
    { userObjectId: "甲" },
  ],
  [
    "a reply",
    { comment, reply },
    { stairReplyId: "c", toReplyId: "r", toUserObjectId: "乙" },
    { userObjectId: "乙" },
  ],
])("what answers %s names it, and reminds its author", async (_, target, body, addressee) => {
  await send("Dynamic", "a < b", target);
  expect(sent()).toMatchObject([body, { objectId: "7", toUserObject: addressee }]);
  expect(told).toMatchObject([{ comment: { id: "new", content: "a &lt; b" } }]);
});

test("under a video, emoji become pictures, and nobody is reminded", async () => {
  await send("Media", "[微笑][abc]<b>", { comment });
  expect(sent()).toEqual([
    expect.objectContaining({
      content: expect.stringMatching(/^<img src="[^"]+\/emoji_1\.png" \/>\[abc\]&lt;b&gt;$/),
      translateContent: "[微笑][abc]<b>",
    }),
  ]);
});

test("what the server refuses shows nowhere", async () => {
  $http.mockResolvedValue({ code: 501, data: "太快了" });
  await send("Dynamic", "好");
  expect([told, sent().length]).toEqual([[], 1]);
});
