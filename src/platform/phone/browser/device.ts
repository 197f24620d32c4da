import { PhoneFailure } from "../phone";

export function vibrate(length: "short" | "long") {
  navigator.vibrate?.(length === "short" ? 15 : 400);
}

export async function copyText(text: string) {
  try {
    await navigator.clipboard.writeText(text);
  } catch {
    throw new PhoneFailure("复制失败");
  }
}

/** The browser doesn't tell whether the call was placed. */
export async function dial(number: string) {
  location.href = `tel:${number.replace(/[^\d+]/g, "")}`;
}
