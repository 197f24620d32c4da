/*
 * Offers poster templates by type and draws a finished poster from what the member filled in. The
 * templates are built once when the module loads, and both handlers search that list. The drawn
 * picture goes to keepPicture, whose result is the answer.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { PosterTpl, PosterTplType } from "@/types/share";
import { on } from "../api";
import { keepPicture, pictureData } from "../pictures";
import { poster } from "../pictures/poster";
import { refuse } from "../refusal";
import { isOwnRelation } from "./shares";

type Layer = "title" | "desc" | "img1" | "img2";

/**
 * The parts that can be filled in on each type; ShareApp has none.
 */
const layers: Record<PosterTplType, Layer[]> = {
  ShareGrowthDiary: ["title", "desc", "img1"],
  ShareDietitian: ["title", "desc", "img1"],
  ShareApp: [],
  ShareSuccessCase: ["img1", "img2"],
};

/**
 * Three designs for each of the four types make twelve templates, with ids such as ShareApp-0. An
 * empty object under a part's name tells that the template has that part.
 */
const templates = Object.entries(layers).flatMap(([type, parts]) =>
  [0, 1, 2].map((design) => ({
    type,
    design,
    template: {
      id: `${type}-${design}`,
      posterUrl: `/up/gpFile/poster-${type}-${design}.png`,
      ...Object.fromEntries(parts.map((part) => [part, {}])),
    } satisfies PosterTpl,
  })),
);

export const handlers = [
  on($baseUrl.appService_posterTpl_getByType).forMember(({ data }) => ({
    posterList: templates.filter(({ type }) => type === data.type).map(({ template }) => template),
  })),

  on($baseUrl.userCenter_poster_sharePosterOne).forMember(async ({ member, data }) => {
    // Checked first, so nothing is drawn for a share relation that is not the member's own.
    if (!isOwnRelation(member, data.rmdId)) throw refuse("分享信息已失效");
    const chosen = templates.find(({ template }) => template.id === data.posterId);
    const filled = data.posterList.find(({ id }) => id === data.posterId);
    // The id must belong to a known template and also to one of the posters sent along.
    if (!chosen || !filled) throw refuse("海报模板不存在");

    // Missing layers and empty paths drop out, the rest keep their order, and Promise.all below
    // keeps it too.
    const images = [filled.img1, filled.img2, filled.img3, filled.img4]
      .flatMap((layer) => layer?.imagePathInput || [])
      .map(pictureData);
    return {
      poster: keepPicture(
        poster(chosen.design, {
          title: filled.title?.textInput,
          desc: filled.desc?.textInput,
          images: await Promise.all(images),
        }),
      ),
    };
  }),
];
