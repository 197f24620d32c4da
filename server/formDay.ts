import dayjs, { type Dayjs } from "dayjs";
import { each } from "./records";
import type { Member } from "./domains/members";

/** A form that names no day counts for the one on which it was loaded, also when it is sent after midnight. */
export function createFormDay() {
  const loaded = each((): { at?: Dayjs } => ({}));
  return {
    load: (member: Member) => void (loaded(member).at = dayjs()),
    of: (member: Member) => loaded(member).at ?? dayjs(),
  };
}
