import { $baseUrl, $http, answered, messageOf, type ApiEndpoint } from "@/api";
import type { SnsRemindRequest, TraceField } from "@/types/snsRemind";
import { showToast } from "./toast";

/** Tells somebody that a like, a post, a share or an answer of theirs is waiting. */
export const addSnsRemind = (
  objectId: string,
  traceFieldEnumList: TraceField[],
  fromUserObject: SnsRemindRequest["fromUserObject"],
  toUserObject?: SnsRemindRequest["toUserObject"],
) =>
  remind($baseUrl.discoverPlate_dynamic_addSnsRemind, "增加社交提醒时发生错误:", {
    objectId,
    traceFieldEnumList,
    fromUserObject,
    toUserObject,
  });

/** Takes the user's own reminders of a post away. */
export const clearSnsRemind = (
  objectId: string,
  traceFieldEnumList: TraceField[],
  toUserId: string | null,
) =>
  remind($baseUrl.discoverPlate_dynamic_clearSnsRemind, "清零社交提醒信息时发生错误:", {
    objectId,
    traceFieldEnumList,
    toUserObject: { userObjectId: toUserId },
  });

/** Takes back what `addSnsRemind` told. */
export const cancelSnsRemind = (
  objectId: string,
  traceFieldEnumList: TraceField[],
  fromUserId: string | null,
  toUserId: string | null,
) =>
  remind($baseUrl.discoverPlate_dynamic_cancelSnsRemind, "取消社交提醒时发生错误:", {
    objectId,
    traceFieldEnumList,
    fromUserObject: { userObjectId: fromUserId },
    toUserObject: { userObjectId: toUserId },
  });

async function remind(
  endpoint: ApiEndpoint<SnsRemindRequest>,
  failure: string,
  request: SnsRemindRequest,
) {
  const reply = await answered($http(endpoint, request));
  if (reply.code !== 200) showToast(failure + messageOf(reply.data));
}

interface Liked {
  objectId: string;
  objectName: string;
  objectUserId: string;
  objectType: string;
}

export const thumbUp = ({
  objectId = "",
  objectName = "",
  objectUserId = "",
  objectType = "",
}: Partial<Liked>) => $http($baseUrl.thumbUp, { objectId, objectName, objectUserId, objectType });

/** Comments on an object. */
export const findAllOne = ({ objectId = "", objectType = "", pageIndex = 1, pageSize = 5 }) =>
  $http($baseUrl.findAllOne, { objectId, objectType, pageIndex, pageSize });

/** Answers to a comment. */
export const findAllTwo = ({ stairReplyId = "", pageIndex = 1, pageSize = 2 }) =>
  $http($baseUrl.findAllTwo, { stairReplyId, pageIndex, pageSize });
