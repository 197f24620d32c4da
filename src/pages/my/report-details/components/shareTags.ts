/** What of a report can be shared, each in its colours. */
export const shareTags = [
  { name: "体重", border: "#A1E2D2", text: "#14B88F", ground: "#E7F7F3" },
  { name: "饮食", border: "#FEB3AE", text: "#FD4235", ground: "#FEECEA" },
  { name: "喝水", border: "#9FDDF9", text: "#0FACF0", ground: "#E7F6FD" },
  { name: "体围", border: "#FFE599", text: "#CC9800", ground: "#FFF8E5" },
  { name: "学习", border: "#81EED5", text: "#0DC196", ground: "#EAFFFA" },
  { name: "情绪", border: "#FFC199", text: "#FF6600", ground: "#FFEFE5" },
  { name: "睡眠", border: "#E9B5EF", text: "#C847D7", ground: "#F9ECFB" },
  { name: "便便", border: "#CEDADE", text: "rgba(0, 0, 0, 0.87)", ground: "#EBF2F5" },
];
