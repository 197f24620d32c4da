/*
 * Lets sales consultants share pre-sales surveys and read the answers those shares brought in.
 * Each handler first demands a staff member, and a result can be reached only by the member stored
 * as its sharer. The way leads from the surveys with their counts to the rows of one survey, and
 * from there to a single result, plain or as a card.
 */
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../../api";
import { pageOf } from "../../lists";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { relationOf } from "../shares";
import { answeredQuestions, specialResult } from "./reading";
import { answererOf, surveyResults } from "./results";
import { surveys, surveyWith } from "./seeds";

const SURVEY_PAGE = "/pages/home/new-common-questionnaire/new-common-questionnaire";

function requireStaff({ isStaff }: Member) {
  if (!isStaff) throw refuse("只有销售顾问可以查看");
}

/** Answers to what this consultant has shared; others are none of his business. */
const resultsFor = ({ id }: Member, surveyId: string) =>
  surveyResults().filter((result) => result.sharerId === id && result.surveyId === surveyId);

/**
 * A result that is unknown, was shared by someone else or has lost its survey gets the same
 * refusal. Since survey is derived from result, the one check covers both.
 */
function resultFor(member: Member, id: string) {
  requireStaff(member);
  const result = surveyResults().find((one) => one.id === id && one.sharerId === member.id);
  const survey = result && surveyWith(result.surveyId);
  if (!survey) throw refuse("答卷不存在");
  return { survey, result };
}

export const handlers = [
  on($baseUrl.getSurveyListByCode).forMember(({ member, data }) => {
    requireStaff(member);
    // The counts cover the asker's own shares: with the seeded results, 1007 sees 9, 2 and 0 for
    // the three PreSale surveys, and 1010 sees 0, 1 and 0.
    return surveys()
      .filter(({ code }) => code === data.code)
      .map(({ id, name }) => ({ id, name, finishCount: resultsFor(member, id).length }));
  }),

  on($baseUrl.sharePreSalesSurvey).forMember(({ member, data }) => {
    requireStaff(member);
    const survey = surveyWith(data.surveyId);
    // Optional chaining makes an unknown survey fail here together with one of another kind.
    if (survey?.code !== "PreSale") throw refuse("问卷不存在");
    if (data.path !== SURVEY_PAGE) throw refuse("不能分享这个页面");
    return { rmdId: relationOf(member, survey.id, "Survey").id };
  }),

  on($baseUrl.findStaffResult).forMember(({ member, data }) => {
    requireStaff(member);
    const rows = resultsFor(member, data.surveyId).map(({ id, userId, createTime }) => {
      // An answerer who is no longer found keeps his row, under a default name and without a
      // picture.
      const { nickName = "已注销用户", imagePath = "" } = answererOf(userId) ?? {};
      // Tells which rows getSurveyResultSpecById can open, as that handler refuses a survey
      // without figures.
      const isSpecial = surveyWith(data.surveyId)?.figures !== undefined;
      return { id, isSpecial, userImagePath: imagePath, userNickName: nickName, createTime };
    });
    return pageOf(rows, data.pageIndex, data.pageSize);
  }),

  on($baseUrl.getSurveyResultById).forMember(({ member, data }) => {
    const { survey, result } = resultFor(member, data.id);
    return { items: answeredQuestions(survey, result) };
  }),

  on($baseUrl.getSurveyResultSpecById).forMember(({ member, data }) => {
    const { survey, result } = resultFor(member, data.id);
    if (!survey.figures) throw refuse("这份答卷没有身体信息");
    return specialResult(survey, result);
  }),
];
