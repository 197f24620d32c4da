/*
 * Records who did what about whose post, one entry for each member to be told, and sends a notice
 * to that member's sessions. The app asks for a reminder by naming a post and the kinds of deed;
 * the addressees are worked out from these. Reading filters the shared list by member, leaves out
 * deleted posts and groups the rest by post. The newest entry stands last, and both the grouping
 * and the order of actors depend on that. An actor can cancel a reminder, and its receiver can
 * clear it.
 */
import { randomUUID } from "node:crypto";
import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { SnsRemind, SnsRemindRequest, TraceField } from "@/types/snsRemind";
import { on } from "../../api";
import { timeText } from "../../history";
import { pageOf } from "../../lists";
import { shared } from "../../records";
import { refuse } from "../../refusal";
import { sessionsOf } from "../../sessions";
import { findMember, type Member, members } from "../members";
import { badgeOf, identitiesOf, isPersonOf, personOf } from "./people";
import { findPost, isVisible, type Post, posts } from "./posts";
import { seedPosts } from "./postSeeds";

/** Tells a member what somebody has done about a post. */
interface Reminder {
  readonly postId: string;
  readonly kind: TraceField;
  /**
   * The name under which it was done, which for staff may be the company's.
   */
  readonly actorId: string;
  /**
   * The one who is told. It is compared by identity, so it must be the stored member and not a
   * copy.
   */
  readonly member: Member;
  /** It isn't about the post itself, but about a comment of hers. */
  readonly isAboutComment: boolean;
  readonly at: Dayjs;
}

/** The newest last. */
const reminders = shared(seed);

function seed(): Reminder[] {
  const known = members();
  // Posts come newest first, so the list is reversed at the end to put the newest reminder last.
  return seedPosts()
    .slice(0, 120)
    .flatMap((post, place): Reminder[] => {
      const member = known.find(({ id }) => id === post.authorId);
      // Posts of dietitians, graduates and the company have no member as author, so nobody is
      // reminded of them.
      if (!member) return [];
      const common = { postId: post.id, member, isAboutComment: false, at: post.at.add(1, "hour") };
      // Place 0 gets a like from `case-member-1` and a reply from `case-member-2`; place 1 gets
      // just a like.
      const kinds: TraceField[] = place % 2 ? ["TO_VIEW_LIKE"] : ["TO_VIEW_LIKE", "TO_VIEW_REPLY"];
      return kinds.map((kind, number) => ({
        ...common,
        kind,
        actorId: `case-member-${1 + ((place + number) % 12)}`,
      }));
    })
    .reverse();
}

const postOf = ({ postId }: Reminder) => posts().find(({ id }) => id === postId);

/** Those about posts that are gone don't count. */
const remindersOf = (member: Member) =>
  reminders().filter((one) => one.member === member && postOf(one));

function remove(is: (reminder: Reminder) => boolean) {
  const kept = reminders().filter((one) => !is(one));
  // The content is replaced inside the same array, because `reminders()` must go on giving the
  // shared list.
  reminders().splice(0, Infinity, ...kept);
}

/** The member, or another of her names. */
function actorFrom(member: Member, given: SnsRemindRequest["fromUserObject"]): string {
  // A name from the request counts only if it is one of the member's own; otherwise the reminder
  // carries her id.
  const isOwn = identitiesOf(member).some(
    ({ userObjectId }) => userObjectId === given?.userObjectId,
  );
  return (isOwn && given?.userObjectId) || member.id;
}

/** The one who is named, else the post's author; a new post is for all others. */
function addressees(post: Post, kind: TraceField, addresseeId?: string | null): Member[] {
  // The sender is still among them; the caller leaves her out.
  if (kind === "TO_VIEW_RECORD") return members();
  // `isPersonOf` also finds staff by the company's id. An addressee who is no member gives an
  // empty list, not a refusal.
  const member = findMember((one) => isPersonOf(one, addresseeId || post.authorId));
  return member ? [member] : [];
}

function remind(reminder: Reminder) {
  // Stored before the notice goes out, so an app that asks at once already finds it. The notice
  // itself names neither post nor deed.
  reminders().push(reminder);
  for (const { notice } of sessionsOf(reminder.member)) {
    notice.send({
      id: randomUUID(),
      type: 25,
      typeName: "社交提醒",
      typeEnglish: "snsRemind",
      userId: reminder.member.id,
    });
  }
}

/**
 * Its keys are also the list of kinds that a request may name.
 */
