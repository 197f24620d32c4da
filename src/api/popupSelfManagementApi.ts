import { open, signedIn } from "./endpoint";
import { orderRecordApi } from "./orderRecordApi";

/** Home notices, self-management report, task progress. */
export const popupSelfManagementApi = {
  getUserPopup: signedIn.get("/app-service/popup/findByUserPopup"),
  finishPopup: signedIn.get("/app-service/popup/finishPopup"),
  toggleRetract: signedIn.get("/app-service/popup/toggleRetract"),
  commitVideo: open.get("/user-center/selfManagement/commitVideo"),
  getUserEffect: signedIn.get("/user-center/selfManagement/effect"),
  getUserExecute: signedIn.get("/user-center/selfManagement/execute"),
  getUserKnowledge: signedIn.get("/user-center/selfManagement/knowledge"),
  getUserSatisfy: signedIn.get("/user-center/selfManagement/satisfy"),
  getUserHabit: signedIn.get("/user-center/selfManagement/habit"),
  getHomePage: signedIn.get("/user-center/selfManagement/homePage"),
  getMyStory: signedIn.get("/user-center/selfManagement/motivation/myStory"),
  getUpload: signedIn.get("/user-center/selfManagement/motivation/upload"),
  nutriologyDelete: signedIn.get("/user-center/selfManagement/nutriology/delete"),
  nutriologyUpload: signedIn.get("/user-center/selfManagement/nutriology/upload"),
  findAllReply: signedIn.get("/discover-plate/reply/findAllOne"),
  taskProgress: signedIn.get("/plan-plate/home/taskProgress"),
  findStaffResult: orderRecordApi.findStaffResult,
  deleteOrderReply: signedIn.get("/order/myOrder/deleteOrderReply"),
};
