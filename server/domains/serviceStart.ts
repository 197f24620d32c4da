import dayjs, { type Dayjs } from "dayjs";
import { each } from "../records";
import type { Member } from "./members";

/** The day that a member has reserved for the start of her service. */
export const serviceStarts = each(
  ({ vipType, needsDietitian }: Member): { reserved?: Dayjs; isConfirmed: boolean } => {
    const isReserved = vipType === 3 || needsDietitian;
    return {
      reserved: isReserved ? dayjs().add(6, "day").startOf("day") : undefined,
      isConfirmed: vipType !== 2,
    };
  },
);
