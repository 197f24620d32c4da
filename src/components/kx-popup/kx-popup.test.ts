/*
 * Mounts the popup, taps its buttons by their text and compares the events it emits with those a
 * page relies on. The test plays the page: it sets `nshow` itself and doesn't answer
 * `update:nshow`, so the popup has to cope with a flag that stays up.
 */
import { mount } from "@vue/test-utils";
import { expect, test, vi } from "vitest";
import PopCard from "../pop-card/pop-card.vue";
import KxPopup from "./kx-popup.vue";

vi.mock("@/platform/pages", () => ({ usePage: () => ({}) }));

const order = { code: "btnDeleteOrder", orderId: "7" };

function ask(props: object) {
  const dialog = mount(KxPopup, { props: { nshow: false, kxDataInput: order, ...props } });
  const tap = (text: string) =>
    dialog
      .findAll("button")
      .find((button) => button.text() === text)
      ?.trigger("click");
  return { dialog, tap };
}

test("hands the record back, and follows a page that lowers the flag itself", async () => {
  const { dialog, tap } = ask({});
  // A popup mounted closed already emits one closing event, without a record.
  expect(dialog.emitted()).toEqual({ closeKxPopup: [[undefined]] });

  await dialog.setProps({ nshow: true });
  await tap("确定");
  expect(dialog.emitted("confirmKxPopup")).toEqual([[order]]);
  // The card is down although the page's flag is still true.
  expect(dialog.getComponent(PopCard).props("show")).toBe(false);

  // The flag has to fall before it can rise again; true after true would be no change to react to.
  await dialog.setProps({ nshow: false });
  await dialog.setProps({ nshow: true });
  await tap("取消");
  // At the start, after the confirmation, and twice for the refusal: with it, and with the flag.
  expect(dialog.emitted("closeKxPopup")).toEqual([[undefined], [order], [order], [order]]);
  // One for each button that was tapped.
  expect(dialog.emitted("update:nshow")).toEqual([[false], [false]]);
});

test("an emptied question stays on the card, and an empty button text gives the usual one", async () => {
  const { dialog } = ask({ nshow: true, contentInput: "确认删除？", cancelText: "" });
  await dialog.setProps({ contentInput: "" });
  expect(dialog.text()).toContain("确认删除？取消确定");
});
