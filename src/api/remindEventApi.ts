import type {
  DrinkReminder,
  Reminder,
  ReminderForm,
  ReminderIds,
  Reminders,
  Switch,
} from "@/types/reminder";
import type { PhoneReport } from "@/types/account";
import type { BdLogEntry } from "@/types/bdLog";
import type { ConsultDecision } from "@/types/chat";
import type { ChatLogReceipt } from "@/types/commonMsg";
import type { ComparedFoods, FoodRecord } from "@/types/food";
import type { CurrentMajorEvent, FinishedMajorEvent, MajorEvent } from "@/types/majorEvent";
import type { InformType, NoticeCounts, NoticeLogItem, NoticeReading } from "@/types/noticeLog";
import type { ProxyOrder } from "@/types/boughtMembership";
import type { PaidOrder } from "@/types/order";
import type { Page } from "@/types/page";
import type { HomeProduct, Product } from "@/types/product";
import type {
  AlbumDirectionQuery,
  AlbumEntry,
  AlbumPage,
  AlbumQuery,
  PersonalHomepage,
} from "@/types/personalHomepage";
import type {
  PosterRequest,
  PosterTpl,
  PosterTplType,
  ShareCount,
  SharedPage,
} from "@/types/share";
import type { AgreementType } from "@/types/serverText";
import type { Slide, SlideRequest } from "@/types/slide";
import type { SnsRemindRequest } from "@/types/snsRemind";
import type { DynamicForm, UserIdentity } from "@/types/dynamic";
import type { CommentQuery, Reply } from "@/types/reply";
import { type NoFields, open, signedIn } from "./endpoint";

