import type { SnsRemind } from "@/types/snsRemind";

const LENGTH = 50;

/** What a reminder says of its post, in one line. */
export const aboutPost = ({ title, content }: Pick<SnsRemind, "title" | "content">): string =>
  title || [...(content ?? "")].slice(0, LENGTH).join("");
