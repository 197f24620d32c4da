import { ref } from "vue";
import { onShow } from "@/platform/pages";

export interface Once<Input extends unknown[]> {
  (...input: Input): Promise<void>;
  /** For the button: true until `act` has ended. */
  readonly isBusy: boolean;
}

/** Ignores calls while the last one is under way: the keyboard sends forms through any mask. */
export function oneAtATime<Input extends unknown[]>(
  act: (...input: Input) => Promise<unknown>,
): Once<Input> {
  return once(act).call;
}

/**
 * `oneAtATime` for what another app answers: sign-in, payment, sharing. That app may never answer,
 * so whoever comes back from there can tap again.
 */
export function onceUntilBack<Input extends unknown[]>(
  act: (...input: Input) => Promise<unknown>,
): Once<Input> {
  const { call, free } = once(act);
  onShow(free);
  return call;
}

function once<Input extends unknown[]>(act: (...input: Input) => Promise<unknown>) {
  const lastCall = ref<symbol>();
  async function run(...input: Input) {
    if (lastCall.value) return;
    const thisCall = Symbol();
    lastCall.value = thisCall;
    try {
      await act(...input);
    } finally {
      if (lastCall.value === thisCall) lastCall.value = undefined;
    }
  }
  const call: Once<Input> = Object.assign(run, { isBusy: false });
  Object.defineProperty(call, "isBusy", { get: () => lastCall.value !== undefined });
  return { call, free: () => (lastCall.value = undefined) };
}
