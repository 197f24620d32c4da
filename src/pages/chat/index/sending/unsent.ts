import { ownStorage } from "@/store";
import type { UnsentMessage } from "@/types/chat";

/** The server's records of what was sent since the app started. */
const claimed: string[] = [];

const all = () => ownStorage.read("sendFailMsgList") ?? [];

const write = (items: UnsentMessage[]) => ownStorage.write("sendFailMsgList", items);

/** Reads and writes in one go: sends that run beside each other change the list too. */
export const unsentMessages = {
  of: (chatTableId: string) => all().filter((item) => item.chatTableId === chatTableId),
  get: (mark: string) => all().find((item) => item.chatItemMark === mark),
  /** The list knows better than the item which records are claimed by now. */
  save(item: UnsentMessage) {
    const { otherIds = [...claimed] } = this.get(item.chatItemMark) ?? item;
    const others = all().filter(({ chatItemMark }) => chatItemMark !== item.chatItemMark);
    write([...others, { ...item, otherIds }]);
  },
  drop(mark: string) {
    write(all().filter(({ chatItemMark }) => chatItemMark !== mark));
  },
  /** The server's message isn't one of those that still wait. */
  claim(id: string) {
    claimed.push(id);
    write(all().map((item) => ({ ...item, otherIds: [...(item.otherIds ?? []), id] })));
  },
};
