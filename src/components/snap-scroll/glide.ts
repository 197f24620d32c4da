/** A throw covers as much as its first speed would in this time. */
const THROW_MS = 300;
const SHORTEST_MS = 250;

/** How many cells a track runs on that is let go at this speed (cells per ms). */
export const throwLength = (speed: number) => speed * THROW_MS;

/**
 * The way from one place to another, begun at the speed that the track already has, so that
 * nothing jumps. A throw slows down evenly into its cell; one that hits an end swings back.
 */
export function glide(from: number, to: number, speed: number) {
  const way = to - from;
  const coasting = speed ? (3 * way) / speed : 0;
  const isThrow = coasting > SHORTEST_MS && coasting < 4 * THROW_MS;
  const duration = isThrow ? coasting : SHORTEST_MS;
  return {
    duration,
    at(ms: number): number {
      const part = ms / duration;
      return from + speed * ms * (1 - part) ** 2 + way * part * part * (3 - 2 * part);
    },
  };
}

/** As much of a speed as comes to rest after this way without swinging back. */
export const braked = (speed: number, way: number) =>
  way && Math.max(0, Math.min(speed / way, 3 / SHORTEST_MS)) * way;

/** The cell under the middle; halfway between two, the later one. */
export const cellAt = (position: number, count: number) =>
  Math.max(0, Math.min(Math.floor(position + 0.5), count - 1));

/** How fast the finger moved the track just before it let go, in cells per ms. */
export class FingerSpeed {
  private moves: { time: number; cells: number }[] = [];

  start(time: number) {
    this.moves = [{ time, cells: 0 }];
  }

  follow(time: number, cells: number) {
    this.moves = [...this.moves.filter((move) => time - move.time < 100), { time, cells }];
  }

  /** A finger that held still before it let go doesn't throw. */
  speed(time: number): number {
    const [first, ...moves] = this.moves;
    const last = moves.at(-1);
    if (!first || !last || time - last.time > 50) return 0;
    const cells = moves.reduce((sum, move) => sum + move.cells, 0);
    return cells / (last.time - first.time || 1);
  }
}
