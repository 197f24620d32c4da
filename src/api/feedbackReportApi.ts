import type { CoinStrategyEntry } from "@/types/bean";
import type { MonthTables, WeekTable, WeightLossGraph } from "@/types/dietReport";
import type { AnsweredDetail } from "@/types/survey";
import type { BmiHistoryEntry, BmiHistoryQuery, StoredBmiRecord } from "@/types/bmi";
import type { CouponLogDetail } from "@/types/coupon";
import type { CaseDetails } from "@/types/successCase";
import type { ReportLog, ReportLogSummary, ReportLogType } from "@/types/reportLog";
import type { Feedback, NewFeedback } from "@/types/feedback";
import type { AnalysisDetail, AnalysisTitle } from "@/types/healthReport";
import type { GuardOffer, GuardRecord, GuardRemainInfo } from "@/types/guardPeriod";
import type { Page } from "@/types/page";
import type { ProductCommentQuery, ProductComments, Reply, ReplyQuery } from "@/types/reply";
import { type NoFields, open, signedIn } from "./endpoint";

/** Feedback tickets, comments, guard periods, BMI records, diet reports. */
export const feedbackReportApi = {
  getCollectionList: signedIn.get<{ pageIndex: number; pageSize: number; type: number }, never[]>(
    "/user-center/collection/selectCollection",
  ),
  getBodyAnalysisDetail: signedIn.get<{ code?: string }, AnalysisDetail | null>(
    "/user-center/customer/satisfaction/get/body/age",
  ),
  getBodyAnalysisTitle: signedIn.get<NoFields, AnalysisTitle[]>(
    "/user-center/customer/satisfaction/getAnalysisReportsCode",
  ),
  getProductCommentCount: open.get("/discover-plate/reply/count"),
  getProductComment: open.get<ProductCommentQuery, ProductComments>(
    "/discover-plate/reply/findAllOne",
  ),
  getBuyGuardInfo: signedIn.get<{ isUsePoint: boolean }, GuardOffer>(
    "/app-service/product/guard/show",
  ),
  getRemainDaysOfGuard: signedIn.get<NoFields, GuardRemainInfo | null>(
    "/user-center/guard/remainDaysOfGuard",
  ),
  getRecordOfGuard: signedIn.get<NoFields, GuardRecord[] | null>(
    "/user-center/guard/recordOfGuard",
  ),
  getSuccessCaseDetail: open.get<{ caseId: string }, CaseDetails>(
    "/user-center/case/getCaseParticulars",
  ),
  getSecondComment: signedIn.get<ReplyQuery, Page<Reply>>("/discover-plate/reply/findAllTow"),
  getBMIRecord: signedIn.get<BmiHistoryQuery, Page<BmiHistoryEntry>>(
    "/user-center/staff/BMIRecord",
  ),
  getBMIRecordById: signedIn.get<{ id: string; type?: "Professional" }, StoredBmiRecord>(
    "/user-center/staff/getBMIRecord",
  ),
  getFeedBack: signedIn.get<{ desc: "" }, Feedback[]>("/app-service/feedback/getFeedback"),
  saveFeedBack: signedIn.post<NewFeedback, null>("/app-service/feedback/saveFeedback"),
  uploadFeedbackImage: signedIn.post("/user-center/feedback/feedbackImages"),
  deleteBmiRecord: signedIn.get<{ id: string }, null>("/user-center/staff/deleteBMIRecord"),
  saveFeedBackLogItem: signedIn.post<{ desc: string; feedbackId: string; mediaList: [] }, string>(
    "/app-service/feedback/saveFeedbackLogItems",
  ),
  updateFeedBackLog: signedIn.get<{ feedbackId: string; index: 1 | 2 }, null>(
    "/app-service/feedback/updateFeedbackLog",
  ),
  getFeedbackById: signedIn.get<{ id: string }, Feedback>("/app-service/feedback/getFeedbackById"),
  selectReportLogList: signedIn.get<{ reportType: ReportLogType }, ReportLogSummary[]>(
    "/app-service/reportLog/selectReportLogList",
  ),
  getReportLogById: signedIn.get<{ id: string }, ReportLog>(
    "/app-service/reportLog/getReportLogById",
  ),
  selectDetailsWeeklyReport: signedIn.get<{ id: string }, WeekTable | null>(
    "/user-center/dietReport/selectDetailsWeeklyReport",
  ),
  selectDetailsMonthlyReport: signedIn.get<
    { id: string },
    { monthReportTableJoins: WeekTable[] | null }
  >("/user-center/dietReport/selectDetailsMonthlyReport"),
  selectGraduationReport: signedIn.get<
    { id: string },
    { monthReportTableJoins: MonthTables[] | null }
  >("/user-center/dietReport/selectGraduationReport"),
  selectWeightLossGraph: signedIn.get<{ id: string }, WeightLossGraph | null>(
    "/user-center/dietReport/selectWeightLossGraph",
  ),
  getThumbUpInfo: signedIn.get("/discover-plate/like/get"),
  strategyPoint: signedIn.get<NoFields, CoinStrategyEntry[]>("/user-center/config/strategyPoint"),
  selectHaveReviewed: signedIn.get<{ id: string }, null>(
    "/user-center/dietReport/selectHaveReviewed",
  ),
  getCouponLogDetail: signedIn.get<{ couponLogId: string }, CouponLogDetail>(
    "/app-service/couponlog/getCouponLogDetail",
  ),
  getCouponTplDetail: signedIn.get<{ couponId: string }, CouponLogDetail>(
    "/app-service/couponlog/getCouponDetail",
  ),
  getSurveyDetail: signedIn.get<{ surveyResultId: string }, AnsweredDetail[] | null>(
    "/user-center/common/tool/getSurveyDetail",
  ),
};
