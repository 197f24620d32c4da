/*
 * Sends entries about the discovery tab to the behaviour log. The other exports build only the
 * part that tells one event from another; logOnFind lays that part over the page's fixed fields
 * and sends the whole.
 */
import { $utils } from "@/common/ults";
import type { BdLogEntry } from "@/types/bdLog";

const PAGE = "pages/example/find-new";

/** An entry of the behaviour log about the tab. */
export function logOnFind(entry: Partial<BdLogEntry>) {
  // The entry is spread last so that it wins: columnChosen, for one, replaces the default pageName
  // with its own.
  $utils.bdLog({
    requestWay: 0,
    objectId: PAGE,
    objectType: "page",
    objectName: "发现",
    recommendId: null,
    pageName: "发现页",
    path: PAGE,
    purePath: PAGE,
    ...entry,
  });
}

const diary = {
  regionList: ["discover", "dynamic"],
  regionNameList: ["发现", "成长日记"],
};

export const touched = (typeText: string): Partial<BdLogEntry> => ({
  ...diary,
  type: "Touch",
  typeName: "点击",
  typeText,
});

export const columnChosen = (name: string): Partial<BdLogEntry> => ({
  ...diary,
  type: "Switch",
  typeName: "切换",
  typeText: `标签页-${name}`,
  pageName: "发现页-成长日记",
});

const tabNames = ["成长日记 ", "成功案例", "视频"];

/**
 * An index beyond the names leaves nothing after the dash.
 */
export const tabChosen = (tab: number): Partial<BdLogEntry> => ({
  regionList: ["discover"],
  regionNameList: ["发现页"],
  type: "Switch",
  typeName: "切换",
  typeText: `顶部标签页-${tabNames[tab] ?? ""}`,
});

export const visited: Partial<BdLogEntry> = {
  regionList: ["all"],
  regionNameList: ["全部粗略轨迹"],
  type: "View",
  typeName: "进入",
  typeText: "",
};
