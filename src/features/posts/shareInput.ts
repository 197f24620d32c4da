import type { Dynamic } from "@/types/dynamic";

/** What the share button of a post is given. Most short posts have a text and no title. */
export function shareInputOf({
  id,
  title,
  content,
  imagePath,
  shareImagePath,
}: Pick<Dynamic, "id"> & Partial<Dynamic>) {
  return {
    objectIdInput: id,
    typeInput: "DynamicDetails",
    posterTplTypeInput: "ShareGrowthDiary" as const,
    sharePosterListInput: [],
    objTitleInput: title ?? "",
    objDescInput: content ?? "",
    objImg1Input: imagePath ?? "",
    isShareWeAppInput: true,
    isShareH5Input: true,
    displaySceneInput: "list" as const,
    shareH5UrlInput: `/find/dynamic/details?id=${id}`,
    shareH5DescInput: content ?? "",
    shareCardImgPathInput: shareImagePath || imagePath || null,
    shareCardTitleInput: title || content || "Tarvina减脂-成长日记",
  };
}
