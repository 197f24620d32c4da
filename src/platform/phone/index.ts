import type { Phone } from "./phone";

export { useClosing } from "./closing";
export * from "./phone";

/** The phone that the app runs on, set once at start. */
export let phone: Phone;

export function usePhone(implementation: Phone) {
  phone = implementation;
}
