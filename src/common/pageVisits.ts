import { onShow, usePage } from "@/platform/pages";
import type { BdLogEntry } from "@/types/bdLog";
import { bdLog } from "./ults/behaviourLog";

/** Tells the server each time the user comes to see the calling page. */
export function logVisits({
  objectName,
  pageName,
  typeName = "进入",
}: Pick<BdLogEntry, "objectName" | "pageName" | "typeName">) {
  const { route, query } = usePage();
  const { rmdId = null } = query;
  onShow(() =>
    bdLog({
      regionList: ["all"],
      regionNameList: ["全部粗略轨迹"],
      requestWay: 0,
      objectId: route,
      objectType: "page",
      objectName,
      recommendId: rmdId,
      type: "View",
      typeName,
      typeText: "",
      pageName,
      path: route,
      purePath: route,
    }),
  );
}
