import { PhoneFailure, type BluetoothDevice, type BluetoothService } from "../phone";
import { ask } from "./ask";
import { weighing } from "./scale";
import type { BroadcastingDevice, OpenSettings } from "./settings";

const BEAT_MS = 300;

export function standInBluetooth(settings: OpenSettings): BluetoothService {
  let onAdapterState: (state: { available: boolean }) => void = () => {};
  let onDeviceFound: (report: { devices: BluetoothDevice[] }) => void = () => {};
  let isOpen = false;
  let discovery = new AbortController();

  settings.onChange(({ isBluetoothOn }) => {
    if (!isOpen || isBluetoothOn === undefined) return;
    if (!isBluetoothOn) discovery.abort();
    onAdapterState({ available: isBluetoothOn });
  });

  async function discover(allowDuplicates: boolean, { signal }: AbortController) {
    const devices = [...settings.current.devices];
    let beat = 0;
    let reported = 0;
    const timer = setInterval(() => {
      const found = devices
        .map((device, place) => report(device, place, beat))
        .slice(allowDuplicates ? 0 : reported);
      if (found.length > 0) onDeviceFound({ devices: found });
      reported = devices.length;
      beat += 1;
    }, BEAT_MS);
    signal.addEventListener("abort", () => clearInterval(timer));

    const scale = settings.current.answers.scale ?? (await askWhoWeighs(signal));
    if (scale === "none") return;
    beat = 0;
    devices.push(weighing(scale));
  }

  return {
    async openAdapter() {
      if (!settings.current.isBluetoothOn) throw new PhoneFailure("蓝牙未打开", 10001);
      isOpen = true;
    },
    async closeAdapter() {
      isOpen = false;
      discovery.abort();
    },
    listenAdapterState: (listener) => (onAdapterState = listener),
    async startDiscovery({ allowDuplicates }) {
      if (!isOpen) throw new PhoneFailure("蓝牙适配器未初始化", 10000);
      discovery.abort();
      discovery = new AbortController();
      void discover(allowDuplicates, discovery);
    },
    stopDiscovery: async () => discovery.abort(),
    listenDeviceFound: (listener) => (onDeviceFound = listener),
    async connect() {
      if (settings.current.answers.connection === "fail") throw new PhoneFailure("连接失败", 10003);
    },
    async disconnect() {},
    services: async () => [{ uuid: "0000FFE0-0000-1000-8000-00805F9B34FB" }],
    characteristics: async () => [{ uuid: "0000FFE1-0000-1000-8000-00805F9B34FB" }],
  };
}

async function askWhoWeighs(signal: AbortSignal) {
  const { choice, input } = await ask(
    {
      title: "附近的体脂秤",
      input: { label: "站上去的体重 (kg)", value: "65.0", mode: "decimal" },
      choices: { TESC: "TESC 秤", WK: "WK 秤", none: "没有秤" },
    },
    signal,
  );
  return choice === "none" ? choice : { kind: choice, weight: Number(input) };
}

function report({ name, frames }: BroadcastingDevice, place: number, beat: number) {
  const frame = frames[Math.min(beat, frames.length - 1)] ?? "";
  const bytes = frame.match(/../g)?.map((byte) => parseInt(byte, 16)) ?? [];
  return {
    name,
    localName: name,
    deviceId: `00:00:00:00:00:0${place}`,
    advertisData: new Uint8Array(bytes).buffer,
  };
}
