/*
 * Tries out sharing on a stubbed browser: `holdPhone` replaces the share sheet and the network,
 * and the tests check what reached the sheet or how the sharing ended. What the user would see is
 * read from the overlays' own state, `slot` for the toast and `modals` for the question.
 */
import { afterEach, expect, test, vi } from "vitest";
import { modals } from "../../overlays/modal";
import { slot } from "../../overlays/slot";
import { CANCELLED, type ShareContent } from "../phone";
import { browserChatProvider } from "./chatProvider";

afterEach(() => vi.unstubAllGlobals());

/** A phone whose share sheet ends so, one time after the other. */
function holdPhone(...ends: (string | undefined)[]) {
  const share = vi.fn<(data: ShareData) => Promise<void>>();
  // Each end serves one call, in order: "NotAllowedError" followed by undefined makes the first
  // call fail and the second succeed.
  for (const end of ends) {
    if (end) share.mockRejectedValueOnce(new DOMException("", end));
    else share.mockResolvedValueOnce();
  }
  vi.stubGlobal("navigator", { share });
  vi.stubGlobal("fetch", async () => new Response(new Blob(["…"], { type: "image/png" })));
  return share;
}

const share = (content: ShareContent) =>
  browserChatProvider.share({ scene: "WXSceneSession", content });
const link: ShareContent = {
  kind: "webPage",
  href: "https://a.example/",
  title: "A",
  summary: "B",
};
const card: ShareContent = {
  kind: "miniProgram",
  title: "A",
  imageUrl: "/cover.png",
  miniProgram: { id: "gh", path: "/pages/a/a?b=1", type: 0, webUrl: "https://a.example/" },
};

test("a link goes out with its texts, a card as a page of this app, a picture as a file", async () => {
  const sheet = holdPhone(undefined, undefined, undefined, undefined);
  await share(link);
  await share(card);
  // `appPath` goes before `path` here, so the same card leads to another page.
  await share({ ...card, miniProgram: { ...card.miniProgram, appPath: "/pages/b/b" } });
  // The file's name comes from the end of the address, its type from the fetched content.
  await share({ kind: "image", imageUrl: "https://a.example/poster.png" });
  expect(sheet.mock.calls).toEqual([
    [{ url: "https://a.example/", title: "A", text: "B" }],
    [{ url: `${location.origin}${location.pathname}#/pages/a/a?b=1`, title: "A" }],
    [{ url: `${location.origin}${location.pathname}#/pages/b/b`, title: "A" }],
    [{ files: [expect.objectContaining({ name: "poster.png", type: "image/png" })] }],
  ]);
});

test("a closed sheet is a cancel; so is a phone without one, which says so", async () => {
  holdPhone("AbortError");
  await expect(share(link)).rejects.toMatchObject({ code: CANCELLED });
  // He closed the sheet himself, so no toast tells him of it.
  expect([browserChatProvider.missing, slot.value]).toEqual([undefined, undefined]);
  vi.stubGlobal("navigator", {});
  await expect(share(link)).rejects.toMatchObject({ code: CANCELLED });
  expect(slot.value?.title).toBe(browserChatProvider.missing);
});

test("a tap that has waited too long is asked for once more", async () => {
  const sheet = holdPhone("NotAllowedError", undefined);
  const sharing = share(link);
  // The question comes up only once the first refusal has made its way through several promises.
  await vi.waitFor(() => expect(modals).toHaveLength(1));
  // This stands for the fresh tap, after which the sheet is opened for the second time.
  modals[0]?.answer(true);
  await sharing;
  expect(sheet).toHaveBeenCalledTimes(2);
});
