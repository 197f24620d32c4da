/*
 * Takes a member's rating of an order, keeps it on the order and puts it as a comment into the
 * thread of the product. For a service it also goes to the thread of her dietitian, with her
 * weights. Every check, and the preparing of the media, comes before the first change, so a
 * refused rating leaves the order as it was.
 */
import { randomUUID } from "node:crypto";
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { MaterialItem } from "@/types/dynamic";
import { on } from "../../api";
import { refuse } from "../../refusal";
import { uploadedPath } from "../../uploads";
import { threadOf } from "../community/comments";
import { dietitianOf } from "../dietitians";
import { endNotice } from "../notices";
import { weightChange, weightGoals } from "../weight";
import { findWare } from "./catalogue";
import { orderOf } from "./orders";

export const handlers = [
  on($baseUrl.addOrderEvaluation).forMember(({ member, data }) => {
    const order = orderOf(member, data.id);
    // Status 4 is the only one that can be rated, and the rating moves it to 5, so a second try
    // ends here; the stored rating only picks the message.
    if (order.status !== 4) throw refuse(order.rating ? "该订单已经评价过了" : "该订单还不能评价");
    // The comparison is strict, so 4.5 and the text "5" are refused as well as 0 and 6.
    if (![1, 2, 3, 4, 5].includes(data.score)) throw refuse("请评分");
    if (!data.content.trim()) throw refuse("请输入评价");
    const mediaList = data.mediaList
      .slice(0, 9)
      .map(({ materialType, materialUrl }): MaterialItem => ({
        id: randomUUID(),
        materialType: materialType === 0 ? 0 : 1,
        materialUrl: uploadedPath(materialUrl, "up/reply/"),
      }));
    order.rating = { text: data.content, media: mediaList };
    order.status = 5;
    endNotice(member, "ServiceReplyPopup", order.id);

    // Newest first. Both comments get an id of their own but share the text and the media.
    const comment = (objectType: string, objectId: string, more = {}) =>
      threadOf(objectType, objectId).unshift({
        id: randomUUID(),
        ...{ objectType, objectId },
        authorId: member.id,
        content: data.content,
        at: dayjs(),
        likes: 0,
        rating: { score: data.score, mediaList, ...more },
      });
    // If the ware is no longer found, the rating counts as one of goods.
    const isService = findWare(order.goods.productId)?.type === "NewVIP";
    comment(isService ? "Service" : "Goods", order.goods.productId);

    const coach = order.bigType === "service" && dietitianOf(member);
    if (!coach) return;
    // Only lost weight is shown: a change of -3 becomes 3, a gain becomes 0.
    comment("Dietitian", coach.id, {
      originalWeight: weightGoals(member).original,
      targetWeight: weightGoals(member).target,
      totalDiffWeight: Math.max(0, -weightChange(member)),
    });
  }),
];
