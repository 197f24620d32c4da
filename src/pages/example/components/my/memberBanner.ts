import type { MemberStatus } from "@/types/membership";

/** The file of the banner that fits a membership: join, renew, or the service that runs. */
export function memberBanner({ showButtonType, vipType }: MemberStatus): string | undefined {
  if (showButtonType === 1) return "my-newvip-banner-img.png";
  if (showButtonType === 3) return "my-renewvip-banner-img.png";
  return [2, 3, 4].includes(vipType) ? "my-service-banner.png" : undefined;
}
