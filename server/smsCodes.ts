import { randomInt } from "node:crypto";
import type { MobileNumber } from "@/types/account";
import { attempt } from "./attempts";
import { mobileKey } from "./domains/members";
import { journal } from "./journal";
import { shared } from "./records";
import { refuse } from "./refusal";

type Purpose = "login" | "binding" | "reset" | `activation ${string}`;

const lifetime = 5 * 60_000;

const codes = shared(() => new Map<string, { digits: string; until: number }>());

const keyOf = (purpose: Purpose, number: MobileNumber) => `${purpose} ${mobileKey(number)}`;

/** No SMS leaves this machine: the code stands in the terminal. */
export function sendCode(purpose: Purpose, number: MobileNumber) {
  if (!/^\d{5,15}$/.test(number.mobile)) throw refuse("手机号码格式不正确");
  const digits = String(randomInt(1_000_000)).padStart(6, "0");
  codes().set(keyOf(purpose, number), { digits, until: Date.now() + lifetime });
  journal().push({ kind: "sms", purpose, mobile: mobileKey(number), digits });
  console.log(`SMS code for ${mobileKey(number)}: ${digits}`);
}

/** A code counts once, for the purpose and the number that it was sent for. */
export function redeemCode(purpose: Purpose, number: MobileNumber, digits: string) {
  const key = keyOf(purpose, number);
  attempt(
    key,
    () => {
      const code = codes().get(key);
      return code && code.until > Date.now() && code.digits === digits ? code : undefined;
    },
    "验证码错误或已过期",
  );
  codes().delete(key);
}

/** For a request that names no country: the code tells the number, which is given as `mobileKey` does. */
export function redeemResetCode(mobile: string, digits: string): string {
  const start = "reset ";
  const key = attempt(
    start + mobile,
    () =>
      [...codes()].find(
        ([key, code]) =>
          key.startsWith(start) &&
          key.endsWith(` ${mobile}`) &&
          code.until > Date.now() &&
          code.digits === digits,
      )?.[0],
    "验证码错误或已过期",
  );
  codes().delete(key);
  return key.slice(start.length);
}
