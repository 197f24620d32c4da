import { shared } from "./records";
import { refuse } from "./refusal";

const freeMisses = 5;

const misses = shared(() => new Map<string, { count: number; waitUntil: number }>());

/**
 * Looks for what a secret opens, and refuses when it opens nothing. After a few misses every next
 * try has to wait longer.
 */
export function attempt<Found>(
  secret: string,
  look: () => Found | undefined,
  refusal: string,
): Found {
  const { count, waitUntil } = misses().get(secret) ?? { count: 0, waitUntil: 0 };
  const seconds = Math.ceil((waitUntil - Date.now()) / 1000);
  if (seconds > 0) throw refuse(`尝试次数过多，请${seconds}秒后再试`);

  const found = look();
  if (found !== undefined) {
    misses().delete(secret);
    return found;
  }
  const wait = count + 1 < freeMisses ? 0 : 15_000 * 2 ** (count + 1 - freeMisses);
  misses().set(secret, { count: count + 1, waitUntil: Date.now() + wait });
  throw refuse(refusal);
}
