import type {
  DefecateDay,
  DietDay,
  LifeRecordRequest,
  TomorrowRecord,
  WaterDay,
  WeightRecord,
  YesterdayRecord,
} from "@/types/lifeRecord";
import type { Page } from "@/types/page";
import { signedIn } from "./endpoint";

/** The member's record lists. */
export const recordFileApi = {
  getWeightRecord: signedIn.get<LifeRecordRequest, Page<WeightRecord>>(
    "/user-center/my/file/getWeightRecord",
  ),
  getDefecateRecord: signedIn.get<LifeRecordRequest, Page<DefecateDay>>(
    "/user-center/my/file/getDefecateRecord",
  ),
  getSleepRecord: signedIn.get("/user-center/my/file/getSleepRecord"),
  getDietRecord: signedIn.get<LifeRecordRequest, Page<DietDay>>(
    "/user-center/my/file/getDietRecord",
  ),
  getMotionRecord: signedIn.get("/user-center/my/file/get/motion"),
  getDrinkRecord: signedIn.get<LifeRecordRequest, Page<WaterDay>>(
    "/user-center/my/file/getDrinkRecord",
  ),
  getYesterdayRecord: signedIn.get<LifeRecordRequest, Page<YesterdayRecord>>(
    "/user-center/my/file/get/yesterday/feel",
  ),
  getTomorrowRecord: signedIn.get<LifeRecordRequest, Page<TomorrowRecord>>(
    "/user-center/my/file/get/tomorrow/plan",
  ),
};
