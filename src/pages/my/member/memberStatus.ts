import type { VipType } from "@/types/account";
import type { MemberStatus } from "@/types/membership";

/** How a member's state is called, and in which colour. */
export const statusLabels: Record<VipType, { text: string; colour: string }> = {
  1: { text: "你还不是会员", colour: "#FFF8D6" },
  2: { text: "待开始", colour: "#FFC520" },
  3: { text: "已暂停", colour: "#00C179" },
  4: { text: "服务中", colour: "#FFC520" },
  5: { text: "已毕业", colour: "#FF2F2F" },
};

const HOME = "/pages/example/index";

interface MemberAction {
  text: string;
  url: string;
  /** The home tab shows its top, where the tasks are. */
  isTopWanted?: boolean;
}

/** What the server proposes to the user. */
export function memberAction({
  showButtonType,
  productId,
}: Pick<MemberStatus, "showButtonType" | "productId">): MemberAction | undefined {
  switch (showButtonType) {
    case 1:
      return {
        text: "立即开通",
        url: productId ? `/pages/home/product-details/product-details?id=${productId}` : HOME,
      };
    case 2:
      return { text: "去完成", url: HOME, isTopWanted: true };
    case 3:
      return { text: "立即续费", url: "/pages/my/membership-renewal/membership-renewal" };
    default:
      return undefined;
  }
}
