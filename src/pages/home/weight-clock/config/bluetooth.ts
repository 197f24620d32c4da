import { wait } from "@/common/wait";
import { hideLoading, showModal, showToast } from "@/platform/overlays";
import { navigate } from "@/platform/pages";
import { phone, type BluetoothDevice } from "@/platform/phone";

export interface ScanningPage {
  /** A scan runs. */
  searching: boolean;
  identificationScale(device: BluetoothDevice): void;
}

/** Hands the page whatever broadcasts near by, until `signal` aborts. */
export async function init(page: ScanningPage, signal: AbortSignal) {
  const { location, bluetooth } = phone;
  signal.addEventListener("abort", closeBluetoothAdapter);
  bluetooth.listenAdapterState(({ available }) => {
    if (!available && !signal.aborted) endSearch(page);
  });
  bluetooth.listenDeviceFound(({ devices }) => {
    for (const device of devices) {
      if (!signal.aborted) page.identificationScale(device);
    }
  });

  const failed = await failedStep(signal, {
    // Phones tell of broadcasts only to apps that may know where they are.
    position: () => location.position(),
    adapter: () => bluetooth.openAdapter(),
    discovery: () => bluetooth.startDiscovery({ allowDuplicates: true }),
  });
  if (signal.aborted) return;
  if (!failed) {
    page.searching = true;
    return;
  }
  endSearch(page);
  if (failed === "adapter") await offerHelp();
}

/** Ends the scan too. A phone that has nothing to end may refuse. */
export function closeBluetoothAdapter() {
  const { bluetooth } = phone;
  return Promise.allSettled([bluetooth.stopDiscovery(), bluetooth.closeAdapter()]);
}

/** What the device's first service offers; undefined when the device can't be reached. */
export async function getCharacteristics(
  { deviceId }: BluetoothDevice,
  page: ScanningPage,
  signal: AbortSignal,
) {
  const { bluetooth } = phone;
  try {
    await bluetooth.connect(deviceId);
  } catch {
    await bluetooth.disconnect(deviceId).catch(() => {});
    if (signal.aborted) return undefined;
    endSearch(page);
    void showToast({ title: "连接失败，请重新连接", icon: "error", duration: 3000 });
    return undefined;
  }
  await wait(1000);
  if (signal.aborted) return undefined;
  const [service] = await bluetooth.services(deviceId);
  return service && bluetooth.characteristics(deviceId, service.uuid);
}

function endSearch(page: ScanningPage) {
  page.searching = false;
  hideLoading();
}

async function offerHelp() {
  const isConfirmed = await showModal({
    title: "提示",
    content: "打开蓝牙才可以继续，是否观看打开蓝牙教学视频？",
  });
  if (isConfirmed) navigate("/pages/home/bluetooth-error/bluetooth-error?errorType=0");
}

/** Takes one step after the other, and names the one that fails. */
async function failedStep(signal: AbortSignal, steps: Record<string, () => Promise<unknown>>) {
  for (const [name, take] of Object.entries(steps)) {
    if (signal.aborted) return undefined;
    try {
      await take();
    } catch {
      return name;
    }
  }
  return undefined;
}
