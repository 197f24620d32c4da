import { oneAtATime } from "@/common/oneAtATime";
import { onShow } from "@/platform/pages";

/**
 * Ignores taps while the sign-in provider is asked. Its app may never answer: whoever comes back
 * from there without one can tap again.
 */
export function onceUntilBack<Input extends unknown[]>(act: (...input: Input) => Promise<void>) {
  let actOnce = oneAtATime(act);
  onShow(() => (actOnce = oneAtATime(act)));
  return (...input: Input) => actOnce(...input);
}
