import { signedIn } from "./endpoint";

/** The member's record lists. */
export const recordFileApi = {
  getWeightRecord: signedIn.get("/user-center/my/file/getWeightRecord"),
  getDefecateRecord: signedIn.get("/user-center/my/file/getDefecateRecord"),
  getSleepRecord: signedIn.get("/user-center/my/file/getSleepRecord"),
  getDietRecord: signedIn.get("/user-center/my/file/getDietRecord"),
  getMotionRecord: signedIn.get("/user-center/my/file/get/motion"),
  getDrinkRecord: signedIn.get("/user-center/my/file/getDrinkRecord"),
  getYesterdayRecord: signedIn.get("/user-center/my/file/get/yesterday/feel"),
  getTomorrowRecord: signedIn.get("/user-center/my/file/get/tomorrow/plan"),
  getGirthRecord: signedIn.get("/user-center/my/file/get/girth"),
};
