/** What a wager's page shows until wagers can be made. */
export const winRate = [
  ["开启我赌我会瘦次数", "6次"],
  ["胜利次数", "6次"],
  ["失败次数", "6次"],
  ["胜率", "50%"],
];

export const photos = [
  { file: "deit-plan-clock1.png", text: "暂未上传图片" },
  { file: "end-img.png", text: "结束照片" },
];

export const commentText = "太励志了，我也想跟你一起瘦下来！";
