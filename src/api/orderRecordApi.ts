/*
 * Builds a table of endpoint descriptions, each pairing a path and a verb with the types of its
 * request and reply. Loading it sends nothing: a caller hands an entry to `$http`, which reads the
 * address, the method and the sign-in demand from it and takes the types of `data` and of the
 * reply from the same entry. The types are compile-time promises, so a changed reply of the server
 * shows up where it is used and not here. The verb doesn't tell reading from changing:
 * `deleteOrder` is a get, `getOrderListRecord` a post. Some paths, such as
 * `/discover-plate/dynamic/pageList`, also stand in `planDiscoverApi`, so a changed path must be
 * changed in both.
 */
import type { MyFeedback } from "@/types/feedback";
import type { TomorrowPlan, TomorrowPlanItem } from "@/types/tomorrowPlan";
import type {
  DatedMeals,
  DietPlan,
  ExampleSearch,
  ExcellentCase,
  FeelingsForm,
  MealIds,
  MealPoster,
} from "@/types/mealPlan";
import type { BeanStrategy } from "@/types/bean";
import type {
  BmiInput,
  BmiRecord,
  BmiStandardQuery,
  BmiStandardRow,
  FatLossPlanType,
  StoredBmiRecord,
} from "@/types/bmi";
import type { DietitianProfile } from "@/types/dietitian";
import type { CommentQuery, StudentReview } from "@/types/reply";
import type { DietitianCase } from "@/types/successCase";
import type { BodyPhotoRecord, BodyPhotos, NewBodyPhotos } from "@/types/bodyPhoto";
import type { Dynamic, OwnerQuery } from "@/types/dynamic";
import type { GirthPage } from "@/types/girth";
import type { LifeRecordRequest } from "@/types/lifeRecord";
import type { MenstruationRecord } from "@/types/menstruation";
import type { Page } from "@/types/page";
import type { DrinkReminders } from "@/types/reminder";
import type { WaterRecord } from "@/types/water";
import type { YesterdayFeel, YesterdayFeelRecord } from "@/types/yesterdayFeel";
import type { BasicInfo, LoginMobileBinding, MobileBinding, ProfileChange } from "@/types/account";
import type { ChatMediaPage, ChatMediaQuery, InputStatusReport } from "@/types/chat";
import type {
  OrderToPay,
  PayByRenewRequest,
  RenewPreview,
  RenewPreviewRequest,
} from "@/types/checkout";
import type {
  LogisticsDetail,
  OrderDetail,
  OrderEvaluation,
  OrderListItem,
  OrderQuery,
  ToPayOrderInfo,
} from "@/types/order";
import type { PayByGuardRequest } from "@/types/guardPeriod";
import type { BeanProduct, BeanProductQuery, RenewWare } from "@/types/product";
import type { OrderRefund, RefundApplication, RefundInfo, ShipBack } from "@/types/refund";
import type { ShareRelationRequest } from "@/types/share";
import type { PassedUser } from "@/types/study";
import type { SearchKind, SearchRecord } from "@/types/searchRecord";
import type {
  AnsweredQuestion,
  SatisfactionResult,
  SpecialResult,
  Survey,
  SurveyAnswerer,
  SurveyQuery,
  SurveyResult,
  SurveySummary,
} from "@/types/survey";
import type { UploadResult } from "@/types/upload";
import type {
  CollectedVideo,
  CollectRequest,
  Media,
  MediaQuery,
  MediaStatistic,
} from "@/types/video";
import type { ScaleHelp, ScaleHelpRequest } from "@/types/weightRecord";
import type { RiseRequest, WeightRise } from "@/types/weightRise";
import { type NoFields, open, signedIn } from "./endpoint";

/**
 * The request of the operations that act on one order, used as it is by entries such as
 * `confirmPay` and `deleteOrder`. `getOrderRefund` widens it with `isReduceTool` through an
 * intersection, so a field added here is asked of that call as well. It isn't exported: callers
 * pass a plain object of the same shape, such as `{ orderId: "42" }`, and the compiler compares
 * the fields.
 */
