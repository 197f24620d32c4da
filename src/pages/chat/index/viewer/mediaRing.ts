import type { ChatMediaItem, ChatMediaPage } from "@/types/chat";

/** What the three places of the viewer hold. */
export interface RingLayout {
  slots: (ChatMediaItem | undefined)[];
  /** The place on show. */
  slot: number;
  /** The last place leads to the first. */
  isCircular: boolean;
}

/** Direction of a page: -1 older, 1 newer. */
export type Direction = -1 | 1;

/**
 * The pictures and videos around a message, loaded page by page and shown in three places that
 * follow each other in a ring. At either end of the conversation the ring is open.
 */
export class MediaRing {
  /** Oldest first, without gaps. */
  private rows: ChatMediaItem[] = [];
  private place = 0;
  private slot = 0;
  private hasPre = true;
  private hasNext = true;

  get current(): ChatMediaItem | undefined {
    return this.rows[this.place];
  }

  /** Adds a page, which begins with the message that it was asked from. */
  merge({ list, hasPre, hasNext }: ChatMediaPage, direction: Direction) {
    this.hasPre &&= hasPre;
    this.hasNext &&= hasNext;
    const [anchor] = list;
    const isFirst = this.rows.length === 0;
    const isKnown = this.rows.some(({ chatLogId }) => chatLogId === anchor?.chatLogId);
    if (!isFirst && !isKnown) return;
    const added = isKnown ? list.slice(1) : list;
    if (direction === 1) {
      this.rows = [...this.rows, ...added];
    } else {
      this.rows = [...added].reverse().concat(this.rows);
      this.place += isFirst ? added.length - 1 : added.length;
    }
  }

  /** The page that is missing beyond the row on show: from which message, and where to. */
  missing(): { chatLogId: string; direction: Direction } | undefined {
    const { current } = this;
    if (!current) return undefined;
    const { chatLogId } = current;
    if (this.place === this.rows.length - 1 && this.hasNext) return { chatLogId, direction: 1 };
    if (this.place === 0 && this.hasPre) return { chatLogId, direction: -1 };
    return undefined;
  }

  /** The user has swiped to another place. */
  turn(slot: number) {
    const step = (slot - this.slot + 3) % 3 === 1 ? 1 : -1;
    this.place = Math.max(0, Math.min(this.place + step, this.rows.length - 1));
    this.slot = slot;
  }

  private get isOldest() {
    return this.place === 0 && !this.hasPre;
  }
  private get isNewest() {
    return this.place === this.rows.length - 1 && !this.hasNext;
  }
  get isAtEnd() {
    return this.isOldest || this.isNewest;
  }

  /** What the places hold now. The one on show moves only at the ends. */
  layout(): RingLayout {
    const { rows, place } = this;
    if (this.isOldest) return this.openRing(rows.slice(0, 3), 0);
    if (this.isNewest) return this.openRing(rows.slice(-3), -1);
    const slots: RingLayout["slots"] = [undefined, undefined, undefined];
    for (const step of [0, 1, 2]) {
      slots[(this.slot + step) % 3] = rows[place + (step === 2 ? -1 : step)];
    }
    return { slots, slot: this.slot, isCircular: true };
  }

  private openRing(slots: ChatMediaItem[], at: 0 | -1): RingLayout {
    this.slot = at === 0 ? 0 : slots.length - 1;
    return { slots, slot: this.slot, isCircular: false };
  }
}
