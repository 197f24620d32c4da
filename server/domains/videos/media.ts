import type { CouponCard, Media, ProductCard } from "@/types/video";
import type { Product } from "@/types/product";
import { isLikedBy, likeCount } from "../likes";
import type { Member } from "../members";
import { findWare } from "../shop/catalogue";
import { commentsOn } from "../community/comments";
import { type Coupon, coupons, holdsCoupon } from "../shop/coupons";
import { listed } from "../shop/products";
import { collects, statistics, type Video } from "./seeds";

function couponCard(coupon: Coupon, member?: Member): CouponCard {
  return {
    type: "coupon",
    objectId: coupon.id,
    money: coupon.money,
    useStatus: member && holdsCoupon(member, coupon.id) ? 1 : 0,
    relatedObjectId: coupon.productId,
  };
}

const productCard = ({ id, name, imagePath }: Product): ProductCard => ({
  type: "product",
  name,
  poster: imagePath,
  link: `/pages/home/product-details/product-details?id=${id}`,
});

function offerOf({ couponId, productId }: Video, member?: Member): Media["advertisement"] {
  const coupon = coupons().find(({ id }) => id === couponId);
  if (coupon) return couponCard(coupon, member);
  const ware = findWare(productId);
  return ware ? productCard(listed(ware)) : null;
}

/** A video as this viewer sees it. */
export function mediaOf(video: Video, member?: Member): Media {
  const { id, name, content, poster, vid, hasPosterTpl } = video;
  const counted = statistics().filter((entry) => entry.id === id);
  const collectors = collects().filter(({ videoId }) => videoId === id);
  return {
    ...{ id, name, content, poster, vid, hasPosterTpl },
    likeCount: video.likes + likeCount("Media", id),
    isLike: isLikedBy(member, "Media", id),
    replyCount: commentsOn("Media", id).length,
    collectCount: video.collects + collectors.length,
    isCollect: collectors.some(({ userId }) => userId === member?.id),
    forwardCount: video.shares + counted.filter(({ type }) => type === 2).length,
    finishWatchCount: counted.filter(({ type, userId }) => type === 1 && userId === member?.id)
      .length,
    advertisement: offerOf(video, member),
  };
}
