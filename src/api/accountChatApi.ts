/*
 * Describes operations as plain data; nothing is sent from here. Each entry ties a key to a path,
 * a method and an auth flag: open sets the flag to false, signedIn to true. The type arguments
 * name the request and the reply for the compiler and leave no trace at run time, so a wrong one
 * shows up as a wrong value in the caller, not as an error here. Entries without them take any
 * object and answer unknown, which a caller must narrow. The table is spread into $baseUrl
 * together with its siblings, so a key must not occur in another table.
 */
import type { DietReport, DietReportSummary, DietReportType } from "@/types/dietReport";
import type {
  CodeLogin,
  MobileNumber,
  PasswordLogin,
  PasswordReset,
  VipType,
  WeChatBinding,
  WeChatLogin,
} from "@/types/account";
import type {
  ChatFile,
  ChatItem,
  ChatLogPage,
  ChatLogQuery,
  ChatSearch,
  ChatTable,
  ChatText,
  FloatingChat,
} from "@/types/chat";
import type { MemberStatus, StaffInfo, TeacherInfo } from "@/types/membership";
import type { AddressForm, AddressVo } from "@/types/address";
import type { NewOrder, PayByMoneyRequest, PayOrderInfo, PayOrderRequest } from "@/types/checkout";
import type { BeanFilter, BeanLedger } from "@/types/bean";
import type { CouponLog, CouponQuery } from "@/types/coupon";
import type { DietitianChoice } from "@/types/dietitian";
import type { MedalGroup, MedalKind } from "@/types/medal";
import type { Page } from "@/types/page";
import type { InstitutionItem } from "@/types/institution";
import type { ProductDetail, SpecAnswer, SpecRequest } from "@/types/product";
import type { PersonalCenter } from "@/types/personalCenter";
import type { AboutText } from "@/types/serverText";
import type { PayRequest } from "@/types/payment";
import type {
  FinancialDetails,
  RealNameAuth,
  RealNameRequest,
  WithdrawRecord,
} from "@/types/wallet";
import { type NoFields, open, signedIn } from "./endpoint";

/**
 * The paging fields that financialDetails, withdrawDetail and myPoint share. financialDetails
 * takes them as they are; the other two add a filter by intersection, WithdrawStatus for
 * withdrawals and inOrOut for beans. A field added here therefore becomes required in the calls of
 * all three. They are GET operations, so the values travel as text in the query: page 2 goes out
 * as pageIndex=2&pageSize=20. couponList and dieList page by types of their own and don't follow a
 * change made here.
 */
interface LedgerQuery {
  /**
   * Counts pages, not rows. The type is a plain number, so the compiler lets zero, negative
   * numbers and fractions through; the caller has to keep the value sensible.
   */
  pageIndex: number;
  /**
   * A literal type: the compiler takes 20 and no other number, so the three ledgers are read in
   * equal steps. A variable declared with let widens to number and is refused, while a const of 20
   * fits. Code that works out whether more pages follow has to count with the same 20: 45 rows
   * make three pages, the last with 5. dieList differs, as its pageSize is any number and its
   * caller chooses.
   */
  pageSize: 20;
}

