/*
 * Checks which value a picker sheet shows and hands on while a ruler in its slot reports to
 * `pick`. The ruler reports 64 by itself as soon as it is mounted, and 65 when it is clicked, so
 * the tests can tell a report at the start from a move by the user.
 */
import { mount } from "@vue/test-utils";
import { expect, test, vi } from "vitest";
import { defineComponent, h, nextTick, onMounted } from "vue";
import PickerSheet from "./picker-sheet.vue";

vi.mock("@/platform/pages", () => ({ usePage: () => ({}) }));

/** Stands at 64 when it is made, and reports that as rulers do. */
const Ruler = defineComponent({
  emits: ["report"],
  setup(_, { emit }) {
    onMounted(() => emit("report", 64));
    return () => h("button", { class: "ruler", onClick: () => emit("report", 65) });
  },
});

async function open(value?: number) {
  const sheet = mount(PickerSheet, {
    props: { show: false, value, unit: "kg" },
    slots: {
      default: ({ pick }: { pick: (value: number) => void }) => h(Ruler, { onReport: pick }),
    },
  });
  const show = async (isShown: boolean) => {
    await sheet.setProps({ show: isShown });
    // `setProps` has already waited for one update; this second wait is for what the ruler's
    // report on mounting changes in turn.
    await nextTick();
  };
  await show(true);
  const tap = (text: string) =>
    sheet
      .findAll("button")
      .find((button) => button.text() === text)
      ?.trigger("click");
  return { sheet, show, tap, shown: () => sheet.get(".value").text() };
}

test("a value that isn't on the ruler stays until the user moves it, and a draft until confirmed", async () => {
  const { sheet, show, tap, shown } = await open(63.5);
  expect(shown()).toBe("63.5kg");
  await tap("确定");
  await sheet.get(".ruler").trigger("click");
  expect(shown()).toBe("65kg");
  await tap("取消");
  // Cancelling adds no event, and the confirmed value is 63.5 although the ruler had reported 64.
  expect(sheet.emitted("confirm")).toEqual([[63.5]]);

  // The 65 was never confirmed, so the sheet opens again with its `value` prop.
  await show(false);
  await show(true);
  expect(shown()).toBe("63.5kg");
});

test("without a value the ruler's start counts, and a page can take each value at once", async () => {
  const { sheet, tap } = await open();
  await tap("确定");
  await sheet.get(".ruler").trigger("click");
  expect(sheet.emitted("confirm")).toEqual([[64]]);
  expect(sheet.emitted("pick")).toEqual([[64], [65]]);
});
