import { expect, test, vi } from "vitest";
import type { CurveRequest } from "@/types/weightRecord";
import { useWeightCurve } from "./useWeightCurve";

const { $http } = vi.hoisted(() => ({ $http: vi.fn() }));
vi.mock("@/api", async (original) => ({ ...(await original<object>()), $http }));

const period = (type: CurveRequest["type"]) => ({ starDateTime: "", endDateTime: "", type });

test("a curve that is lost leaves no other period's in its place", async () => {
  const { curve, hasFailed, load } = useWeightCurve();
  $http.mockResolvedValueOnce({ code: 200, data: [] });
  await load(period(0));

  $http.mockRejectedValue(new Error());
  await load(period(0));
  expect(curve.value?.period.type).toBe(0);
  expect(hasFailed.value).toBe(false);
  await load(period(1));
  expect(curve.value).toBeUndefined();
  expect(hasFailed.value).toBe(true);
});
