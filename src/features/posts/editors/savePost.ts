import { $baseUrl, $http } from "@/api";
import { isSince } from "@/api/serverClock";
import { sendOnce } from "@/common/sendOnce";
import type { Dynamic, DynamicForm } from "@/types/dynamic";
import { wordingOf } from "./postForm";

/** Files by their names alone: the server can give them another address. */
const contentOf = ({ title, content, mediaList }: Dynamic | DynamicForm) =>
  JSON.stringify([
    title || "",
    content || "",
    mediaList?.map(({ materialUrl }) => materialUrl.split("/").at(-1)) ?? [],
  ]);

/** Publishes a post whose files are on the server, and gives its id. */
export const savePost = sendOnce<"post", string>({
  name: "post",
  send: ({ sent }) => $http($baseUrl.discoverPlate_dynamic_save, sent),
  async find({ sent }, since) {
    const identities = await $http($baseUrl.userCenter_user_getUserIdentityListByUserId, {
      identityCategory: "MainIdentity",
    });
    if (identities.code !== 200) return identities;
    const author = identities.data?.find(({ type }) => type === sent.userIdentityType);
    const reply = await $http($baseUrl.findDynamic, {
      ownerId: author?.userObjectId ?? "",
      isPersonalHomepage: true,
      pageIndex: 1,
      pageSize: 10,
    });
    if (reply.code !== 200) return reply;
    const arrived = reply.data?.list?.find(
      (post) => isSince(post.createTime, since) && contentOf(post) === contentOf(sent),
    );
    return { ...reply, data: arrived?.id };
  },
  wishOf: ({ written }) => {
    const { publicStatus, isApplyEssence, userIdentityType } = written;
    return [wordingOf(written), publicStatus, isApplyEssence, userIdentityType];
  },
  tell: () => "上一篇其实已发布，这一篇还没有，请再点一次",
});
