import type { AnsweredKind, AnsweredSurvey } from "@/types/survey";
import type {
  CourseContents,
  CourseOffer,
  CourseProgress,
  Lesson,
  LessonExam,
  LessonQuestion,
  MyCourses,
} from "@/types/course";
import type { DiscoverColumn, Dynamic, DynamicQuery, OwnerQuery, Topic } from "@/types/dynamic";
import type { CommentQuery, NewComment, NewReply, Reply, ReplyQuery } from "@/types/reply";
import type { SnsRemind, SnsRemindSummary } from "@/types/snsRemind";
import type { Page } from "@/types/page";
import type {
  DietPlan,
  ExampleQuery,
  ExcellentCase,
  ExtraMealForm,
  MealAnswer,
  MealClockIn,
  MealIds,
} from "@/types/mealPlan";
import type { LikeReply, LikeRequest } from "@/types/like";
import type { DishCard, DishSummary } from "@/types/dishes";
import type { EatingOutArticle } from "@/types/eatingOut";
import type { CommonFoods } from "@/types/food";
import type { DayType } from "@/types/clockIn";
import type { Challenge, Homework, NewHomework } from "@/types/challenge";
import type { BoxContent, DailyClockInTask, TreasureInfo } from "@/types/dailyTask";
import type { DefecateRecord, DefecateType } from "@/types/defecate";
import type { GirthRecord, MeasureExample, UserGirth } from "@/types/girth";
import type { WaterProgress } from "@/types/water";
import type { AppleLogin, UserInfo } from "@/types/account";
import type { HealthReport } from "@/types/healthReport";
import type { DietitianShowcase } from "@/types/dietitian";
import type { Motive } from "@/types/personalCenter";
import type { PageInfo } from "@/types/pageInfo";
import type { Slide, SlideRequest } from "@/types/slide";
import type {
  AnswerSheet,
  Checkpoints,
  CourseCover,
  QuizAnswer,
  QuizIntro,
  QuizQuestion,
  StudyLevelItem,
} from "@/types/study";
import type {
  EncyclopediaArticle,
  EncyclopediaEntry,
  EncyclopediaQuery,
} from "@/types/encyclopedia";
import type { SuccessCase } from "@/types/successCase";
import type {
  CoinDetail,
  WeighInRecord,
  WeighInStreak,
  WeighInStreakDetails,
} from "@/types/weighIn";
import type { CurveRequest, LatestWeighRecord, WeightCurvePoint } from "@/types/weightRecord";
import type { SelfCheckAnswer, SelfCheckList } from "@/types/weightRise";
import { type NoFields, open, signedIn } from "./endpoint";

