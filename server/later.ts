type Timer = ReturnType<typeof setTimeout>;

const timers = new Set<Timer>();

/** Does something of its own accord, unless a reset or the server's end comes first. */
export function later(ms: number, run: () => void) {
  const timer = setTimeout(() => {
    timers.delete(timer);
    run();
  }, ms);
  timers.add(timer);
}

export function forgetLater() {
  timers.forEach(clearTimeout);
  timers.clear();
}
