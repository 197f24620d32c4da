import { timeBetween } from "@/api/serverClock";
import type { ChatItem, ShownMessage } from "@/types/chat";

const TIME_LINE_MINUTES = 5;

const isSoonAfter = (earlier: ChatItem, later: ChatItem) =>
  timeBetween(earlier.createTime, later.createTime, "minute") < TIME_LINE_MINUTES;

/** The server doesn't have it yet. */
export const isUnsent = ({ loadStatus }: ShownMessage) =>
  loadStatus === "loading" || loadStatus === "fail";

/** Stays the same when the server's record takes the place of what was shown before. */
export const keyOf = ({ chatItemMark, id }: ShownMessage): string => chatItemMark ?? id;

/** Keeps the first time line of a page, and those that follow the last kept one late enough. */
function withTimeLines(page: ChatItem[]): ChatItem[] {
  let shown: ChatItem | undefined;
  return page.map((item) => {
    if (shown && isSoonAfter(shown, item)) return { ...item, sendMsgTime: "" };
    shown = item;
    return item;
  });
}

/**
 * The messages of one conversation, each of them once. A change makes a new list, and a new record
 * of each message that has changed.
 */
export class Conversation {
  /** Oldest first. */
  rows: readonly ShownMessage[] = [];
  private known = new Set<string>();
  /** Keys of what has come since the newest page was last asked for. */
  private readonly arrived = new Set<string>();

  constructor(private readonly changed: (rows: readonly ShownMessage[]) => void = () => {}) {}

  /** To be called when the newest page is asked for: what comes meanwhile may be missing on it. */
  expectPage() {
    this.arrived.clear();
  }

  /** Begins anew with the newest page. What waits to be sent stays, and so does what came since. */
  begin(page: ChatItem[], restored: ShownMessage[] = []) {
    const arrived = this.rows.filter((row) => this.arrived.has(keyOf(row)) && !isUnsent(row));
    const waiting = this.rows.filter(isUnsent);
    this.known = new Set();
    this.set([
      ...withTimeLines(this.take(page)),
      ...this.take(arrived),
      ...this.take([...waiting, ...restored]),
    ]);
  }

  /**
   * Takes over what has been read or withdrawn by now. Gives the page without what is older than
   * the messages here, or nothing when it holds none of them.
   */
  renew(page: ChatItem[]): ChatItem[] | undefined {
    const now = new Map(page.map((item) => [item.id, item]));
    const oldest = this.rows.find(({ id }) => now.has(id));
    if (!oldest) return undefined;
    this.set(
      this.rows.map((row) => {
        const item = now.get(row.id);
        if (!item) return row;
        const isOppositeRead = row.isOppositeRead || item.isOppositeRead;
        const isWithdrawMsg = row.isWithdrawMsg || item.isWithdrawMsg;
        return { ...row, isOppositeRead, isWithdrawMsg };
      }),
    );
    return page.slice(page.findIndex(({ id }) => id === oldest.id));
  }

  addOlder(page: ChatItem[]) {
    this.set([...withTimeLines(this.take(page)), ...this.rows]);
  }

  addNewer(page: ChatItem[]) {
    this.set([...this.rows, ...withTimeLines(this.take(page))]);
  }

  /** One new message, of whichever side. False when it was known. */
  append(item: ShownMessage): boolean {
    const [added] = this.take([item]);
    if (!added) return false;
    const last = this.rows.at(-1);
    const hasTimeLine = !last || !isSoonAfter(last, added);
    this.arrived.add(keyOf(added));
    this.set([...this.rows, hasTimeLine ? added : { ...added, sendMsgTime: "" }]);
    return true;
  }

  /**
   * Puts the record in the place of the message with this mark; without one, the message goes. True:
   * the other side has read something since it was sent, and only the log tells whether it was this.
   */
  replace(mark: string, item?: ShownMessage): boolean {
    const shown = this.rows.find((row) => row.chatItemMark === mark);
    const isShown = item && this.rows.some((row) => row.id === item.id && keyOf(row) !== mark);
    if (item) this.known.add(item.id);
    this.arrived.add(mark);
    this.set(
      !item || isShown
        ? this.rows.filter((row) => row.chatItemMark !== mark)
        : this.rows.map((row) => (row.chatItemMark === mark ? item : row)),
    );
    return Boolean(item && !isUnsent(item) && !item.isOppositeRead && shown?.isOppositeRead);
  }

  change(id: string, fields: Partial<ShownMessage>) {
    this.set(this.rows.map((row) => (row.id === id ? { ...row, ...fields } : row)));
  }

  /** It doesn't come back, even if a late copy arrives. */
  remove(id: string) {
    this.set(this.rows.filter((row) => row.id !== id));
  }

  /** The other side has read all there is. */
  markRead() {
    const isNews = (row: ShownMessage) => row.isOneself && !row.isOppositeRead;
    if (!this.rows.some(isNews)) return;
    this.set(this.rows.map((row) => (isNews(row) ? { ...row, isOppositeRead: true } : row)));
  }

  /** The nth message from the newest that the server has sent; the oldest if there are fewer. */
  fromEnd(count: number): ShownMessage | undefined {
    const { sent } = this;
    return sent[Math.max(0, sent.length - count)];
  }

  get oldestId(): string {
    return this.sent[0]?.id ?? "";
  }
  get newestId(): string {
    return this.sent.at(-1)?.id ?? "";
  }
  private get sent() {
    return this.rows.filter((row) => !isUnsent(row));
  }

  /** Those that weren't known, which now are. */
  private take<Item extends ChatItem>(items: Item[]): Item[] {
    return items.filter(({ id }) => !this.known.has(id) && this.known.add(id));
  }

  private set(rows: readonly ShownMessage[]) {
    this.rows = rows;
    this.changed(rows);
  }
}
