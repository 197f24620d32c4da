import { log } from "@/platform/log";
import type { BluetoothDevice } from "@/platform/phone";
import { getCharacteristics, type ScanningPage } from "./bluetooth";

export type ScaleKind = "TESC" | "WK";

export interface ScaleReading {
  /** kg */
  weight: number;
  resistance: number;
}

const kinds: Record<string, ScaleKind | undefined> = { "0002": "TESC", "0a11": "WK" };

const numberAt = (frame: string, start: number, end: number) =>
  parseInt(frame.slice(start, end), 16);

/**
 * Tells how to read what a device broadcasts, given as hex text; undefined for what is no scale
 * of ours. Named scales of the "AiLink_" family answer only to those who connect.
 */
export function scaleKindOf(
  { name, localName }: Pick<BluetoothDevice, "name" | "localName">,
  frame: string,
): ScaleKind | "AiLink" | undefined {
  const kind = frame.startsWith("c0") ? kinds[frame.slice(12, 16)] : undefined;
  if (!name || !localName) return kind;
  if (name.startsWith("AiLink_")) return "AiLink";
  return name === "tzc" && kind === "TESC" ? kind : undefined;
}

/**
 * The reading in a frame, once the scale has settled:
 *
 *     marker  -   weight  resistance  kind  flags
 *     c0      00  028a    12c0        0002  01
 */
export function scaleTSECOrWK(kind: ScaleKind, frame: string): ScaleReading | undefined {
  const isSettled = frame.length >= 18 && (numberAt(frame, 16, 18) & 1) === 1;
  if (!isSettled) return undefined;
  return {
    weight: numberAt(frame, 4, 8) / (kind === "TESC" ? 10 : 100),
    resistance: numberAt(frame, 8, 12) / 10,
  };
}

/** How these scales write a weight isn't known yet: the log tells what they offer. */
export async function scaleFrkLevel8(
  device: BluetoothDevice,
  page: ScanningPage,
  signal: AbortSignal,
) {
  const characteristics = await getCharacteristics(device, page, signal);
  if (characteristics) log("Characteristics of", device.name, characteristics);
}
