/** Tells of each question, when its answer comes, whether it is still the last one. */
export function lastAsked() {
  let last: symbol;
  return () => {
    const mine = (last = Symbol());
    return () => mine === last;
  };
}
