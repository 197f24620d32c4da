import type { Phone } from "../phone";

export interface Call {
  /** Such as "runtime.setBadge". */
  name: string;
  input: unknown[];
}

/** Their addresses and headers carry tokens and passwords. */
const secret = ["http", "network"];

/** Notes what the phone is asked for. */
export function recordCalls(phone: Phone): { phone: Phone; calls: Call[] } {
  const calls: Call[] = [];
  const record = <Service extends object>(service: Service, path: string): Service =>
    new Proxy(service, {
      get(target, key) {
        const member: unknown = Reflect.get(target, key);
        const name = path + String(key);
        if (typeof member === "function") {
          return (...input: unknown[]) => {
            calls.push({ name, input });
            return Reflect.apply(member, target, input);
          };
        }
        const isService = typeof member === "object" && member !== null && !secret.includes(name);
        return isService ? record(member, `${name}.`) : member;
      },
    });
  return { phone: record(phone, ""), calls };
}
