import type { ProxyOrder } from "@/types/boughtMembership";

/** It can still be activated. */
export const isWaiting = ({ status, activeState }: ProxyOrder) => status === 1 && activeState === 0;

interface Block {
  state: string;
  timeLabel: string;
  time?: string | null;
  /** Who has activated it. */
  hasUser?: boolean;
}

/** What has become of it; a stopped one may have been activated before. */
export function blocksOf(order: ProxyOrder): Block[] {
  const { status, activeState, activationTime, updateTime, deadlineTime } = order;
  const blocks: (Block | false)[] = [
    activeState === 1 && {
      state: "已激活",
      timeLabel: "激活时间：",
      time: activationTime,
      hasUser: true,
    },
    status === 0 && { state: "已停用", timeLabel: "停用时间：", time: updateTime },
    activeState === 2 && { state: "已过期", timeLabel: "过期时间：", time: deadlineTime },
  ];
  return blocks.filter((block) => block !== false);
}
