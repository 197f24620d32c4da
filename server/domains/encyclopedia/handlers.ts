/*
 * Answers the encyclopedia requests: paged lists, one article's details, related articles and an
 * empty reply list. Articles come from `articles`, which the handlers share, while a list with
 * `materialType` 1 is built from the videos and never touches them.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { EncyclopediaEntry } from "@/types/encyclopedia";
import { on } from "../../api";
import { pageOf } from "../../lists";
import { shared } from "../../records";
import { refuse } from "../../refusal";
import { videos } from "../videos/seeds";
import { seedArticles, type Article } from "./seeds";

const articles = shared(seedArticles);

/**
 * Throws the refusal for an unknown id, so callers can use the result without a check.
 */
function findArticle(wanted: string): Article {
  const article = articles().find(({ id }) => id === wanted);
  if (!article) throw refuse("这篇文章不存在或已下架");
  return article;
}

/** How many of the feed's videos stand in "food"; the others are in "sport". */
const FOOD_VIDEOS = 12;

/**
 * Places 0 to 11 of the feed answer to "food", later ones to "sport"; another domain gives an
 * empty list. The second `place` counts after the filter, so it restarts at 0 in each domain: the
 * first video is an essence with duration 8, the next is not and gets 45.
 */
const filmed = (domain: string): EncyclopediaEntry[] =>
  videos()
    .filter((_, place) => (place < FOOD_VIDEOS ? "food" : "sport") === domain)
    .map(({ id, name, poster, likes }, place) => ({
      id,
      title: name,
      imagePath: poster,
      favour: likes,
      views: 7 * likes,
      isEssence: place % 4 === 0,
      duration: 8 + ((place * 37) % 600),
    }));

export const handlers = [
  on($baseUrl.listFoodEncyclopedia).forAnyone(({ data }) => {
    const { encyclopediaDomain, materialType, tagNames, pageIndex, pageSize } = data;
    if (materialType === 1) return pageOf(filmed(encyclopediaDomain), pageIndex, pageSize);
    // `tagNames` may be missing, one string or an array; wrapping and flattening turns each into
    // an array. Empty strings are dropped, so an empty tag means no tag filter.
    const tags = [tagNames ?? []].flat().filter(Boolean);
    const rows = articles().filter(
      ({ domain, tag }) =>
        domain === encyclopediaDomain && (tags.length === 0 || tags.includes(tag)),
    );
    return pageOf(rows, pageIndex, pageSize);
  }),

  on($baseUrl.theArticleDetails).forAnyone(({ data }) => {
    // The count goes up before the article is returned, so the answer includes this view.
    const article = findArticle(data.id);
    article.views += 1;
    return article;
  }),

  on($baseUrl.recommendArticle).forAnyone(({ data }) => {
    // The subtraction gives -1 when just `one` has the wanted tag, which puts articles with the
    // same tag first. The sort is stable, so both groups keep their list order. A missing or
    // non-numeric size becomes 0 and gives an empty list.
    const { id, domain, tag } = findArticle(data.id);
    const others = articles().filter((other) => other.id !== id && other.domain === domain);
    return others
      .toSorted((one, other) => Number(other.tag === tag) - Number(one.tag === tag))
      .slice(0, Number(data.size) || 0);
  }),

  on($baseUrl.replyArticle).forAnyone(() => ({ list: [], totalCount: 0 })),
];
