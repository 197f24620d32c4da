/*
 * Serves the success cases: a paged list for anyone, one dietitian's cases for members, a single
 * case in full, and a counter of reads. Lists are cut to a page first, and just the stories on
 * that page are shaped for whoever asks. Filtering by dietitian comes before the paging, so pages
 * there hold that dietitian's cases alone.
 */
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../../api";
import { pageOf } from "../../lists";
import { refuse } from "../../refusal";
import { caseDetails, shownCase, shownDietitianCase, successCases } from "./cases";

const findCase = (wanted: string) => successCases().find(({ id }) => id === wanted);

export const handlers = [
  on($baseUrl.getSuccessCase).forAnyone(({ member, data }) => {
    const page = pageOf(successCases(), data.pageIndex, data.pageSize);
    return { ...page, list: page.list.map((story) => shownCase(story, member)) };
  }),

  on($baseUrl.getSuccessCaseByDietitian).forMember(({ member, data }) => {
    const own = successCases().filter(({ dietitianId }) => dietitianId === data.dietitianId);
    const page = pageOf(own, data.pageIndex, data.pageSize);
    return { ...page, list: page.list.map((story) => shownDietitianCase(story, member)) };
  }),

  on($baseUrl.getSuccessCaseDetail).forAnyone(({ member, data }) => {
    const story = findCase(data.caseId);
    if (!story) throw refuse("这个成功案例不存在或已下架");
    return caseDetails(story, member);
  }),

  on($baseUrl.addDietitianCaseBrowse).forAnyone(({ data }) => {
    const story = findCase(data.id);
    // A browse of an unknown case is ignored, whereas the detail handler refuses one.
    if (story) story.reads += 1;
  }),
];