/** Key tasks, reminders, messages, behaviour log, share counts, posters. */
export const remindEventApi = {
  majorEvent_homeShow: open.get<NoFields, CurrentMajorEvent>("/user-center/majorEvent/homeShow"),
  majorEvent_setFinishStatusByVideoOrTask: open.get<
    { id: string; isFinishWatchVideo: true },
    FinishedMajorEvent
  >("/user-center/majorEvent/setFinishStatusByVideoOrTask"),
  majorEvent_showDetails: open.get<{ id: string }, MajorEvent>(
    "/user-center/majorEvent/showDetails",
  ),
  majorEvent_showListByNewbie: open.get<NoFields, MajorEvent[]>(
    "/user-center/majorEvent/showListByNewbie",
  ),
  user_updateUserInfo: signedIn.post<PhoneReport, null>("/user-center/user/updateUserInfo"),
  food_compare: signedIn.get<{ id1: string; id2: string }, ComparedFoods>(
    "/app-service/food/compare",
  ),
  food_details: signedIn.get<{ id: string }, FoodRecord>("/app-service/food/details"),
  order_proxyOrder_getById: signedIn.get<{ id: string }, ProxyOrder>("/order/proxyOrder/getById"),
  order_proxyOrder_getPhoneCode: signedIn.get<{ id: string }, null>(
    "/order/proxyOrder/getPhoneCode",
  ),
  order_proxyOrder_activateByCode: signedIn.get<{ id: string; code: string }, { orderId: string }>(
    "/order/proxyOrder/activateByCode",
  ),
  messageInform_chatLogReceive_getSwitch: signedIn.get<NoFields, boolean>(
    "/message-inform/chatLogReceive/getSwitch",
  ),
  messageInform_chatLogReceive_receive: signedIn.post<ChatLogReceipt, null>(
    "/message-inform/chatLogReceive/receive",
  ),
  user_userReserveVipService: signedIn.get<{ dateStr: string }, null>(
    "/user-center/app/vipInfo/userReserveVipService",
  ),
  home_getHomeListByType: open.get<NoFields, HomeProduct[]>(
    "/app-service/product/getHomeListByType",
  ),
  getProductByScene: open.get<{ scene: string }, Product[] | null>(
    "/app-service/product/getProductByScene",
  ),
  user_confirmDietitian: open.get<{ dietitianId: string }, null>(
    "/user-center/app/vipInfo/confirmDietitian",
  ),
  selectAgreement: open.get<{ type: AgreementType }, { text: string | null }>(
    "/app-service/duvIzeAgreement/selectAgreement",
  ),
  replyFindAllOne: signedIn.get<CommentQuery, Page<Reply>>("/discover-plate/reply/findAllOne"),
  replyCount: signedIn.get("/discover-plate/reply/count"),
  selectSlide: signedIn.get<SlideRequest, Slide[]>("/app-service/slide/selectSlide"),
  selectInformTypeToolCount: signedIn.get<NoFields, NoticeCounts>(
    "/user-center/messageCenter/selectInformTypeToolCount",
  ),
  selectUserLog: signedIn.get<
    { informType: InformType; index: number; max: number },
    Page<NoticeLogItem>
  >("/user-center/messageCenter/selectUserLog"),
  updateLogRead: signedIn.get<NoticeReading, null>("/user-center/messageCenter/updateLogRead"),
  selectKeFuInfo: open.get("/app-service/keFu/selectKeFuInfo"),
  relationWe: open.get<{ type: 0 | 1 }, string>("/user-center/business/relationWe"),
  applyPay_orderInfo: open.get<{ orderId: string }, PaidOrder>("/order/applyPay/orderInfo"),
  lightPublicWelfare_delComment: signedIn.get("/user-center/lightPublicWelfare/delComment"),
  lightPublicWelfare_replyToComment: signedIn.post(
    "/user-center/lightPublicWelfare/replyToComment",
  ),
  lightPublicWelfare_reviewArticle: signedIn.post("/user-center/lightPublicWelfare/reviewArticle"),
  lightPublicWelfare_selectPackageAddressLog: signedIn.get(
    "/user-center/lightPublicWelfare/selectPackageAddressLog",
  ),
  lightPublicWelfare_selectPackageAddressLogDetails: signedIn.get(
    "/user-center/lightPublicWelfare/selectPackageAddressLogDetails",
  ),
  lightPublicWelfare_selectViewComments: signedIn.get(
    "/user-center/lightPublicWelfare/selectViewComments",
  ),
  lightPublicWelfare_selectViewCommentsReply: signedIn.get(
    "/user-center/lightPublicWelfare/selectViewCommentsReply",
  ),
  bdLog_saveDBlog: open.post<BdLogEntry, null>("/user-center/bdLog/saveDBlog"),
  bindRmdId: open.get<{ rmdId: string }, SharedPage>("/user-center/home/bindRmdId"),
  delDrinkRemindService: signedIn.get<ReminderIds, null>(
    "/user-center/remindService/delDrinkRemindService",
  ),
  delRemindService: signedIn.get<ReminderIds, null>("/user-center/remindService/delRemindService"),
  getUserRemindService: signedIn.get<NoFields, Reminders>(
    "/user-center/remindService/getUserRemindService",
  ),
  getUserRemindServiceById: signedIn.get<ReminderIds, Reminder>(
    "/user-center/remindService/getUserRemindServiceById",
  ),
  getUserDrinkRemindServiceById: signedIn.get<ReminderIds, DrinkReminder>(
    "/user-center/remindService/getUserDrinkRemindServiceById",
  ),
  saveDrinkRemindService: signedIn.post<ReminderForm, null>(
    "/user-center/remindService/saveDrinkRemindService",
  ),
  saveRemindService: signedIn.post<ReminderForm, null>(
    "/user-center/remindService/saveRemindService",
  ),
  updateAllStartOrClose: signedIn.get<{ status: Switch }, null>(
    "/user-center/remindService/updateAllStartOrClose",
  ),
  updateDrinkRemindService: signedIn.post<ReminderForm, null>(
    "/user-center/remindService/updateDrinkRemindService",
  ),
  updateDrinkStatusRemindService: signedIn.get<{ status: Switch; remindDrinkId: string }, null>(
    "/user-center/remindService/updateDrinkStatusRemindService",
  ),
  updateDrinksAllStartOrClose: signedIn.get(
    "/user-center/remindService/updateDrinksAllStartOrClose",
  ),
  updateRemindService: signedIn.post<ReminderForm, null>(
    "/user-center/remindService/updateRemindService",
  ),
  updateStatusRemindService: signedIn.get<{ status: Switch; remindId: string }, null>(
    "/user-center/remindService/updateStatusRemindService",
  ),
  getTokenOnLineStatus: signedIn.get<NoFields, boolean>(
    "/message-inform/chat/currency/getTokenOnLineStatus",
  ),
  getQYWXCustomerServiceInfo: signedIn.get<NoFields, ConsultDecision>(
    "/user-center/myInstitution/getQYWXCustomerServiceInfo",
  ),
  rewardRecommendConsultAndBoundAgent: signedIn.post<NoFields, null>(
    "/user-center/recommendApp/rewardRecommendConsultAndBoundAgent",
  ),
  userCenter_recommendApp_getRecommendEnsure: signedIn.get<
    { objectId: string; type: string },
    { id: string } | null
  >("/user-center/recommendApp/getRecommendEnsure"),
  userCenter_recommendApp_plusShareCount: signedIn.get<ShareCount, null>(
    "/user-center/recommendApp/plusShareCount",
  ),
  discoverPlate_dynamic_save: signedIn.post<DynamicForm, string>("/discover-plate/dynamic/save"),
  discoverPlate_dynamic_delete: signedIn.get<{ id: string }, null>(
    "/discover-plate/dynamic/delete",
  ),
  userCenter_user_getUserIdentity: signedIn.get<
    { userObjectId: string; userObjectType: "User" },
    UserIdentity | null
  >("/user-center/user/getUserIdentity"),
  userCenter_user_getUserIdentityList: signedIn.get("/user-center/user/getUserIdentityList"),
  userCenter_personalHomepage_details: signedIn.get<{ userId: string }, PersonalHomepage | null>(
    "/user-center/personalHomepage/details",
  ),
  userCenter_personalHomepage_selectAlbumByPage: signedIn.post<AlbumQuery, AlbumPage>(
    "/user-center/personalHomepage/selectAlbumByPage",
  ),
  userCenter_personalHomepage_selectAlbumByPageByDirection: signedIn.post<
    AlbumDirectionQuery,
    AlbumEntry[]
  >("/user-center/personalHomepage/selectAlbumByPageByDirection"),
  userCenter_user_getUserIdentityListByUserId: signedIn.get<
    { identityCategory: "MainIdentity" },
    UserIdentity[] | null
  >("/user-center/user/getUserIdentityListByUserId"),
  appService_posterTpl_getByType: signedIn.get<
    { type: PosterTplType },
    { posterList: PosterTpl[] }
  >("/app-service/posterTpl/getByType"),
  userCenter_poster_sharePosterOne: signedIn.post<PosterRequest, { poster: string }>(
    "/user-center/poster/sharePosterOne",
  ),
  discoverPlate_dynamic_addSnsRemind: signedIn.post<SnsRemindRequest, null>(
    "/discover-plate/dynamic/addSnsRemind",
  ),
  discoverPlate_dynamic_clearSnsRemind: signedIn.post<SnsRemindRequest, null>(
    "/discover-plate/dynamic/clearSnsRemind",
  ),
  discoverPlate_dynamic_cancelSnsRemind: signedIn.post<SnsRemindRequest, null>(
    "/discover-plate/dynamic/cancelSnsRemind",
  ),
};
