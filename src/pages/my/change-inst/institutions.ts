import type { InstitutionItem } from "@/types/institution";

const states: Record<number, string> = { 2: "准会员", 3: "暂停中", 4: "服务中", 5: "已毕业" };

export const stateAt = ({ vipType }: InstitutionItem) => states[vipType] ?? "--";

/** Where the member is served; else the only one. */
export function preselected(rows: InstitutionItem[]): string {
  const serving = rows.find(({ vipType }) => vipType === 4);
  return (serving ?? (rows.length === 1 ? rows[0] : undefined))?.instId ?? "";
}
