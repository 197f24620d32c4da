import type { ChatTable } from "@/types/chat";

/** The conversation that was asked for, else the one on show; the first where there is no such. */
export function chooseTable(
  tables: ChatTable[],
  asked: string | undefined,
  shown: string,
): ChatTable | undefined {
  const wanted = asked || shown;
  return tables.find(({ chatTableId }) => chatTableId === wanted) ?? tables[0];
}
