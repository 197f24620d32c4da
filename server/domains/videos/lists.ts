import { $baseUrl } from "@/api/baseUrl";
import { on } from "../../api";
import { matching, pageOf } from "../../lists";
import { keepPicture, pictureData } from "../../pictures";
import { poster } from "../../pictures/poster";
import { refuse } from "../../refusal";
import { noteSearch } from "../searchRecords";
import { mediaOf } from "./media";
import { collects, statistics, type Video, videos } from "./seeds";

function videoWith(id: string | undefined): Video {
  const video = videos().find((one) => one.id === id);
  if (!video) throw refuse("视频不存在");
  return video;
}

const collectedBy = (userId: string | undefined) =>
  collects().flatMap((collect) => (collect.userId === userId ? [videoWith(collect.videoId)] : []));

export const handlers = [
  on($baseUrl.getVideoFallList).forAnyone(({ member, data }) => {
    const all = data.type === 1 ? collectedBy(member?.id) : videos();
    const first = data.objectId ? [videoWith(data.objectId)] : [];
    const others = all.filter((video) => !first.includes(video));
    if (Number(data.pageIndex) === 1) noteSearch(member, "media", data.keyword ?? "");
    const found = matching([...first, ...others], data.keyword, ({ name }) => [name]);
    const { list, ...marks } = pageOf(found, data.pageIndex, data.pageSize);
    return { ...marks, list: list.map((video) => mediaOf(video, member)) };
  }),

  on($baseUrl.getCollectVideo).forMember(({ member }) =>
    collects().flatMap(({ userId, videoId, imagePath }) => {
      if (userId !== member.id) return [];
      const { id, isLike, likeCount } = mediaOf(videoWith(videoId), member);
      return [{ id, imagePath, isLike, likeCount }];
    }),
  ),

  on($baseUrl.insertCollect).forMember(({ member, data }) => {
    const video = videoWith(data.objectId);
    const place = collects().findIndex(
      ({ userId, videoId }) => userId === member.id && videoId === video.id,
    );
    if (place >= 0) collects().splice(place, 1);
    else collects().unshift({ userId: member.id, videoId: video.id, imagePath: data.imagePath });
  }),

  on($baseUrl.addVideoFallStatistic).forMember(({ member, data }) => {
    const type = ([0, 1, 2] as const).find((known) => String(known) === data.type);
    if (type === undefined) throw refuse("统计类型不正确");
    statistics().push({ id: videoWith(data.id).id, type, userId: member.id });
  }),

  on($baseUrl.getVideoFallSharePoster).forMember(async ({ data }) => {
    const video = videoWith(data.id);
    if (!video.hasPosterTpl) throw refuse("该视频没有海报模板");
    const content = {
      title: video.name,
      desc: "打开Tarvina减脂，和我一起看",
      images: [await pictureData(video.poster)],
    };
    return { posterList: [{ qrCodeImagePath: keepPicture(poster(0, content)) }] };
  }),
];
