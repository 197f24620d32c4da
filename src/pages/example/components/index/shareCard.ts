import { landingPath } from "@/common/rmdId";
import { envConfig } from "@/settings/envConfig";

/** How the app presents itself to whom a member recommends it. */
export const shareCard = (rmdId = "") => ({
  title: "推荐你一个好用的减脂记录工具，快来看看吧！",
  path: landingPath(rmdId),
  imageUrl: `${envConfig.imgUrl}share-weapp-cover-reserve.png`,
});
