import { beforeEach, expect, test, vi } from "vitest";
import { wait } from "@/common/wait";
import type { SpecCount } from "@/types/product";
import { createSpecChoice } from "./specChoice";

const { $http, showToast } = vi.hoisted(() => ({ $http: vi.fn(), showToast: vi.fn() }));
vi.mock("@/api", () => ({
  $http,
  $baseUrl: {},
  answered: (request: unknown) => request,
  messageOf: String,
}));
vi.mock("@/common/ults", () => ({ $utils: { showToast } }));

const value = (id: string) => ({ id, name: id });
const unit = (id: string, stock = 5) => ({ id, price: 10, isStock: true, stock });
const found = (id: string, stock?: number) => ({ code: 200, data: { spec: unit(id, stock) } });

/** A product whose answers the test gives itself, in any order. */
function setUp({ isSpec = 1 as SpecCount, isEager = false } = {}) {
  const answers: ((reply: object) => void)[] = [];
  $http.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const onUnit = vi.fn();
  const choice = createSpecChoice({ product: () => ({ id: "p", isSpec }), onUnit, isEager });
  async function answer(request: number, reply: object) {
    answers[request]?.(reply);
    await wait(0);
  }
  return { choice, onUnit, answer };
}
beforeEach(() => vi.resetAllMocks());

test("only the unit of the marked values can be bought, whatever comes late or fails", async () => {
  const { choice, onUnit, answer } = setUp();
  void choice.choose(0, value("a"));
  void choice.choose(0, value("b"));
  await answer(1, found("B"));
  await answer(0, found("A"));
  expect(choice.unit.value?.id).toBe("B");
  expect(onUnit.mock.calls).toEqual([[unit("B")]]);

  void choice.choose(0, value("c"));
  expect([choice.unit.value, choice.answer.value?.spec?.id]).toEqual([undefined, "B"]);
  await answer(2, { code: 501, data: "暂时不行" });
  expect([choice.unit.value, choice.answer.value]).toEqual([undefined, undefined]);
});

test("a complete choice is asked for again when its price may have changed", async () => {
  const { choice, answer } = setUp();
  choice.askAgain();
  expect($http).not.toHaveBeenCalled();
  void choice.choose(0, value("a"));
  await answer(0, found("A"));
  choice.askAgain();
  expect(choice.unit.value).toBeUndefined();
  await answer(1, { code: 200, data: { spec: unit("A"), realPrice: 8 } });
  expect([choice.unit.value?.id, choice.answer.value?.realPrice]).toEqual(["A", 8]);
});

test("the mall asks for complete choices alone; what is sold out or taken back isn't bought", async () => {
  const { choice, onUnit, answer } = setUp({ isSpec: 2 });
  void choice.choose(1, value("x"));
  expect($http).not.toHaveBeenCalled();
  void choice.choose(0, value("a"));
  expect($http.mock.calls[0]?.[1]).toMatchObject({
    specsIdOne: "a",
    specsIdTwo: "x",
    specsIdThree: null,
  });
  await answer(0, found("AX", 0));
  expect(showToast).toHaveBeenCalledWith("库存不足");
  expect([choice.unit.value, onUnit.mock.calls]).toEqual([undefined, []]);

  void choice.choose(0, value("b"));
  choice.takeBack(1);
  await answer(1, found("BX"));
  expect([choice.unit.value, choice.isReported.value]).toEqual([undefined, false]);
});

test("a renewal asks at every tap, and keeps its unit when that leads nowhere", async () => {
  const { choice, onUnit, answer } = setUp({ isSpec: 2, isEager: true });
  void choice.choose(0, value("a"));
  await answer(0, { code: 200, data: { spec: null } });
  void choice.choose(1, value("x"));
  await answer(1, found("AX"));
  void choice.choose(1, value("y"));
  await answer(2, { code: 500, data: undefined });
  expect(choice.answer.value?.spec?.id).toBe("AX");
  expect(onUnit).toHaveBeenCalledTimes(1);
});
