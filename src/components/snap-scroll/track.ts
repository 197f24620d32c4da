import { braked, cellAt, glide, throwLength } from "./glide";

/** What a track needs of the control that shows it. */
export interface TrackFrame {
  count(): number;
  /** Where the track settles when it is let go near a cell. */
  restingCell(cell: number): number;
  draw(position: number): void;
  /** The user moved the track, or it still runs on from that. */
  moved(cell: number): void;
  /** It has come to rest after such a move. */
  rested(cell: number): void;
}

/** Of a pull past an end, the part that the track follows. */
const GIVE = 0.35;

/** A track of equal cells. Places are counted in cells, with fractions between them. */
export class Track {
  private speed = 0;
  /** Where it rests or is heading; under a finger, where that took it from. */
  private aim: number;
  private animation = 0;

  constructor(
    private readonly frame: TrackFrame,
    private position: number,
  ) {
    this.aim = position;
  }

  get isMoving(): boolean {
    return this.animation !== 0;
  }
  get cell(): number {
    return cellAt(this.position, this.frame.count());
  }

  draw() {
    this.frame.draw(this.position);
  }

  /** Stands still where it is, as under a finger. */
  hold() {
    cancelAnimationFrame(this.animation);
    this.animation = 0;
    this.speed = 0;
  }

  /** Follows a finger that moved by this many cells. */
  pull(cells: number) {
    const isPastEnd = this.position !== this.inside(this.position);
    this.moveTo(this.position + cells * (isPastEnd ? GIVE : 1));
  }

  /** Runs on at this speed (cells per ms) until it settles on a cell. */
  throw(speed: number) {
    this.speed = speed;
    this.settle(throwLength(speed));
  }

  /** Runs on too, but no further than to the next cell from where it last stood or was heading. */
  turn(speed: number) {
    const thrown = this.position + throwLength(speed) - this.aim;
    const way = this.aim + Math.max(-1, Math.min(thrown, 1)) - this.position;
    this.speed = braked(speed, way);
    this.settle(way);
  }

  /** Moves on from where it stands or is heading. */
  shift(cells: number) {
    this.glideTo(this.inside((this.isMoving ? this.aim : this.position) + cells));
  }

  /** Takes back what a finger did. */
  returnTo(cell: number) {
    this.glideTo(cell);
  }

  /** Comes to rest on the cell that lies this many cells from the middle. */
  settle(distance = 0) {
    const near = cellAt(this.position + distance, this.frame.count());
    const home = this.inside(this.frame.restingCell(near));
    if (home !== this.position) return this.glideTo(home);
    this.aim = home;
    this.frame.rested(home);
  }

  /** Goes to a cell that the app chose, and reports nothing. */
  show(cell: number) {
    this.glideTo(cell, { isQuiet: true });
  }

  /** Stands elsewhere without a move, where that looks the same. */
  skip(cells: number) {
    this.position += cells;
    this.aim += cells;
    this.draw();
  }

  private inside(place: number): number {
    return Math.max(0, Math.min(place, this.frame.count() - 1));
  }

  private moveTo(place: number, isQuiet = false) {
    this.position = place;
    this.draw();
    if (!isQuiet) this.frame.moved(this.cell);
  }

  private glideTo(aim: number, { isQuiet = false } = {}) {
    cancelAnimationFrame(this.animation);
    this.aim = aim;
    const way = glide(this.position, aim, this.speed);
    const start = performance.now();
    const isCalm = matchMedia("(prefers-reduced-motion: reduce)").matches;

    const advance = (now: number) => {
      const ms = now - start;
      if (isCalm || ms >= way.duration) {
        this.hold();
        this.moveTo(aim, isQuiet);
        if (!isQuiet) this.settle();
      } else {
        this.animation = requestAnimationFrame(advance);
        this.speed = way.at(ms + 1) - way.at(ms);
        this.moveTo(way.at(ms), isQuiet);
      }
    };
    this.animation = requestAnimationFrame(advance);
  }
}
