import { expect, test } from "vitest";
import type { NewVersionData } from "@/types/update";
import { updateStep } from "./updateRule";

const items = [{ url: "/a", version: "2" }];
const installApk = { url: "/b", version: "3", skipType: 0 };

test.each<[string, NewVersionData, unknown]>([
  ["android", { updateType: 2, items, installApk }, undefined],
  ["android", { updateType: 0, items }, { kind: "hot", packages: items }],
  ["ios", { updateType: 0 }, undefined],
  ["android", { updateType: 1, installApk }, { kind: "install", package: installApk }],
  [
    "android",
    { updateType: 1, installApk: { ...installApk, skipType: 1 } },
    { kind: "outside", url: "/b" },
  ],
  ["ios", { updateType: 1, installApk }, { kind: "outside", url: "/b" }],
  ["android", { updateType: 1, installApk: { ...installApk, url: "" } }, undefined],
  ["android", { updateType: 1 }, undefined],
])("%s is offered %j", (platform, offer, step) => {
  expect(updateStep(offer, platform)).toEqual(step);
});
