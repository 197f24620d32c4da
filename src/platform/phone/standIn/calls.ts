import type { Phone } from "../phone";

export interface Call {
  /** Such as "runtime.setBadge". */
  name: string;
  input: unknown[];
}

const KEPT = 200;
const LONGEST_TEXT = 10_000;

/** Their addresses and headers carry tokens and passwords. */
const secret = ["http", "network"];

/** Notes the last things that the phone was asked for. */
export function recordCalls(phone: Phone): { phone: Phone; calls: Call[] } {
  const calls: Call[] = [];
  const record = <Service extends object>(service: Service, path: string): Service =>
    new Proxy(service, {
      get(target, key) {
        const member: unknown = Reflect.get(target, key);
        const name = path + String(key);
        if (typeof member === "function") {
          return (...input: unknown[]) => {
            calls.push({ name, input: input.map((value) => plain(value)) });
            if (calls.length > KEPT) calls.shift();
            return Reflect.apply(member, target, input);
          };
        }
        const isService = typeof member === "object" && member !== null && !secret.includes(name);
        return isService ? record(member, `${name}.`) : member;
      },
    });
  return { phone: record(phone, ""), calls };
}

/** A copy that holds on to nothing: of a page, a file or a function the name of its kind remains. */
export function plain(value: unknown, depth = 0): unknown {
  if (typeof value === "string") return value.slice(0, LONGEST_TEXT);
  if (typeof value === "function") return "Function";
  if (typeof value !== "object" || value === null) return value;
  const kind: unknown = Object.getPrototypeOf(value)?.constructor?.name;
  if (depth > 5 || (kind !== "Object" && kind !== "Array")) return kind;
  if (Array.isArray(value)) return value.map((item) => plain(item, depth + 1));
  return Object.fromEntries(
    Object.entries(value).map(([name, item]) => [name, plain(item, depth + 1)]),
  );
}
