const item = (pagePath: string, text: string, icon: string) => ({
  pagePath,
  text,
  iconPath: `static/tabbar/${icon}.png`,
  selectedIconPath: `static/tabbar/${icon}_select.png`,
});

/** The system's own tab bar. It stays hidden, but its items make five pages tab pages. */
export const tabBar = {
  color: "#909399",
  selectedColor: "#00C179",
  backgroundColor: "#FFFFFF",
  borderStyle: "white",
  list: [
    item("pages/example/index", "主页", "index"),
    item("pages/example/plan", "计划", "plan"),
    item("pages/chat/index/index", "聊天", "chat-icon"),
    item("pages/example/find-new", "发现", "find"),
    item("pages/example/my", "我的", "my"),
  ],
  midButton: {
    width: "40px",
    height: "64px",
    iconPath: "static/tabbar/chat-icon.png",
    iconWidth: "50px",
  },
} as const;