const deeds: Record<TraceField, (isAboutComment: boolean) => string> = {
  TO_VIEW_LIKE: (isAboutComment) => `赞了你的${isAboutComment ? "评论" : "成长日记"}`,
  TO_VIEW_REPLY: (isAboutComment) => (isAboutComment ? "回复了你的评论" : "评论了你的成长日记"),
  TO_VIEW_RECORD: () => "发布了新的成长日记",
  TO_VIEW_SHARE: () => "分享了你的成长日记",
};

/**
 * Each actor once, the latest first: a, b, c, a turns into a, c, b, since a `Set` keeps the first
 * place of a value.
 */
const actorsOf = (of: Reminder[]) => [...new Set(of.map(({ actorId }) => actorId).toReversed())];

/** All that concerns one post in one line. */
function row(post: Post, about: Reminder[]): SnsRemind[] {
  // The newest reminder decides the person, the time and the deed of the line. If three people
  // took part and the last one liked the post, the summary is "等3人赞了你的成长日记".
  const last = about.at(-1);
  if (!last) return [];
  const count = actorsOf(about).length;
  return [
    {
      id: post.id,
      userObject: personOf(last.actorId),
      userIdentity: badgeOf(last.actorId),
      updateTime: timeText(last.at),
      summary: (count > 1 ? `等${count}人` : "") + deeds[last.kind](last.isAboutComment),
      title: post.title,
      content: post.content,
    },
  ];
}

export const handlers = [
  on($baseUrl.discoverPlate_dynamic_addSnsRemind).forMember(({ member, data }) => {
    const post = findPost(data.objectId, member);
    const actorId = actorFrom(member, data.fromUserObject);
    for (const kind of data.traceFieldEnumList) {
      if (!(kind in deeds)) throw refuse("提醒类型不存在");
      // Only the author can announce a post. For others this kind is skipped without an error and
      // the remaining kinds still go out.
      if (kind === "TO_VIEW_RECORD" && !isPersonOf(member, post.authorId)) continue;
      const addresseeId = data.toUserObject?.userObjectId;
      for (const one of addressees(post, kind, addresseeId)) {
        // Nobody hears of her own deed or of a post that she can't see, which keeps private posts
        // out of announcements.
        if (one === member || !isVisible(post, one)) continue;
        // Naming an addressee is what marks a reminder as being about a comment; without one it
        // concerns the post.
        const isAboutComment = Boolean(addresseeId);
        remind({ postId: post.id, kind, actorId, member: one, isAboutComment, at: dayjs() });
      }
    }
  }),

  on($baseUrl.discoverPlate_dynamic_cancelSnsRemind).forMember(({ member, data }) => {
    const post = findPost(data.objectId, member);
    const addresseeId = data.toUserObject?.userObjectId;
    // Mirrors the choice made when adding. The last condition keeps apart a like of the post and a
    // like of a comment by the same author.
    remove(
      (one) =>
        one.postId === post.id &&
        data.traceFieldEnumList.includes(one.kind) &&
        isPersonOf(member, one.actorId) &&
        isPersonOf(one.member, addresseeId || post.authorId) &&
        one.isAboutComment === Boolean(addresseeId),
    );
  }),

  on($baseUrl.discoverPlate_dynamic_clearSnsRemind).forMember(({ member, data }) => {
    // The post isn't looked up, so reminders of a deleted post can be cleared as well.
    remove(
      (one) =>
        one.member === member &&
        one.postId === data.objectId &&
        data.traceFieldEnumList.includes(one.kind),
    );
  }),

  on($baseUrl.getSnsRemindSummary).forMember(({ member }) => {
    const own = remindersOf(member);
    const actors = actorsOf(own);
    const count = actors.length > 1 ? `等${actors.length}人` : "";
    // `totalCount` counts reminders, while the number in the summary counts people: two likes by
    // one person give 2 and no "等".
    return {
      userObjectList: actors.slice(0, 3).map(personOf),
      summary: actors[0] ? `${personOf(actors[0]).userObjectNickName}${count}和你有新的互动` : null,
      totalCount: own.length,
    };
  }),

  on($baseUrl.getSnsRemindByPage).forMember(({ member, data }) => {
    const own = remindersOf(member);
    // `posts()` holds one object for each post, so the `Set` leaves one row for each. The
    // undefined of a missing post yields no row.
    const rows = [...new Set(own.map(postOf))].flatMap((post) =>
      post
        ? row(
            post,
            own.filter(({ postId }) => postId === post.id),
          )
        : [],
    );
    // Compares the times as text, which gives the newest first as long as `timeText` writes the
    // larger units first and at a fixed width.
    rows.sort((one, other) => other.updateTime.localeCompare(one.updateTime));
    return pageOf(rows, data.pageIndex, data.pageSize);
  }),
];
