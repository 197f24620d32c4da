import { $baseUrl, $http } from "@/api";
import { createPagedList } from "@/common/pagedList";
import { usePosts } from "@/features/posts/posts";
import { createCaseLikes, followCases } from "@/features/successCases/liking";
import type { DietitianCase } from "@/types/successCase";

/** Posts, students' reviews and success cases of a dietitian. */
export function useProfileLists(dietitianId: () => string) {
  const posts = usePosts({
    ask: (pageIndex) =>
      $http($baseUrl.dynamic_pageList, {
        columnCode: "dietitianPublic",
        ownerId: dietitianId(),
        pageIndex,
        pageSize: 10,
      }),
    refusal: "获取动态列表发生错误：",
  });
  const reviews = createPagedList({
    ask: (pageIndex) =>
      $http($baseUrl.find_reply_findAllOne, {
        objectId: dietitianId(),
        objectType: "Dietitian",
        pageIndex,
        pageSize: 4,
      }),
    last: "totalCount",
    id: ({ id }) => id,
    refusal: "获取学员列表发生错误：",
  });
  const cases = createPagedList({
    ask: (pageIndex) =>
      $http($baseUrl.getSuccessCaseByDietitian, {
        dietitianId: dietitianId(),
        pageIndex,
        pageSize: 3,
      }),
    last: "hasNextPage",
    id: ({ id }) => id,
    refusal: "获取案例列表发生错误：",
  });
  followCases(cases.rows);

  return { posts, reviews, cases };
}

export const likeCase = createCaseLikes({
  counts: ["favour", "likeCount"],
  send: ({ id, ownerId, ownerName, ownerImagePath }: DietitianCase) =>
    $http($baseUrl.thumbUp, {
      objectId: id,
      objectName: "Media",
      objectType: "Case",
      toUserObjectId: ownerId,
      toUserObjectImagePath: ownerImagePath,
      toUserObjectNickName: ownerName,
      toUserType: 1,
    }),
  refusal: "点赞发生错误:",
});
