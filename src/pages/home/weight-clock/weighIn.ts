import { reactive, watch } from "vue";
import { messageOf } from "@/api";
import { oneAtATime } from "@/common/oneAtATime";
import { $utils } from "@/common/ults";
import { recordWeight } from "@/features/weight/recordWeight";
import { hideLoading, showLoading, showToast } from "@/platform/overlays";
import type { BluetoothDevice } from "@/platform/phone";
import type { CoinDetail, WeighInRecord } from "@/types/weighIn";
import { init } from "./config/bluetooth";
import { findPrompt, type Prompt } from "./config/prompts";
import { scaleFrkLevel8, scaleKindOf, scaleTSECOrWK } from "./config/scale";

const PATIENCE_MS = 30_000;

/** Sent in place of what a scale measures. */
const RESISTANCE = 500;

const noCoins: CoinDetail = { point: 0, allPoint: 0, userPoint: 0 };

/**
 * The way of a weight to the server: from a scale near by, or typed. `onRecorded` runs when the
 * user has been told that it arrived.
 */
export function createWeighIn(onRecorded: () => void) {
  let scan = new AbortController();
  let timeOut: ReturnType<typeof setTimeout> | undefined;
  /** Only the first scale that wants a connection gets one. */
  let aiLinkFound = true;

  const weighIn = reactive({
    searching: false,
    popShow: false,
    prompt: null as Prompt | null,
    /** A weight, or what the form asks for: nothing may cover it. */
    isTyping: false,
    /** No scale was read in time. */
    hasFailed: false,
    coinDetail: noCoins,
    /** How many weights the server has taken. */
    recorded: 0,
    open,
    stop,
    /** Drops a weight that comes while another is on its way. */
    upload: oneAtATime(send),
    identificationScale,
  });

  const showReading = () => showLoading({ title: "正在读取数据中...", outlivesToasts: true });
  watch(
    [() => weighIn.isTyping, () => weighIn.searching],
    ([isTyping, isSearching]) => {
      if (isTyping) hideLoading();
      else if (isSearching) showReading();
    },
    { flush: "sync" },
  );

  /** Looks for a scale. Whatever an earlier start has left running ends. */
  async function open(): Promise<void> {
    stop();
    scan = new AbortController();
    const { signal } = scan;
    showLoading({ title: "正在检测服务..." });
    const prompt = await findPrompt();
    if (signal.aborted) return;
    if (prompt) {
      hideLoading();
      weighIn.prompt = prompt;
      weighIn.popShow = true;
    } else {
      if (!weighIn.isTyping) showReading();
      await init(weighIn, signal);
    }
  }

  /** Nothing is read any more, nor waited for. */
  function stop(): void {
    scan.abort();
    clearTimeout(timeOut);
    timeOut = undefined;
    weighIn.searching = false;
    hideLoading();
  }

  /** Takes the first settled weight. */
  function identificationScale(device: BluetoothDevice): void {
    timeOut ??= setTimeout(giveUp, PATIENCE_MS);
    const frame = $utils.ab2hex(device.advertisData);
    const kind = scaleKindOf(device, frame);
    if (kind === "AiLink") {
      if (aiLinkFound) void scaleFrkLevel8(device, weighIn, scan.signal);
      aiLinkFound = false;
      return;
    }
    const reading = kind && scaleTSECOrWK(kind, frame);
    if (!reading) return;
    void weighIn.upload(reading.weight, 1);
  }

  function giveUp() {
    stop();
    weighIn.hasFailed = true;
  }

  async function send(bodyWeight: number, tippedType: WeighInRecord["tippedType"]): Promise<void> {
    stop();
    weighIn.hasFailed = false;
    showLoading();
    const record = { bodyWeight, resistance: RESISTANCE, tippedType };
    const reply = await recordWeight(record);
    if (reply.code !== 200) {
      $utils.showToast(messageOf(reply.data), "none", 2000);
      return;
    }
    weighIn.recorded += 1;
    weighIn.coinDetail = reply.data ?? noCoins;
    await showToast({ title: "打卡成功", icon: "success", duration: reply.data ? 1000 : 500 });
    onRecorded();
  }

  return weighIn;
}
