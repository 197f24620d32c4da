import dayjs from "dayjs";

type Look = "filled" | "ring" | "pale";

/**
 * The looks of the days around the chosen one: a period from its known start to there, or else one
 * that begins there, with the two days that are likely to follow. Without `isSure` it is in outline.
 */
export function periodMarks(
  chosen: string | undefined,
  startDay: string | undefined,
  isSure: boolean,
): Record<string, { look: Look }> {
  const look = isSure ? "filled" : "ring";
  const marks: Record<string, { look: Look }> = {};
  if (startDay) {
    marks[startDay] = { look: "filled" };
    for (let day = after(startDay); chosen && day <= chosen; day = after(day))
      marks[day] = { look };
  } else if (chosen) {
    marks[chosen] = { look };
    const next = after(chosen);
    if (isSure) marks[next] = marks[after(next)] = { look: "pale" };
  }
  return marks;
}

const after = (day: string) => dayjs(day).add(1, "day").format("YYYY-MM-DD");
