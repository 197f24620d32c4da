import { envConfig } from "@/settings/envConfig";

export interface DemoMessage {
  type: "text" | "image" | "video" | "links";
  /** 0 the assistant, 1 the user. */
  sendObj: 0 | 1;
  /** The text, or the file's address. */
  content: string;
}

export const question = "减肥可以吃米饭吗？";
const greeting = "Hi~你好，我是Tarvina，请问有什么可以帮助到你";

const talk = (count: number) =>
  Array.from({ length: count }, (_, place): DemoMessage => {
    const isAnswer = place % 2 === 1;
    return { type: "text", sendObj: isAnswer ? 1 : 0, content: isAnswer ? question : greeting };
  });

export const firstMessages: DemoMessage[] = [
  ...talk(6),
  { type: "image", sendObj: 0, content: `${envConfig.imgUrl}diet-plan-foodrank.png` },
  {
    type: "video",
    sendObj: 0,
    content: `${envConfig.pictureHost}/up/zemtool/Image/exercise-course.mp4`,
  },
  ...talk(7),
  { type: "links", sendObj: 0, content: "" },
];

/** What an older history could hold. */
export const earlierMessages = () =>
  Array.from({ length: 10 }, (_, place): DemoMessage => ({
    type: "text",
    sendObj: Math.random() < 0.5 ? 0 : 1,
    content: `这是第${place}条消息`,
  }));
