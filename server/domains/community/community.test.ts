// @vitest-environment node
import { afterAll, beforeEach, expect, test } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import type { Dynamic, DynamicForm } from "@/types/dynamic";
import type { SnsRemindRequest } from "@/types/snsRemind";
import { ask, server, standIn, tokenOf } from "../../testClient";

let author: string;
let reader: string;

// Both tokens are fetched after the reset, so each test begins with the seeded data and fresh
// tokens. The tests rely on this when they take the first post of the feed for their own.
beforeEach(async () => {
  await standIn("reset", {});
  author = await tokenOf(4);
  reader = await tokenOf(6);
});
afterAll(() => server.close());

/**
 * Passes as it is, since it has text; `fields` comes last and so replaces any of the defaults.
 */
const form = (fields: Partial<DynamicForm> = {}): DynamicForm => ({
  title: "第一天",
  content: "开始了",
  mediaList: [],
  columnList: [],
  editType: 0,
  isApplyEssence: false,
  isApplyEssenceIndex: 0,
  publicStatus: 0,
  publicStatusIndex: 0,
  userIdentityType: null,
  userIdentityIndex: 0,
  ...fields,
});

/**
 * Publishes as `author` in every case and resolves to the new post's id, which is all that saving
 * returns.
 */
const publish = async (fields?: Partial<DynamicForm>) =>
  String((await ask($baseUrl.discoverPlate_dynamic_save, form(fields), author)).data);

/**
 * `Object()` loosens the type of the answer so that `list` can be read. A new post goes to the
 * front, so the first row is enough.
 */
async function firstOfFeed(token: string, columnCode = "normal"): Promise<Dynamic> {
  const query = { columnCode, sort: "default", isMyFollow: false, pageIndex: 1, pageSize: 5 };
  return Object((await ask($baseUrl.findDynamic, query as object, token)).data).list[0];
}
/**
 * The code tells whether the post could be opened: 200 if so, 501 if it was refused.
 */
const details = async (id: string, token: string) =>
  (await ask($baseUrl.dynamic_details, { id }, token)).code;
const remind = (request: Partial<SnsRemindRequest> & { objectId: string }, token: string) =>
  ask(
    $baseUrl.discoverPlate_dynamic_addSnsRemind,
    { traceFieldEnumList: ["TO_VIEW_LIKE"], ...request },
    token,
  );
/**
 * The total includes the seeded reminders, so the tests compare it with an earlier reading instead
 * of a fixed number.
 */
const remindersOf = async (token: string) =>
  Object((await ask($baseUrl.getSnsRemindSummary, {}, token)).data).totalCount as number;

test("a new post stands first for all; a private one is its author's alone, with its comments", async () => {
  const open = await publish();
  expect(await firstOfFeed(reader)).toMatchObject({ id: open, ownerName: "苏晚晴" });

  // The private post is newer than the open one, yet the reader's feed still starts with the open
  // one, while the author's "mine" starts with the private one.
  const own = await publish({ publicStatus: 1 });
  expect((await firstOfFeed(reader)).id).toBe(open);
  expect((await firstOfFeed(author, "mine")).id).toBe(own);
  expect([await details(own, author), await details(own, reader)]).toEqual([200, 501]);
  // Knowing the id isn't enough: commenting on a post that the reader can't see is refused, and so
  // is liking it.
  const comment = { content: "看到了", objectId: own, objectType: "Dynamic" };
  expect((await ask($baseUrl.addOneCommentReply, comment, reader)).code).toBe(501);
  const like = { objectId: own, objectType: "Dynamic" } as never;
  expect((await ask($baseUrl.thumbUp, like, reader)).code).toBe(501);
});

test("only the author deletes a post, and what belongs to it goes too", async () => {
  const id = await publish();
  await remind({ objectId: id }, reader);
  // Read after the reader's reminder has arrived, so that it is part of the number. Once the post
  // is gone, that reminder no longer counts and the total is one less.
  const before = await remindersOf(author);
  // The refused attempt comes first, and the author's success after it shows that it left the post
  // in place.
  expect((await ask($baseUrl.discoverPlate_dynamic_delete, { id }, reader)).code).toBe(501);
  expect((await ask($baseUrl.discoverPlate_dynamic_delete, { id }, author)).code).toBe(200);
  expect(await details(id, reader)).toBe(501);
  expect(await remindersOf(author)).toBe(before - 1);
});

test("reminders reach the author, the one who is named, or all others, never oneself", async () => {
  const id = await publish();
  const before = [await remindersOf(author), await remindersOf(reader)] as const;
  // The new post is announced to the other members, which gives the reader the first of two.
  await remind({ objectId: id, traceFieldEnumList: ["TO_VIEW_RECORD"] }, author);
  await remind({ objectId: id }, reader);
  // The post's author is the addressee here and also the sender, so nobody is told.
  await remind({ objectId: id }, author);
  // Naming the reader sends it to him instead of the post's author, which makes his second.
  await remind({ objectId: id, toUserObject: { userObjectId: "1006" } }, author);
  expect([await remindersOf(author), await remindersOf(reader)]).toEqual([
    before[0] + 1,
    before[1] + 2,
  ]);

  // The announcement of a private post reaches none of the others, so the reader's number stays as
  // it was.
  const own = await publish({ publicStatus: 1 });
  await remind({ objectId: own, traceFieldEnumList: ["TO_VIEW_RECORD"] }, author);
  expect(await remindersOf(reader)).toBe(before[1] + 2);
});

// Each row spoils one field of an answer that is otherwise valid.
test.each([
  ["without text", { content: " " }],
  ["without an object", { objectId: "" }],
  ["to a comment on something else", { objectId: "post-1" }],
])("an answer %s is refused", async (_, fields) => {
  const thread = { objectId: "post-0", objectType: "Dynamic" };
  const page = { ...thread, pageIndex: 1, pageSize: 1 };
  // Any comment will do, so the first is taken; the thread of `post-0` must therefore have at
  // least one.
  const [comment] = Object((await ask($baseUrl.findAllOne, page)).data).list;
  const to = { stairReplyId: comment.id, toReplyId: comment.id, toUserObjectId: "" };
  const names = { toUserObjectNickName: "", toUserObjectImagePath: "" };
  const answer = { ...thread, ...to, ...names, content: "对" };
  expect((await ask($baseUrl.replyOneComment, { ...answer, ...fields }, reader)).code).toBe(501);
  // The same answer without the spoilt field goes through, which shows that this field alone
  // caused the refusal.
  expect((await ask($baseUrl.replyOneComment, answer, reader)).code).toBe(200);
});
