import { $baseUrl, $http, answered, messageOf } from "@/api";
import { appEvents } from "@/common/appEvents";
import { createUploads } from "@/common/fileUploads";
import { $utils } from "@/common/ults";
import { mealNames } from "@/features/meals/mealKinds";
import { hideLoading, showLoading } from "@/platform/overlays";
import { moveAfter, usePage } from "@/platform/pages";
import { useUserStore } from "@/store";
import type { readClockInQuery } from "./clockInQuery";

/** Sends a meal with its photos, and leaves the page once it has arrived. */
export function useClockIn({ kind, dayType, date }: ReturnType<typeof readClockInQuery>) {
  const page = usePage();
  const user = useUserStore();
  const upload = createUploads({ folder: "up/match/", failure: "上传图片时发生错误:" });

  /** Members go where their dietitian answers. */
  const leave = () =>
    user.userInfo?.userType === 1
      ? $utils.pathRouterBack()
      : $utils.uniRouter({ url: "/pages/chat/index/index" }, "redirect");

  async function send(photos: string[], foodText: string) {
    const clockInPathList = await upload(photos);
    if (!clockInPathList) return false;
    const reply = await answered(
      $http($baseUrl.menuClockIn, {
        name: mealNames[kind],
        clockInDesc: foodText,
        clockInPathList,
        dateType: dayType,
        selectDate: date,
        outEat: false,
      }),
    );
    if (reply.code !== 200) $utils.showToast(`餐单打卡发生错误:${messageOf(reply.data)}`);
    return reply.code === 200;
  }

  return async (photos: string[], foodText: string) => {
    showLoading({ title: "上传图片中" });
    const hasArrived = await send(photos, foodText);
    hideLoading();
    if (!hasArrived) return;
    $utils.showToast("打卡成功", "success", 1000);
    appEvents.emit("mealsChanged", undefined);
    await moveAfter(page, 1500, leave);
  };
}
