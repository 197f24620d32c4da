import type { UserPopupType } from "@/types/userPopup";

/** What the user does with a notice: "finish" closes it for good, "retract" puts it aside. */
export interface NoticeChoice {
  type: UserPopupType;
  id: string;
  action: "finish" | "retract";
}
