import { shallowReactive } from "vue";
import { restartApp } from "@/common/restartApp";
import { drawOverPages, showModal } from "@/platform/overlays";
import { phone } from "@/platform/phone";
import type { NewVersionData } from "@/types/update";
import { showToast } from "@/common/ults/toast";
import UpdateProgress from "./UpdateProgress.vue";
import { updateStep, type Package } from "./updateRule";
import { inspectVersion, updateDownloadCount } from "./versionServer";

/** Brings in what the server offers to this phone. */
export async function checkUpdate(clientId: string) {
  if (clientId) await doUpdateNewVersion(await inspectVersion(clientId));
}

/** Only looks whether there is something newer. */
export async function hasUpdate() {
  const nothing = { hasNewVersion: false, newVersionData: null, source: "app" };
  const clientId = await phone.push.clientId();
  if (!clientId) return { ...nothing, pushId: null };
  const newVersionData = await inspectVersion(clientId);
  if (!newVersionData) return nothing;
  return { ...nothing, hasNewVersion: newVersionData.updateType !== 2, newVersionData };
}

export async function doUpdateNewVersion(offer: NewVersionData | null) {
  const step = offer && updateStep(offer, phone.system.info().platform);
  if (!step) return;
  if (step.kind === "hot") {
    await Promise.all(step.packages.map(replaceParts));
    return;
  }
  const isWanted = await showModal({
    title: "检测到有新版本！",
    content: offer.text || "请升级app到最新版本！",
    confirmText: "立即升级",
    cancelText: "暂不升级",
    showCancel: !offer.isCoerceUpdate,
  });
  if (!isWanted) return;
  if (step.kind === "outside") phone.runtime.openOutside(step.url);
  else await downloadInSight(step.package);
}

/** Nobody has asked for these, so nobody hears of a download that fails. */
async function replaceParts({ url, version }: Package) {
  const { statusCode, tempFilePath } = await phone.http.download(url);
  if (statusCode === 200) await install(tempFilePath, version);
}

async function downloadInSight({ url, version }: Package) {
  const note = shallowReactive({ text: "开始下载" });
  const remove = drawOverPages(UpdateProgress, note);
  const { statusCode, tempFilePath } = await phone.http
    .download(url, ({ downloadedSize, totalSize }) => {
      // A server may not tell the size.
      if (totalSize > 0) note.text = `进度:${((downloadedSize * 100) / totalSize).toFixed(2)}%`;
    })
    .catch(() => ({ statusCode: 0, tempFilePath: "" }));
  if (statusCode === 200) await install(tempFilePath, version);
  else showToast(`下载升级包失败，请手动去站点下载安装，错误码: ${statusCode}`);
  remove();
}

async function install(path: string, version: string) {
  const counted = updateDownloadCount(version);
  try {
    await phone.runtime.installPackage(path, version);
  } catch (failure) {
    showToast(`安装升级包失败:${JSON.stringify(failure)}`);
    return;
  }
  await counted;
  await restartApp();
}
