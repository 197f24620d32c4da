type Status = 0 | 1;

/** Tells the other side that the user types, once until it ends. `send` says whether it arrived. */
export function createTypingReport(send: (status: Status) => Promise<boolean>) {
  let wanted: Status = 0;
  /** Unknown at first: what was told before a reload still stands. */
  let told: Status | undefined;
  let isBusy = false;

  return async function report(status: Status) {
    wanted = status;
    if (isBusy) return;
    isBusy = true;
    while (wanted !== told) {
      const next = wanted;
      if (!(await send(next))) break;
      told = next;
    }
    isBusy = false;
  };
}