/** Sign-in, passwords, wallet and beans, dietitian, delivery addresses, chat, payment. */
export const accountChatApi = {
  selectDietReportBat: signedIn.get<
    { type: DietReportType; page: number; size: number },
    Page<DietReportSummary>
  >("/user-center/dietReport/selectDietReportBat"),
  selectDietReportDetails: signedIn.get<{ id: string }, DietReport>(
    "/user-center/dietReport/selectDietReportDetails",
  ),
  selectTeacherSummedUp: signedIn.get<{ id: string }>(
    "/user-center/dietReport/selectTeacherSummedUp",
  ),
  selectMyMedalCount: signedIn.get<NoFields, number>("/user-center/medal/selectMyMedalCount"),
  selectMyMedalName: signedIn.get<{ name: MedalKind }, MedalGroup[]>(
    "/user-center/medal/selectMyMedalName",
  ),
  interests: open.get("/user-center/my/get/rights/interests"),
  rate: open.get("/user-center/my/punch/rate"),
  fatMsg: signedIn.get<NoFields, MemberStatus>("/user-center/my/myReduceFatMessage"),
  showPersonalProperty: signedIn.get<NoFields, { point?: number | null }>(
    "/user-center/my/gain/showPersonalProperty",
  ),
  staffInfo: open.get<NoFields, StaffInfo | null>("/user-center/staff/staffInfo"),
  successfulCase: open.get("/user-center/my/fnPageExclusive/successfulCase"),
  dieMy: open.get<NoFields, TeacherInfo | null>("/user-center/dietitian/getMyDietitian"),
  sendLoginPhoneCode: open.get<MobileNumber, null>("/user-center/login/sendLoginPhoneCode"),
  bindingMobileCode: open.get<MobileNumber, null>("/user-center/login/bindingMobileCode"),
  resetPwdPhoneCode: open.get<MobileNumber, null>("/user-center/user/password/resetPwdPhoneCode"),
  resetPwd: open.post<PasswordReset, null>("/user-center/user/password/resetPwd"),
  accountPasswordLogin: open.post<PasswordLogin, string>("/user-center/login/accountPasswordLogin"),
  exitLogin: open.get<NoFields, null>("/user-center/login/exitLogin"),
  codeLogin: open.post<CodeLogin, string>("/user-center/login/mobileAndPhoneCodeLogin"),
  isBindingWX: open.get("/user-center/login/isBindingWX"),
  selectAbout: open.get<{ type: string }, AboutText>("/user-center/login/selectAbout"),
  wxLogIn: open.post<WeChatLogin, string>("/user-center/login/wxLogIn"),
  selectIsTelAndPwd: open.get("/user-center/login/selectIsTelAndPwd"),
  personalCenter: signedIn.get<NoFields, PersonalCenter>("/user-center/my/myPersonalCenterSet"),
  setPwd: signedIn.get<{ pwd: string }, null>("/user-center/user/password/setPwd"),
  updatePwd: signedIn.get<{ oldPwd: string; pwd: string }, null>(
    "/user-center/user/password/updatePwd",
  ),
  bindingWeChat: signedIn.post<WeChatBinding, null>("/user-center/login/bindingWeChat"),
  headPortrait: open.post<object, string>("/user-center/my/images"),
  queryAuthentication: signedIn.get<NoFields, RealNameAuth | null>(
    "/user-center/my/gain/queryAuthentication",
  ),
  identityAuthentication: signedIn.post<RealNameRequest, null>(
    "/user-center/my/gain/identityAuthentication",
  ),
  financialDetails: signedIn.get<LedgerQuery, FinancialDetails>(
    "/user-center/my/gain/financialDetails",
  ),
  withdrawDetail: signedIn.get<LedgerQuery & { WithdrawStatus: number }, Page<WithdrawRecord>>(
    "/user-center/my/gain/withdrawDetail",
  ),
  withdraw: signedIn.post<{ withdrawalAmount: string; note: string }, null>(
    "/user-center/my/gain/withdraw",
  ),
  couponList: signedIn.get<CouponQuery, Page<CouponLog>>("/app-service/couponlog/get"),
  myPointProportion: signedIn.get("/user-center/my/gain/myPointProportion"),
  myPoint: signedIn.get<LedgerQuery & { inOrOut: BeanFilter }, BeanLedger>(
    "/user-center/my/gain/myPoint",
  ),
  receiveCoupon: signedIn.get<{ couponId: string }, null>("/user-center/my/gain/get/update"),
  myInstitution_findBySelf: signedIn.get<NoFields, InstitutionItem[] | null>(
    "/user-center/myInstitution/findBySelf",
  ),
  myInstitution_switchInstitution: signedIn.post<{ institutionId: string }, string>(
    "/user-center/myInstitution/switchInstitution",
  ),
  dieList: signedIn.get<{ pageIndex: number; pageSize: number }, Page<DietitianChoice>>(
    "/user-center/dietitian/getDietitianList",
  ),
  addApply: signedIn.post<{ dietitianId: string; notes: string; nowDietitianId: string }, null>(
    "/user-center/die/addApply",
  ),
  productDetail: open.get<{ productId?: string }, ProductDetail>(
    "/app-service/product/productDetail",
  ),
  productCoupon: signedIn.get<{ couponId: string }, null>("/app-service/couponlog/receiveCoupon"),
  chatEntrance: signedIn.post("/message-inform/chat/chatEntrance"),
  updateHasRead: signedIn.get<{ chatTableId: string; source: 1 }, null>(
    "/message-inform/app/restsChatMethod/appUpdateChatLogReadStatus",
  ),
  sendMsgText: signedIn.post<ChatText, ChatItem>("/message-inform/app/appSendChatLog/sendMsgText"),
  sendMsgFile: signedIn.post<ChatFile, ChatItem>("/message-inform/app/appSendChatLog/sendMsgFile"),
  sendLocation: signedIn.post("/message-inform/app/appSendChatLog/sendLocation"),
  withdrawMsg: signedIn.get<{ chatLogId: string; source: "DUVIZE" }, null>(
    "/message-inform/app/restsChatMethod/withdrawChatLog",
  ),
  selectChatLogWhereCondition: signedIn.post("/message-inform/chat/selectChatLogWhereCondition"),
  selectUnreadMsgCount: signedIn.get("/message-inform/chat/selectUnreadMsgCount"),
  selectAppFloatingWindow: signedIn.get<NoFields, FloatingChat | null>(
    "/message-inform/app/chatTable/selectAppFloatingWindow",
  ),
  selectUserChatTable: signedIn.get<{ instId: string }, ChatTable[]>(
    "/message-inform/app/chatTable/selectUserChatTable",
  ),
  appUpdateChatLogAllReadStatus: signedIn.get<{ chatTableIdList: string[] }, null>(
    "/message-inform/app/restsChatMethod/appUpdateChatLogAllReadStatus",
  ),
  selectUserIsExistUnread: signedIn.get<NoFields, boolean>(
    "/message-inform/app/chatTable/selectUserIsExistUnread",
  ),
  selectChatLogMsg: signedIn.post<ChatLogQuery, ChatLogPage>(
    "/message-inform/app/chatLog/selectChatLogMsg",
  ),
  selectHistoryChatLogMsg: signedIn.post<ChatSearch, ChatLogPage>(
    "/message-inform/app/chatLog/selectHistoryChatLogMsg",
  ),
  delMsg: signedIn.get<{ chatLogId: string; source: "DUVIZE" }, null>(
    "/message-inform/app/restsChatMethod/delUnilateralLogMsg",
  ),
  speedinessClockIn: signedIn.get("/message-inform/chat/speedinessClockIn"),
  selectUserVipTypeInfo: signedIn.get<NoFields, { vipType: VipType } | null>(
    "/message-inform/app/restsChatMethod/selectUserVipTypeInfo",
  ),
  selectSpecs: open.post<SpecRequest, SpecAnswer>("/app-service/product/getSpecs"),
  showPayOrder: signedIn.post<PayOrderRequest, PayOrderInfo>("/app-service/product/showPayOrder"),
  allAddress: signedIn.get<NoFields, AddressVo[]>("/app-service/product/allAddress"),
  addAddress: signedIn.post<AddressForm, string>("/app-service/product/addAddress"),
  updateAddress: signedIn.post<AddressForm, null>("/app-service/product/updateAddress"),
  deleteAddress: signedIn.get<{ addressId: string }, null>("/app-service/product/deleteAddress"),
  wxPay: signedIn.post<PayRequest>("/pay/wxPay/createOrder"),
  aliPay: signedIn.post<PayRequest>("/pay/wxPay/createOrder"),
  payByMoney: signedIn.post<PayByMoneyRequest, NewOrder>("/order/applyPay/payByMoney"),
  showSuccess: signedIn.get("/pay/pay/showSuccess"),
};
