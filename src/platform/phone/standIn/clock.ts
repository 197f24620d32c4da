/** Sets the clock that the app reads; timers run on as before. */
export function shiftClock(shift: () => number) {
  const RealDate = Date;
  const now = () => RealDate.now() + shift();
  globalThis.Date = new Proxy(RealDate, {
    construct: (target, input, caller) =>
      Reflect.construct(target, input.length ? input : [now()], caller),
    apply: () => new RealDate(now()).toString(),
    get: (target, name) => (name === "now" ? now : Reflect.get(target, name)),
  });
}
