export interface Tab {
  key: "index" | "plan" | "chat" | "find" | "my";
  text: string;
  /** Lines on a square of 24. */
  icon: string;
  /** None: the server says where the chat is held. */
  page?: string;
}

export const tabs: Tab[] = [
  {
    key: "index",
    text: "首页",
    icon: "M4 10.6 12 4l8 6.6V19a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 19zM9.5 20.5v-6h5v6",
    page: "/pages/example/index",
  },
  {
    key: "plan",
    text: "计划",
    icon: "M8.5 5H7a2 2 0 0 0-2 2v11.5a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2V7a2 2 0 0 0-2-2h-1.5M8.5 3.5h7v3h-7zM8.5 13.2l2.5 2.5 4.5-5",
    page: "/pages/example/plan",
  },
  {
    key: "chat",
    text: "",
    icon: "M12 4.5c4.7 0 8.5 3.1 8.5 7s-3.8 7-8.5 7c-.9 0-1.8-.1-2.6-.3L5.2 20l.6-3.3c-1.4-1.3-2.3-3.1-2.3-5.2 0-3.9 3.8-7 8.5-7zM8.3 11.5h.01M12 11.5h.01M15.7 11.5h.01",
  },
  {
    key: "find",
    text: "发现",
    icon: "M12 3.5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 0 0 0-17M15.6 8.4l-2 5.2-5.2 2 2-5.2z",
    page: "/pages/example/find-new",
  },
  {
    key: "my",
    text: "我的",
    icon: "M12 3.8a4 4 0 1 0 0 8 4 4 0 0 0 0-8M4.5 20.2c.5-3.7 3.4-5.7 7.5-5.7s7 2 7.5 5.7z",
    page: "/pages/example/my",
  },
];
