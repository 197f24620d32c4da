/** An open connection to a phone. */
export interface Line<Message> {
  send(message: Message): void;
  close(): void;
}

/** The connections of one kind to one phone: a browser can show the app in several tabs. */
export class Lines<Message> {
  private readonly open = new Set<Line<Message>>();

  get isOpen() {
    return this.open.size > 0;
  }
  /** Returns what takes the line out. */
  add(line: Line<Message>) {
    this.open.add(line);
    return () => this.open.delete(line);
  }
  send(message: Message) {
    for (const line of this.open) line.send(message);
  }
  close() {
    for (const line of this.open) line.close();
  }
}
