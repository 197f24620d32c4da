import type { TaskProgress } from "@/types/taskProgress";
import type { UserPopup } from "@/types/userPopup";
import { type NoFields, open, signedIn } from "./endpoint";

/** Home notices, self-management report, task progress. */
export const popupSelfManagementApi = {
  getUserPopup: signedIn.get<NoFields, UserPopup[]>("/app-service/popup/findByUserPopup"),
  finishPopup: signedIn.get<{ id: string }, null>("/app-service/popup/finishPopup"),
  toggleRetract: signedIn.get<{ id: string }, null>("/app-service/popup/toggleRetract"),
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
  taskProgress: signedIn.get<NoFields, TaskProgress>("/plan-plate/home/taskProgress"),
  deleteOrderReply: signedIn.get("/order/myOrder/deleteOrderReply"),
};
