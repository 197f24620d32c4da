export interface PasswordRow {
  label: string;
  placeholder: string;
  /** What is said while it is empty. */
  missing: string;
}

/** The first thing to mend; nothing when all are there and the last two agree to the letter. */
export function passwordProblem(rows: PasswordRow[], texts: string[]): string | undefined {
  const empty = rows.find((_, place) => !texts[place]?.trim());
  if (empty) return empty.missing;
  return texts.at(-1) === texts.at(-2) ? undefined : "密码不一致";
}
