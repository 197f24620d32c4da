import { $baseUrl, $http } from "@/api";
import type { MonthTables, WeekTable } from "@/types/dietReport";

const kinds = ["周报告", "月报告", "毕业报告"] as const;
export type ReportKind = (typeof kinds)[number];

/** By the title in the page's address; whatever else it says is a graduation report. */
export const kindOf = (title: string): ReportKind =>
  kinds.find((kind) => kind === title) ?? "毕业报告";

/** What a report tells of the meals: by weeks, and at the graduation by months. */
export type ClockIns = { weeks: WeekTable[] } | { months: MonthTables[] };

const loaders: Record<ReportKind, (id: string) => Promise<ClockIns | null>> = {
  async 周报告(id) {
    const reply = await $http($baseUrl.selectDetailsWeeklyReport, { id });
    return reply.code === 200 ? { weeks: reply.data ? [reply.data] : [] } : null;
  },
  async 月报告(id) {
    const reply = await $http($baseUrl.selectDetailsMonthlyReport, { id });
    return reply.code === 200 ? { weeks: reply.data.monthReportTableJoins ?? [] } : null;
  },
  async 毕业报告(id) {
    const reply = await $http($baseUrl.selectGraduationReport, { id });
    return reply.code === 200 ? { months: reply.data.monthReportTableJoins ?? [] } : null;
  },
};

/** Null when they didn't come. */
export const loadClockIns = (kind: ReportKind, id: string) => loaders[kind](id).catch(() => null);
