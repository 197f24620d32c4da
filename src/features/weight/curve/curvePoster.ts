import { $baseUrl, $http, $upload, messageOf, RequestFailure, type ApiResponse } from "@/api";
import { oneAtATime } from "@/common/oneAtATime";
import { $utils } from "@/common/ults";
import { hideLoading, showLoading } from "@/platform/overlays";
import { encodeQuery, isOnTop, navigate, usePage } from "@/platform/pages";

/** Makes a poster of a drawn curve, and opens it unless the user has moved on. */
export function useCurvePoster() {
  const page = usePage();

  return oneAtATime(async (drawPicture: () => Promise<string>) => {
    showLoading({ title: "上传曲线图片中", mask: true });
    try {
      const poster = await posterOf(await drawPicture());
      if (isOnTop(page)) navigate(`/pages/home/share-poster/share-poster?image=${poster}`);
    } catch (failure) {
      if (!isOnTop(page)) return;
      $utils.showToast(failure instanceof Error ? failure.message : String(failure));
    } finally {
      hideLoading();
    }
  });
}

async function posterOf(picture: string): Promise<string> {
  const file = await $upload($baseUrl.sharePosterUpGraph, picture, { formData: {} });
  const poster = await $http($baseUrl.createGraphPoster, { graphUrl: given(file) });
  return encodeQuery(given(poster));
}

function given<Data>(reply: ApiResponse<Data>): Data {
  if (reply.code !== 200) throw new RequestFailure(messageOf(reply.data));
  return reply.data;
}
