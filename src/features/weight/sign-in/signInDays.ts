import type { SignInDay } from "@/types/weighIn";

export interface StripDay {
  look: "signed" | "missed" | "open";
  label: string;
}

/** A day of the week as the strip shows it. */
export const stripDay = ({ date, isToday, signStatus }: Omit<SignInDay, "week">): StripDay => ({
  look: signStatus === 1 ? "signed" : signStatus === 3 ? "open" : "missed",
  label: isToday ? "今天" : date.split("-").slice(1).join("/"),
});