interface OrderId {
  /**
   * Required on purpose of the call's shape: because an empty record doesn't fit this type,
   * `Given` in `http.ts` makes `data` a required argument, and `$http(orderRecordApi.deleteOrder)`
   * without a record fails to compile. Made optional, that call would compile and go out with no
   * order named. It is text, like `productId` and `levelId` in the table below, so a caller that
   * holds a number has to convert it first. The type is checked at compile time alone; an empty
   * string passes it.
   */
  orderId: string;
}

/** Record lists, orders and refunds, surveys, BMI tools, periods, short videos, uploads. */
export const orderRecordApi = {
  getMealPlanDetail: signedIn.get<{ date: string; type: -1 | 0 | 1 }, DatedMeals>(
    "/plan-plate/mealPlan/getMealPlanDetails",
  ),
  getGirthRecord: signedIn.get<LifeRecordRequest, GirthPage>(
    "/plan-plate/lifeRecord/allGirthClockIn",
  ),
  getBodyShapeRecord: signedIn.get<LifeRecordRequest, Page<BodyPhotoRecord>>(
    "/user-center/my/file/get/bodyShape/plan",
  ),
  getBodyPictureById: signedIn.get<{ id?: string }, BodyPhotos | null>(
    "/user-center/shapeVideo/get",
  ),
  updateBodyPicture: signedIn.post<BodyPhotos, null>("/user-center/shapeVideo/update"),
  getNewTaskCompletion: signedIn.get("/user-center/newTask/selectCompletion"),
  clearNewTaskProgress: signedIn.get("/user-center/newTask/resetNewTask"),
  completeNewTask: signedIn.get("/user-center/newTask/completeNewTask"),
  addPhotoBefore: open.post<NewBodyPhotos, null>("/user-center/newTask/addPhotoBefore"),
  addPhotoBeforeImg: open.post<object, string>("/user-center/newTask/images"),
  upReplyFile: signedIn.post<object, string>("/discover-plate/reply/upReplyFile"),
  getNewbieQuestionnaire: signedIn.get<SurveyQuery, Survey | null>(
    "/user-center/survey/getNewbieQuestionnaire",
  ),
  addSurveyResult: signedIn.post<SurveyResult, null>("/user-center/survey/addSurveyResult"),
  getOrderListRecord: signedIn.post<OrderQuery, Page<OrderListItem>>(
    "/order/myOrder/selectMyOrder",
  ),
  getOrderDetails: signedIn.get<OrderId, OrderDetail>("/order/myOrder/selectOrderDetails"),
  getLogistics: signedIn.get("/order/myOrder/selectLogistics"),
  selectOrderLogistics: signedIn.get<OrderId, LogisticsDetail>(
    "/order/logistics/selectOrderLogistics",
  ),
  urgedOrder: signedIn.get<OrderId, null>("/order/myOrder/updateUrgedOrder"),
  updateConfirmGoods: signedIn.get<OrderId, null>("/order/myOrder/updateConfirmGoods"),
  updateCancelOrder: signedIn.get<OrderId, null>("/order/myOrder/updateCancelOrder"),
  confirmPay: signedIn.get<OrderId, OrderToPay>("/order/myOrder/confirmPay"),
  payByGuard: signedIn.post<PayByGuardRequest, OrderToPay>("/order/applyPay/payByGuard"),
  addOrderEvaluation: signedIn.post<OrderEvaluation, null>("/order/myOrder/addOrderEvaluation"),
  showRenewOrder: signedIn.post<RenewPreviewRequest, RenewPreview>(
    "/app-service/product/renew/showRenewOrder",
  ),
  payByRenew: signedIn.post<PayByRenewRequest, OrderToPay>("/order/applyPay/payByRenew"),
  getRmdIdByObjectId: signedIn.get("/user-center/recommend/getObjectByUser"),
  shareProductPoster: signedIn.get<{ productId: string; isPoster: boolean }, { rmdId: string }>(
    "/app-service/product/shareProductPoster",
  ),
  getToPayOrderInfo: signedIn.post<{ productId: string }, ToPayOrderInfo | null>(
    "/order/applyPay/getToPayOrderInfo",
  ),
  shareProductPosterOne: signedIn.get<{ productId: string; posterId: string }, { poster: string }>(
    "/app-service/product/shareProductPosterOne",
  ),
  getOrderRefund: open.get<OrderId & { isReduceTool: boolean }, OrderRefund>(
    "/order/refund/getOrderRefund",
  ),
  refundSubmit: signedIn.post<RefundApplication, null>("/order/refund/refundSubmit"),
  getRefundInfo: signedIn.get<OrderId, RefundInfo>("/order/refund/getRefundInfo"),
  writeOrderNo: signedIn.post<ShipBack, null>("/order/refund/writeOrderNo"),
  cancelRefundOrder: signedIn.get<OrderId, null>("/order/refund/cancelRefundOrder"),
  deleteOrder: signedIn.get<OrderId, null>("/order/myOrder/deleteOrder"),
  getBeanProductByPage: open.post<BeanProductQuery, Page<BeanProduct>>(
    "/app-service/product/point/findPageByQuery",
  ),
  getBeanNewLog: open.get<{ limit: 10; type: 0 }, string[] | null>(
    "/user-center/moneyLog/findNewLogByLimit",
  ),
  getUserSearchRecord: signedIn.get<{ type: SearchKind }, SearchRecord[] | null>(
    "/app-service/search/findListByType",
  ),
  deleteUserSearchRecord: signedIn.get<{ id: string } | { type: SearchKind }, null>(
    "/app-service/search/delete",
  ),
  getNextLevelId: signedIn.get<{ levelId: string }, string>(
    "/plan-plate/planStudy/findNextLevelId",
  ),
  getRecentlyPassUserItem: signedIn.get<
    { levelId: string; pageIndex: number; pageSize: number },
    Page<PassedUser>
  >("/plan-plate/planStudy/recentlyPassUserItem"),
  receiveCertificate: signedIn.get<NoFields, { poster: string }>(
    "/plan-plate/planStudy/receiveCertificate",
  ),
  findTomorrowPlan: signedIn.get("/plan-plate/lifeRecord/findTomorrowPlan"),
  updateTomorrowPlan: signedIn.post("/plan-plate/lifeRecord/updateTomorrowPlan"),
  getSurveyResultById: signedIn.get<{ id: string }, { items: AnsweredQuestion[] | null }>(
    "/user-center/preSales/getSurveyResultByRmdId",
  ),
  getSurveyResultSpecById: signedIn.get<{ id: string }, SpecialResult>(
    "/user-center/preSales/record/special",
  ),
  getSatisfactionSurvey: signedIn.get<{ code: string }, Survey | null>(
    "/user-center/customer/satisfaction/get/survey",
  ),
  addSatisfactionSurvey: signedIn.post<SatisfactionResult, null>(
    "/user-center/customer/satisfaction/add/survey/result",
  ),
  getBMICalculate: open.post<BmiInput, BmiRecord>("/user-center/common/tool/save/zem/bmi/record"),
  getBMIStandard: open.get<BmiStandardQuery, BmiStandardRow[]>(
    "/user-center/common/tool/bmi/standard",
  ),
  getShareCalculatorRmdId: signedIn.get("/user-center/common/tool/save/zem/bmi/shareCalculator"),
  getShareProfessionCalculatorRmdId: signedIn.get("/user-center/staff/sharedBMIRecord"),
  receiveReduceFatProgramme: signedIn.get<
    { planId: string; recordId: string; type: FatLossPlanType },
    null
  >("/user-center/staff/receive"),
  getCouponList: signedIn.get("/app-service/couponlog/get"),
  updateUserInfo: signedIn.post<ProfileChange, null>("/user-center/my/updateUser"),
  perfectUserInfo: signedIn.post<BasicInfo, null>("/user-center/home/perfect/info"),
  accountLogoff: signedIn.get<{ accountLogoffNotes: string }, null>(
    "/user-center/my/accountLogoff",
  ),
  getDrinkRemindList: signedIn.get<NoFields, DrinkReminders | null>("/plan-plate/drink/remindList"),
  getDrinkRecordByDate: signedIn.get("/plan-plate/drink/getByDate"),
  getTodayDrinkRecord: signedIn.get<NoFields, WaterRecord[] | null>(
    "/plan-plate/drink/findDetailByToday",
  ),
  getMenuExampleList: signedIn.get<ExampleSearch, Page<ExcellentCase>>(
    "/plan-plate/lifeRecord/showExcellentExample",
  ),
  deleteMealDescription: signedIn.get<MealIds & { descId: string }, null>(
    "/plan-plate/mealPlan/deleteDescription",
  ),
  mealClockInAdditionalDesc: signedIn.post<FeelingsForm, null>(
    "/plan-plate/mealPlan/mealClockInAdditionalDesc",
  ),
  mealPlanDetails: signedIn.get<{ date: string }, DietPlan>(
    "/user-center/my/file/getMealPlanDetails",
  ),
  applyRecoverService: signedIn.get("/user-center/stopVip/save/recover/apply"),
  getRisingWeightReason: signedIn.get<RiseRequest, Page<WeightRise>>(
    "/user-center/common/tool/getUserRiseWeight",
  ),
  getMyFeedBack: signedIn.get<NoFields, MyFeedback>(
    "/user-center/common/tool/myFeedback/showStatus",
  ),
  turnOnAllFeedBack: signedIn.get<{ status: boolean }, null>(
    "/user-center/common/tool/myFeedback/turnOnAll",
  ),
  turnOnSingleFeedBack: signedIn.get<{ typeId: 1 | 2 | 3 }, null>(
    "/user-center/common/tool/myFeedback/turnOnSingle",
  ),
  selectSelfCheckReport: signedIn.get("/user-center/home/SelfWeight/selectSelfCheckReport"),
  getReachTargetMsg: signedIn.get("/user-center/home/SelfWeight/selectIsReachTarget"),
  getLogisticsInfo: signedIn.get("/order/logistics/getLogisticsInfo"),
  getBeanStrategy: signedIn.get<NoFields, BeanStrategy>("/order/profit/strategy"),
  sharePosterUpGraph: signedIn.post<object, string>("/user-center/weightPoster/upGraph"),
  createReachTargetWeightPoster: signedIn.get<{ graphUrl: string }, { poster: string }>(
    "/user-center/weightPoster/createReachTargetWeightPoster",
  ),
  createGraphPoster: signedIn.get<{ graphUrl: string }, string>(
    "/user-center/weightPoster/createGraphPoster",
  ),
  createMealPlanPoster: signedIn.get<{ mealPlanId: string; itemsV2Id: string }, MealPoster | null>(
    "/plan-plate/MealPlanPoster/createMealPlanPoster",
  ),
  createLevelMappingPoster: signedIn.get<
    { height: number; width: number; levelId: string; mappingUrl: string },
    { poster: string }
  >("/plan-plate/planStudy/shareLevelMapping"),
  blueToothErrorMsg: signedIn.get<ScaleHelpRequest, ScaleHelp>("/user-center/config/ly"),
  BMIProfessionalCalculator: signedIn.post<BmiInput, StoredBmiRecord>(
    "/user-center/staff/BMICalculator",
  ),
  commonGetRmdId: signedIn.get<ShareRelationRequest, { rmdId: string }>(
    "/discover-plate/share/finish",
  ),
  findStaffResult: signedIn.get<
    { surveyId: string; pageIndex: number; pageSize: number },
    Page<SurveyAnswerer>
  >("/user-center/preSales/findStaffResult"),
  getPreSalesSurvey: signedIn.get<SurveyQuery, Survey | null>("/user-center/preSales/getPreSales"),
  getSurveyListByCode: signedIn.get<{ code: string }, SurveySummary[] | null>(
    "/user-center/survey/getSurveyListByCode",
  ),
  sharePreSalesSurvey: signedIn.get<{ path: string; surveyId: string }, { rmdId: string }>(
    "/user-center/preSales/shareSurvey",
  ),
  getSingleCoupon: signedIn.get<{ couponId: string }, null>("/app-service/couponlog/receiveCoupon"),
  receiveCouponLog: signedIn.get<{ couponLogId: string }, null>(
    "/app-service/couponlog/receiveCouponLog",
  ),
  getAllMenstruation: signedIn.get<NoFields, MenstruationRecord[] | null>(
    "/plan-plate/menstruation/showMenstruation",
  ),
  inMenstruation: signedIn.get("/plan-plate/menstruation/inMenstruation"),
  submitMenstruation: signedIn.post<{ dateList: MenstruationRecord[] }, null>(
    "/plan-plate/menstruation/submit",
  ),
  confirmOriginalWeight: signedIn.get<{ weightId: string }, null>(
    "/user-center/home/SelfWeight/confirmOriginalWeight",
  ),
  confirmRecoveryWeight: signedIn.get<{ weight: number }, null>(
    "/user-center/home/SelfWeight/confirmRecoverWeight",
  ),
  addDietitianCaseBrowse: open.get<{ id: string }, null>("/user-center/dietitian/addCaseBrowse"),
  getDietitianCase: signedIn.get("/user-center/dietitian/getDietitianCase"),
  getSuccessCaseByDietitian: signedIn.get<
    { dietitianId: string; pageIndex: number; pageSize: number },
    Page<DietitianCase>
  >("/discover-plate/successCase/getSuccessCaseByDietitian"),
  find_reply_findAllOne: signedIn.get<CommentQuery, Page<StudentReview>>(
    "/discover-plate/reply/findAllOne",
  ),
  getMyDieParticulars: signedIn.get<{ id: string }, DietitianProfile>(
    "/user-center/dietitian/getMyDieParticulars",
  ),
  dynamic_pageList: signedIn.post<OwnerQuery, Page<Dynamic>>("/discover-plate/dynamic/pageList"),
  dynamic_details: signedIn.get<{ id: string }, Dynamic | null>("/discover-plate/dynamic/detail"),
  getTomorrowPlan: signedIn.get<NoFields, TomorrowPlan>("/plan-plate/tomorrowPlan/findByToday"),
  tomorrowPlanClockIn: signedIn.post<TomorrowPlanItem[], null>("/plan-plate/tomorrowPlan/clockIn"),
  tomorrowPlanUpdate: signedIn.post<{ id: string; itemList: TomorrowPlanItem[] }, null>(
    "/plan-plate/tomorrowPlan/update",
  ),
  yesterdayClockIn: signedIn.post<YesterdayFeelRecord, null>(
    "/plan-plate/lifeRecord/yesterdayClockIn",
  ),
  findYesterdayFeel: signedIn.get<NoFields, YesterdayFeel | null>(
    "/plan-plate/lifeRecord/findYesterdayFeel",
  ),
  getVideoFallList: open.post<MediaQuery, Page<Media> | null>("/discover-plate/media/list"),
  addVideoFallStatistic: signedIn.get<MediaStatistic, null>("/discover-plate/media/statistic"),
  getVideoFallSharePoster: signedIn.get<
    { id: string },
    { posterList: { qrCodeImagePath: string }[] }
  >("/discover-plate/media/getPoster"),
  insertCollect: signedIn.post<CollectRequest, null>("/discover-plate/collect/insert"),
  getCollectVideo: signedIn.get<{ platformType: 0 }, CollectedVideo[]>(
    "/discover-plate/media/myCollect",
  ),
  commonUploadFile: signedIn.post<{ uploadUrl: string }, UploadResult>(
    "/user-center/upload/uploadFile",
  ),
  getAllRenew: signedIn.get<NoFields, RenewWare[]>("/app-service/product/renew/findAllByRenew"),
  initMajorEvent: signedIn.get("/user-center/admin/majorEvent/init"),
  chatSelectImageOrVideo: signedIn.get<ChatMediaQuery, ChatMediaPage>(
    "/message-inform/admin/adminChatLog/adminSelectImageOrVideo",
  ),
  changeChatInputStatus: signedIn.get<InputStatusReport, null>(
    "/message-inform/chat/currency/showOrCancelInput",
  ),
  loginBindMobile: open.post<LoginMobileBinding, string>("/user-center/login/loginBindMobile"),
  bindingMobileSubmit: signedIn.get<MobileBinding, null>("/user-center/my/bindingMobileSubmit"),
};