/** Community, certificate course, clock-ins, study levels, meal plan, weight data. */
export const planDiscoverApi = {
  getDynamicSwiper: open.get<SlideRequest, Slide[] | null>("/app-service/slide/selectSlide"),
  getColumnList: open.get<{ belongType: 1 }, DiscoverColumn[] | null>(
    "/discover-plate/column/selectAll",
  ),
  getSnsRemindSummary: signedIn.get<NoFields, SnsRemindSummary>(
    "/discover-plate/dynamic/getSnsRemindSummary",
  ),
  getSnsRemindByPage: signedIn.post<{ pageIndex: number; pageSize: number }, Page<SnsRemind>>(
    "/discover-plate/dynamic/getSnsRemindByPage",
  ),
  findDynamic: open.post<DynamicQuery | OwnerQuery, Page<Dynamic>>(
    "/discover-plate/dynamic/pageList",
  ),
  likeUser: signedIn.get("/discover-plate/dynamic/likeUser"),
  deleteDynamic: signedIn.get("/discover-plate/dynamic/deleteDynamic"),
  getDynamicByMyself: signedIn.get("/discover-plate/dynamic/getDynamicByMyself"),
  findDynamicById: open.get("/discover-plate/dynamic/findDynamicById"),
  getAllReply: open.get("/discover-plate/dynamic/getAllReply"),
  allParent: open.get("/discover-plate/dynamic/allParent"),
  attentionUser: signedIn.get("/discover-plate/dynamic/attentionUser"),
  learnTarvina: open.get<NoFields, null>("/discover-plate/dynamic/learnTarvina"),
  fuzzyTopic: open.get<{ content: string }, Topic[] | null>("/discover-plate/dynamic/fuzzyTopic"),
  getDynamicByTopic: open.get("/discover-plate/dynamic/getDynamicByTopic"),
  showMyHomePage: signedIn.get("/discover-plate/HomePage/showMyHomePage"),
  showHomePage: open.get("/discover-plate/HomePage/showHomePage"),
  showAllPhoto: signedIn.get("/discover-plate/HomePage/showAllPhoto"),
  showOtherAllPhoto: open.get("/discover-plate/HomePage/showOtherAllPhoto"),
  showThePhotos: open.get("/discover-plate/HomePage/showThePhotos"),
  findAllUser: signedIn.get<NoFields, never[]>("/discover-plate/HomePage/findAllUser"),
  findSomeFriend: signedIn.get("/discover-plate/HomePage/findSomeFriend"),
  getActivityList: open.get<{ userId: string }, never[]>(
    "/discover-plate/HomePage/getActivityList",
  ),
  listTag: open.get("/discover-plate/encyclopedia/listTag"),
  replyArticle: open.get<{ id: string; pageIndex: number; pageSize: number }, Page<never>>(
    "/discover-plate/encyclopedia/replyArticle",
  ),
  listFoodEncyclopedia: open.post<EncyclopediaQuery, Page<EncyclopediaEntry>>(
    "/discover-plate/encyclopedia/listFoodEncyclopedia",
  ),
  theArticleDetails: open.get<{ id: string }, EncyclopediaArticle>(
    "/discover-plate/encyclopedia/theArticleDetails",
  ),
  recommendArticle: open.get<{ id: string; size: number }, EncyclopediaEntry[]>(
    "/discover-plate/encyclopedia/recommendArticle",
  ),
  RewardList: open.get("/discover-plate/ranking/RewardList"),
  WeightLossList: open.get("/discover-plate/ranking/WeightLossList"),
  getSuccessCase: open.get<{ pageIndex: number; pageSize: number }, Page<SuccessCase>>(
    "/discover-plate/successCase/getSuccessCase",
  ),
  likeCase: signedIn.get("/discover-plate/successCase/likeCase"),
  dietitian_infoList: open.get<NoFields, DietitianShowcase>("/user-center/dietitian/infoList"),
  homePage: open.get<NoFields, CourseOffer>("/discover-plate/FamilyNutritionist/a/homePage"),
  messageAuthenticationCode: signedIn.get(
    "/discover-plate/FamilyNutritionist/a/messageAuthenticationCode",
  ),
  smsVerificationCodeVerification: signedIn.get(
    "/discover-plate/FamilyNutritionist/a/smsVerificationCodeVerification",
  ),
  successPage: signedIn.get<NoFields, CourseProgress | null>(
    "/discover-plate/FamilyNutritionist/a/successPage",
  ),
  courseDetail: signedIn.get<NoFields, CourseContents | null>(
    "/discover-plate/FamilyNutritionist/a/courseDetail",
  ),
  levelDetail: signedIn.get<{ levelId: string }, Lesson | null>(
    "/discover-plate/FamilyNutritionist/a/levelDetail",
  ),
  finishVideo: signedIn.get<{ levelId: string }, null>(
    "/discover-plate/FamilyNutritionist/a/finishVideo",
  ),
  topicDetail: signedIn.get<{ levelId: string }, LessonQuestion[] | null>(
    "/discover-plate/FamilyNutritionist/a/topicDetail",
  ),
  examAll: signedIn.post<LessonExam, { score?: number | null } | null>(
    "/discover-plate/FamilyNutritionist/a/examAll",
  ),
  myCourse: signedIn.get<NoFields, MyCourses>("/discover-plate/FamilyNutritionist/a/myCourse"),
  selectAllType: open.get<NoFields, DefecateType[] | null>("/plan-plate/plan/selectAllType"),
  recordDefecate: signedIn.post<DefecateRecord, null>("/plan-plate/plan/recordDefecate"),
  listDefecate: signedIn.get("/plan-plate/plan/listDefecate"),
  drinkSchedule: signedIn.get<NoFields, WaterProgress | null>("/plan-plate/plan/drinkSchedule"),
  drink: signedIn.get<{ drinkAmount: number }, null>("/plan-plate/plan/drink"),
  updateDrinkMl: signedIn.get<{ ml: number }, null>("/plan-plate/plan/updateDrinkMl"),
  systemRemind: signedIn.get("/user-center/common/tool/update/system/all/start/or/close"),
  createReminder: signedIn.get("/user-center/common/tool/get/remind/service"),
  updateRemind: signedIn.post("/user-center/common/tool/update/weight/remind/service"),
  deleteRemind: signedIn.get("/user-center/common/tool/del/weight/remind/service"),
  courseCover: open.get<NoFields, CourseCover | null>("/plan-plate/planStudy/courseCover"),
  listLevel: open.get<{ type: 1 | 2; pageIndex: number; pageSize: number }, Page<StudyLevelItem>>(
    "/plan-plate/planStudy/listLevel",
  ),
  findLevelByName: open.get<
    { name: string; pageIndex: number; pageSize: number },
    Page<StudyLevelItem>
  >("/plan-plate/planStudy/findLevelByName"),
  clearStudyRecord: signedIn.get<NoFields, null>("/plan-plate/planStudy/clearAll"),
  reAnswer: signedIn.get<{ levelId: string }, null>("/plan-plate/planStudy/reAnswer"),
  findLevel: signedIn.get<{ levelId: string }, Checkpoints | null>(
    "/plan-plate/planStudy/findLevel",
  ),
  savePlayRecord: signedIn.get<{ levelId: string }, null>("/plan-plate/planStudy/savePlayRecord"),
  theTitleDetails: signedIn.get<{ levelId: string }, QuizIntro>(
    "/plan-plate/planStudy/theTitleDetails",
  ),
  toExam: signedIn.get<{ levelId: string; pageIndex: number }, Page<QuizQuestion> | null>(
    "/plan-plate/planStudy/toExam",
  ),
  choiceOption: signedIn.post<QuizAnswer, null>("/plan-plate/planStudy/choiceOption"),
  submitAnswer: signedIn.get<{ duration: number; levelId: string }, null>(
    "/plan-plate/planStudy/submitAnswer",
  ),
  viewAnswerCard: signedIn.get<{ levelId: string }, AnswerSheet>(
    "/plan-plate/planStudy/viewAnswerCard",
  ),
  showAllClockIn: signedIn.get<{ type: 0 }, DailyClockInTask[] | null>(
    "/plan-plate/lifeRecord/showAllClockIn",
  ),
  showAllTaskCompletion: signedIn.get<NoFields, TreasureInfo>(
    "/plan-plate/lifeRecord/showAllTaskCompletion",
  ),
  getBox: signedIn.get<{ typeId: number }, BoxContent>("/plan-plate/lifeRecord/getBox"),
  pointReceiveAward: signedIn.get<{ typeId: number }, null>(
    "/plan-plate/lifeRecord/pointReceiveAward",
  ),
  yesterdayIsClockInAfterThursday: signedIn.post(
    "/plan-plate/lifeRecord/yesterdayIsClockInAfterThursday",
  ),
  getUserGirth: signedIn.get<NoFields, UserGirth | null>("/plan-plate/lifeRecord/getUserGirth"),
  girthClockIn: signedIn.post<GirthRecord, null>("/plan-plate/lifeRecord/girthClockIn"),
  updateOriginal: signedIn.post<GirthRecord, null>("/plan-plate/lifeRecord/updateOriginal"),
  deleteGirthClockIn: signedIn.get<{ girthId: string }, null>(
    "/plan-plate/lifeRecord/deleteGirthClockIn",
  ),
  standardExample: open.get<{ type: number }, MeasureExample>(
    "/plan-plate/lifeRecord/standardExample",
  ),
  showExcellentExample: open.get<ExampleQuery, Page<ExcellentCase>>(
    "/plan-plate/lifeRecord/showExcellentExample",
  ),
  showExampleDetails: open.get<{ excellentId: string }, ExcellentCase>(
    "/plan-plate/lifeRecord/showExampleDetails",
  ),
  showExampleReply: open.get("/plan-plate/lifeRecord/showExampleReply"),
  likeExample: signedIn.post("/plan-plate/lifeRecord/likeExample"),
  collectExample: signedIn.post("/plan-plate/lifeRecord/collectExample"),
  showAllCommonFood: signedIn.get<NoFields, CommonFoods>(
    "/plan-plate/lifeRecord/showAllCommonFood",
  ),
  findChallenge: signedIn.get<{ gpTaskTplId: string }, Challenge>(
    "/plan-plate/lifeRecord/findChallenge",
  ),
  showAssignment: signedIn.get<{ gpTaskTplId: string }, Homework | []>(
    "/plan-plate/lifeRecord/showAssignment",
  ),
  challengeClockIn: signedIn.post<NewHomework, null>("/plan-plate/lifeRecord/challengeClockIn"),
  getImage: signedIn.post<object, string>("/plan-plate/mealPlan/images"),
  foodRankType: open.get("/plan-plate/cary/list/get/cate"),
  showAllFoods: signedIn.get<NoFields, { allList: DishCard[]; noSelectedList: DishCard[] }>(
    "/plan-plate/mealPlan/showAllFoods",
  ),
  saveSingleLoveFood: signedIn.post<{ dishId: string; likeStatus: 1 | -1 }, null>(
    "/plan-plate/mealPlan/saveSingleLoveFood",
  ),
  getLoveFoodList: signedIn.get<NoFields, DishCard[] | null>(
    "/plan-plate/mealPlan/getLoveFoodList",
  ),
  getLoveFoodSummary: signedIn.get<NoFields, DishSummary>(
    "/plan-plate/mealPlan/getLoveFoodSummary",
  ),
  deleteLikeFood: signedIn.get<{ id: string }, null>("/plan-plate/mealPlan/deleteLikeFood"),
  resetFoodLog: signedIn.get<NoFields, null>("/plan-plate/mealPlan/resetFoodLog"),
  extraMeal: signedIn.post<ExtraMealForm, null>("/plan-plate/mealPlan/extraMeal"),
  menuClockIn: signedIn.post<MealClockIn, null>("/plan-plate/mealPlan/menuClockIn"),
  showMealPlan: signedIn.get<{ type: DayType }, DietPlan>("/plan-plate/mealPlan/showMealPlan"),
  AdditionalDescription: signedIn.post<MealIds & { clockInDesc: string }, null>(
    "/plan-plate/mealPlan/AdditionalDescription",
  ),
  userInfo: open.get<NoFields, UserInfo>("/user-center/home/user"),
  fatReduceMot: open.get<{ content: string }, null>("/user-center/home/update/fal"),
  getFatreduceList: open.get<NoFields, Motive[]>("/user-center/home/fal"),
  getSelfWeight: signedIn.get("/user-center/home/SelfWeight/getSelfWeight"),
  selectMatchList: open.get("/user-center/home/Match/selectMatchList"),
  particulars: open.get("/user-center/dimens/get/particulars"),
  completeRate: open.get("/user-center/dimens/get/reach"),
  knowledgeRate: open.get("/user-center/dimens/get/knowledge"),
  executeRate: open.get("/user-center/dimens/get/execute"),
  habitRate: open.get("/user-center/dimens/get/habit"),
  influenceRate: open.get("/user-center/dimens/get/influence"),
  totalFraction: open.get("/user-center/dimens/get/score/count"),
  selectWeightLog: open.get("/user-center/home/WeightLog/selectWeightLog"),
  miniWxLogIn: open.get<{ wxCode: string }, { openid: string; unionid: string }>(
    "/user-center/login/miniWxLogIn",
  ),
  miniPhoneDecodeCode: open.get<
    { phoneCode: string; userId: string },
    { phone: string; countryCode: string }
  >("/user-center/login/miniPhoneDecodeCode"),
  bindingWeChatMiniMobileSubmit: open.get("/user-center/login/bindingWeChatMiniMobileSubmit"),
  updateYesterdayFeel: signedIn.post("/plan-plate/lifeRecord/updateYesterdayFeel"),
  upperScale: signedIn.post<WeighInRecord, CoinDetail | null>(
    "/user-center/home/SelfWeight/upperScale",
  ),
  getLevel4Said: signedIn.post("/user-center/home/SelfWeight/getLevel4Said"),
  selectCompleteJump: signedIn.get<NoFields, LatestWeighRecord>(
    "/user-center/home/SelfWeight/selectCompleteJump",
  ),
  selectHealthReport: open.get<{ weightId?: string }, HealthReport>(
    "/user-center/home/SelfWeight/selectHealthReport",
  ),
  getWeightCurve: signedIn.get<CurveRequest, WeightCurvePoint[]>(
    "/user-center/home/SelfWeight/getWeightCurve",
  ),
  stopService: signedIn.get<NoFields, { isService: boolean }>(
    "/user-center/common/tool/get/temporarily/closed",
  ),
  questionnaire: open.get<
    { index: AnsweredKind; pageIndex: number; pageSize: number; surveyName: string },
    Page<AnsweredSurvey>
  >("/user-center/common/tool/getSurveyResult"),
  applyStopService: signedIn.get<{ notes: string }, string>(
    "/user-center/common/tool/save/strop/apply",
  ),
  addCheckList: signedIn.post<SelfCheckAnswer, null>("/user-center/home/SelfWeight/addCheckList"),
  replyComment: signedIn.post<MealAnswer, null>("/plan-plate/mealPlan/replyComment"),
  getPageInfo: open.get<NoFields, PageInfo>("/user-center/home/info"),
  appleLogin: open.post<AppleLogin, string>("/user-center/login/iosLogIn"),
  getSelfCheckLog: signedIn.get("/user-center/home/SelfWeight/getSelfCheckLog"),
  selectSelfCheckList: signedIn.get<NoFields, SelfCheckList>(
    "/user-center/home/SelfWeight/selectSelfCheckList",
  ),
  getWeightClockInSign: signedIn.get<NoFields, WeighInStreak>(
    "/user-center/weightSign/getWeightWeekSignLog",
  ),
  deleteEatMore: signedIn.get("/plan-plate/mealPlan/deleteEatMore"),
  isShowLoveFoodPopup: open.get("/plan-plate/mealPlan/isShowLoveFoodPopup"),
  showMenuWei: open.get("/plan-plate/lifeRecord/showMenuWei"),
  showMenuWeiDetail: open.get<{ id: string }, EatingOutArticle>(
    "/plan-plate/lifeRecord/showMenuWeiDetail",
  ),
  getWeightClockInSignMore: signedIn.get<NoFields, WeighInStreakDetails>(
    "/user-center/weightSign/getWeightWeekSignLogMore",
  ),
  updateUser: signedIn.post("/user-center/home/SelfWeight/updateUser"),
  getReplyObject: open.get("/discover-plate/reply/object"),
  findAllOne: open.get<CommentQuery, Page<Reply>>("/discover-plate/reply/findAllOne"),
  findAllTwo: open.get<ReplyQuery, Page<Reply>>("/discover-plate/reply/findAllTow"),
  deleteReply: open.get("/discover-plate/reply/delete"),
  thumbUp: signedIn.post<LikeRequest, LikeReply>("/discover-plate/like/insert"),
  collection: signedIn.post("/discover-plate/zem/general/coll/save"),
  replyOneComment: signedIn.post<NewReply, string>("/discover-plate/reply/save/two"),
  addOneCommentReply: signedIn.post<NewComment, string>("/discover-plate/reply/save/one"),
  getReplyDetail: open.get<{ replyId: string; page?: number; size?: number }, Reply>(
    "/discover-plate/reply/get",
  ),
};
