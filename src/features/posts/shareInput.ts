import type { Dynamic } from "@/types/dynamic";

/** What the share button of a post in a list is given. */
export const shareInputOf = ({ id, title, content, imagePath, shareImagePath }: Dynamic) => ({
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
  shareCardTitleInput: title ?? "",
});
