import { expect, test, vi } from "vitest";
import type { Reply } from "@/types/reply";
import { likeComment } from "./liking";

const { $http } = vi.hoisted(() => ({ $http: vi.fn() }));
vi.mock("@/api", async (importOriginal) => ({ ...(await importOriginal<object>()), $http }));
vi.mock("@/platform/overlays", () => ({ showToast: vi.fn() }));

test.each([
  ["Media", true, { objectName: "Media", toUserType: 0 }],
  ["Media", false, { objectName: "谢谢教练", toUserType: 1 }],
  ["Case", true, { objectName: "谢谢教练", toUserType: 0 }],
  ["Case", false, { objectName: "谢谢教练", toUserType: 1 }],
])("a like of a dietitian's words on a %s, listed: %s", async (objectType, isListed, sent) => {
  $http.mockResolvedValue({ code: 200, data: { likeStatus: 1 } });
  const comment = { id: "c", objectType, content: "谢谢教练", userType: 2 } as Reply;
  await likeComment(comment, isListed);
  expect($http).toHaveBeenLastCalledWith(expect.anything(), expect.objectContaining(sent));
});
