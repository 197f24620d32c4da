/** When the last one of each line will have left. */
const ends = new Map<string, Promise<unknown>>();

/** Takes a place in the line of that name, which goes on as soon as everybody before has left. */
export function queueUp(line: string) {
  let leave = () => {};
  const left = new Promise<void>((resolve) => (leave = resolve));
  const myTurn = ends.get(line) ?? Promise.resolve();
  const end = Promise.all([myTurn, left]).then(() => {
    if (ends.get(line) === end) ends.delete(line);
  });
  ends.set(line, end);
  return { myTurn, leave };
}
