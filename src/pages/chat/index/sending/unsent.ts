import { ownStorage } from "@/store";
import type { UnsentMessage } from "@/types/chat";

const all = () => ownStorage.read("sendFailMsgList") ?? [];

/** A full phone must not keep a message from being sent. */
function write(items: UnsentMessage[]) {
  try {
    ownStorage.write("sendFailMsgList", items);
  } catch {
    // It is still on the screen.
  }
}

/** Reads and writes in one go: sends that run beside each other change the list too. */
export const unsentMessages = {
  of: (chatTableId: string) => all().filter((item) => item.chatTableId === chatTableId),
  get: (mark: string) => all().find((item) => item.chatItemMark === mark),
  save(item: UnsentMessage) {
    write([...all().filter(({ chatItemMark }) => chatItemMark !== item.chatItemMark), item]);
  },
  drop(mark: string) {
    write(all().filter(({ chatItemMark }) => chatItemMark !== mark));
  },
  /** The server's message isn't one of those that still wait. */
  claim(id: string) {
    write(all().map((item) => ({ ...item, otherIds: [...(item.otherIds ?? []), id] })));
  },
};
