import { showModal, showToast } from "../../overlays";
import { CANCELLED, PhoneFailure, type ChatProviderService, type ShareContent } from "../phone";
import { readFile } from "./files";

/** The last picture that was asked for: the user taps several ways to share one. */
let fetched: { address: string; file: Promise<File> } | undefined;

function pictureAt(address: string): Promise<File> {
  if (fetched?.address === address) return fetched.file;
  const file = readFile(address);
  fetched = { address, file };
  file.catch(() => (fetched = undefined));
  return file;
}

async function shareData(content: ShareContent): Promise<ShareData> {
  switch (content.kind) {
    case "webPage":
      return { title: content.title, text: content.summary, url: content.href };
    case "miniProgram": {
      // What the card opens there, this app opens too.
      const { path, appPath = path } = content.miniProgram;
      const page = appPath.replace(/^\/?/, "#/");
      return { title: content.title, url: location.origin + location.pathname + page };
    }
    case "image":
      return { files: [await pictureAt(content.imageUrl)] };
  }
}

const cancelled = () => new PhoneFailure("用户取消", CANCELLED);

async function openSheet(data: ShareData, isAskedFor = false): Promise<void> {
  try {
    await navigator.share(data);
  } catch (failure) {
    const reason = failure instanceof Error ? failure.name : "";
    if (reason === "AbortError") throw cancelled();
    if (reason !== "NotAllowedError" || isAskedFor) throw new PhoneFailure("分享失败");
    // It opens for a fresh tap alone, and a bad line takes its time.
    const question = { content: "分享内容已准备好", confirmText: "分享" };
    if (!(await showModal(question))) throw cancelled();
    await openSheet(data, true);
  }
}

const canShare = () => "share" in navigator;
const MISSING = "此设备不支持分享";

/** The phone's own share sheet leads to the chat app too; the rest no browser has. */
export const browserChatProvider: ChatProviderService = {
  get missing() {
    return canShare() ? undefined : MISSING;
  },
  providers: async () => [],
  prepare(imageUrl) {
    if (canShare()) pictureAt(imageUrl).catch(() => {});
  },
  async share({ content }) {
    if (!canShare()) {
      void showToast({ title: MISSING });
      throw cancelled(); // another try would end the same
    }
    const place = location.href;
    const data = await shareData(content).catch((failure) => {
      void showToast({ title: "图片获取失败，请检查网络后重试" });
      throw failure;
    });
    if (location.href !== place) throw cancelled(); // he has moved on
    await openSheet(data);
    return { errMsg: "share:ok" };
  },
  openCustomerService: () => Promise.reject(new PhoneFailure("此设备不支持微信客服")),
};
