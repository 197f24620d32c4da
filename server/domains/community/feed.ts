/*
 * Answers the app's requests for the feed: listing, opening, publishing and deleting posts, and
 * the choices of columns, identities and topics around them. A list starts from the shared posts,
 * keeps those that the reader may see and that the column or owner admits, sorts them if asked,
 * cuts out a page and converts just that page. A form is rebuilt field by field in `postFrom`
 * before its post enters the list. New posts go to the front, and the unsorted feed depends on
 * that order.
 */
import { randomUUID } from "node:crypto";
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { DiscoverColumn, DynamicForm, MaterialItem, OwnerQuery } from "@/types/dynamic";
import { on } from "../../api";
import { matching, pageOf } from "../../lists";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { identitiesOf, isPersonOf, personOf } from "./people";
import { findPost, isVisible, popularity, type Post, posts, removePost, shownPost } from "./posts";

/**
 * `holds` decides whether a post belongs to the column for this reader. It stays on the server:
 * the column list sends name and code.
 */
type Column = DiscoverColumn & { holds: (post: Post, reader: Member | undefined) => boolean };

/**
 * A post that isn't marked as essence needs a popularity of 60 here, for instance 30 likes and 10
 * comments.
 */
const columns: Column[] = [
  { name: "推荐", code: "recommend", holds: (post) => post.isEssence || popularity(post) >= 60 },
  { name: "最新", code: "normal", holds: () => true },
  { name: "精华", code: "essence", holds: (post) => post.isEssence },
  {
    name: "营养教练",
    code: "dietitian",
    holds: ({ authorId }) => personOf(authorId).userObjectType === "Dietitian",
  },
  { name: "我的", code: "mine", holds: ({ authorId }, reader) => isPersonOf(reader, authorId) },
];

type Test = Column["holds"];

/**
 * An unknown code leaves nothing out and so acts like "normal".
 */
const byColumn = (columnCode: string): Test =>
  columns.find(({ code }) => code === columnCode)?.holds ?? (() => true);

function byOwner({ ownerId, isPersonalHomepage }: OwnerQuery, reader: Member | undefined): Test {
  // A given owner wins over the reader's own homepage. If neither applies, the value equals no
  // author's id and the list is empty.
  const owner = ownerId || (isPersonalHomepage && reader?.id);
  return ({ authorId }) => authorId === owner;
}

const topics = `
  减脂打卡 3268,今天吃什么 2871,早餐的一百种可能 1954,走路也能瘦 1620,平台期 1433,带饭日记 1208,
  早睡早起 966,晒晒我的变化 874,产后恢复 652,跑步 518,低卡食谱 497,喝够八杯水 385
`
  .split(",")
  .map((entry) => entry.trim().split(" "))
  .map(([topicName = "", participants]) => ({ topicName, participants: Number(participants) }));

/** Files of this server by their path: every phone gets an address that it can reach. */
const withoutOrigin = (url: string) => url.replace(/^https?:\/\/[^/]+(?=\/(uploads|up)\/)/, "");

/**
 * The form's types aren't checked at run time, so anything that isn't a string becomes an empty
 * text.
 */
const text = (typed: unknown) => (typeof typed === "string" ? typed : "");

function mediaFrom(given: unknown): MaterialItem[] {
  if (!Array.isArray(given)) return [];
  return given.map(({ materialType, materialUrl }: Partial<MaterialItem>) => {
    const url = text(materialUrl);
    // For type 2 `materialUrl` holds written text, not an address, so it skips the check of the
    // path.
    if (materialType === 2) return { materialType, materialUrl: url };
    const file = withoutOrigin(url);
    // What is kept must lie on this server. An address ending in /uploads/a.png is cut down to
    // that path and passes, whereas one outside the two folders keeps its "http" and is refused.
    if ((materialType !== 0 && materialType !== 1) || !file.startsWith("/up")) {
      throw refuse("图片或视频没有上传成功");
    }
    return { materialType, materialUrl: file };
  });
}

function postFrom(member: Member, form: DynamicForm): Post {
  const { userIdentityType, editType } = form;
  const [own, ...others] = identitiesOf(member);
  // Just the identities that the member really has are searched. A missing type, or one that isn't
  // hers, falls back to her own name.
  const identity = others.find(({ type }) => type === userIdentityType) ?? own;
  const mediaList = mediaFrom(form.mediaList);
  const content = text(form.content);
  // Pictures alone are enough, and so is a text block in the list, but entries with an empty
  // `materialUrl` don't count.
  if (!content && !mediaList.some(({ materialUrl }) => materialUrl)) throw refuse("内容不能为空");
  return {
    id: randomUUID(),
    authorId: identity?.userObjectId ?? member.id,
    title: text(form.title),
    content,
    cover: withoutOrigin(text(form.imagePath)),
    editType: editType === 1 ? 1 : 0,
    mediaList,
    publicStatus: form.publicStatus === 1 ? 1 : 0,
    isEssence: false,
    at: dayjs(),
    reads: 0,
    likes: 0,
    rewards: [],
  };
}

export const handlers = [
  on($baseUrl.getColumnList).forAnyone(() => columns.map(({ name, code }) => ({ name, code }))),

  on($baseUrl.findDynamic).forAnyone(({ member, data }) => {
    // The presence of the key tells the two kinds of request apart, even if `ownerId` is empty.
    const holds = "ownerId" in data ? byOwner(data, member) : byColumn(data.columnCode);
    // `filter` makes a new array, so sorting by popularity below leaves the stored order alone.
    const rows = posts().filter((post) => isVisible(post, member) && holds(post, member));
    if ("sort" in data && data.sort === "hot")
      rows.sort((one, other) => popularity(other) - popularity(one));
    const page = pageOf(rows, data.pageIndex, data.pageSize);
    return { ...page, list: page.list.map((post) => shownPost(post, member)) };
  }),

  on($baseUrl.dynamic_details).forMember(({ member, data }) => {
    // A hidden or missing post throws here, before a read is counted.
    const post = findPost(data.id, member);
    post.reads += 1;
    return shownPost(post, member);
  }),

  on($baseUrl.discoverPlate_dynamic_save).forMember(({ member, data }) => {
    const post = postFrom(member, data);
    // Added at the front, because the list must stay newest first.
    posts().unshift(post);
    return post.id;
  }),

  on($baseUrl.discoverPlate_dynamic_delete).forMember(({ member, data }) => {
    const post = findPost(data.id, member);
    // `isPersonOf` covers all of a member's identities, so staff can also delete what was
    // published for the company.
    if (!isPersonOf(member, post.authorId)) throw refuse("只能删除自己的成长日记");
    removePost(post);
  }),

  on($baseUrl.userCenter_user_getUserIdentityListByUserId).forMember(({ member }) =>
    identitiesOf(member),
  ),

  on($baseUrl.userCenter_user_getUserIdentity).forMember(
    ({ member }) => identitiesOf(member)[0] ?? null,
  ),

  on($baseUrl.fuzzyTopic).forAnyone(({ data }) =>
    matching(topics, data.content, ({ topicName }) => [topicName]),
  ),
];
