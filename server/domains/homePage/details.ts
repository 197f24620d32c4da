/*
 * Assembles one homepage reply out of several domains: who the person is, her figures, her likes
 * and the start of her album. The figures come from a member's own records, or from a success case
 * when no member has the id. The likes are counted for the reader, so two readers may see
 * different totals for one person.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { PersonalHomepage } from "@/types/personalHomepage";
import { on } from "../../api";
import { refuse } from "../../refusal";
import { coinEntries } from "../coins";
import { personOf } from "../community/people";
import { isVisible, posts, shownPost } from "../community/posts";
import { findMember, type Member } from "../members";
import { successCases } from "../successCases/cases";
import { weightChange } from "../weight";
import { albumOf } from "./album";

const PREVIEW = 5;

type Figures = Pick<PersonalHomepage, "totalDiffWeight" | "totalPoint" | "desc">;

function figuresOf(id: string): Figures {
  const member = findMember((one) => one.id === id);
  if (member) {
    // Only a loss counts: a change of -3.5 shows as 3.5, a gain as 0. Entries with negative points
    // are left out of the total, so spending doesn't lower it.
    return {
      totalDiffWeight: Math.max(0, -weightChange(member)),
      totalPoint: coinEntries(member).reduce((sum, { point }) => sum + Math.max(0, point), 0),
      desc: member.reduceFaCause,
    };
  }
  const story = successCases().find(({ userId }) => userId === id);
  // A story with 12 likes shows 120 points. An id known to neither source gets zeros instead of a
  // refusal.
  return story
    ? { totalDiffWeight: story.diffTotalWeight, totalPoint: 10 * story.likes, desc: story.name }
    : { totalDiffWeight: 0, totalPoint: 0, desc: "" };
}

const likesOf = (id: string, reader: Member) =>
  posts()
    .filter((post) => post.authorId === id && isVisible(post, reader))
    .reduce((sum, post) => sum + shownPost(post, reader).likeCount, 0);

export const handlers = [
  on($baseUrl.userCenter_personalHomepage_details).forMember(({ member, data }) => {
    // Without a userId the reader gets her own page.
    const id = data.userId || member.id;
    const { userObjectNickName, userObjectImagePath } = personOf(id);
    // A missing picture is the sign that nobody has this id.
    if (!userObjectImagePath) throw refuse("没有找到这位用户");
    return {
      isMyself: id === member.id,
      nickName: userObjectNickName,
      imagePath: userObjectImagePath,
      bgImagePath: `/up/home/hills-${id.replace(/\D/g, "")}.png`,
      ...figuresOf(id),
      favourCount: likesOf(id, member),
      albumImageList: albumOf(id, member)
        .slice(0, PREVIEW)
        .map(({ media }) => ({
          media: { ...media, materialType: media.materialType === 0 ? 2 : 1 },
        })),
    };
  }),
];
