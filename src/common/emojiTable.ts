import { escapeHtml } from "./escapeHtml";

export interface EmojiItem {
  /** File name of the picture, in the folder of the picker and in that of texts. */
  url: string;
  /** What stands for it in a text, such as "[微笑]". */
  code: string;
}

/** In the order of the picker. */
const NAMES = `
  微笑 撇嘴 色 发呆 得意 流泪 害羞 闭嘴 大哭 尴尬 发怒 调皮 呲牙 惊讶 难过
  囧 抓狂 吐 偷笑 愉快 白眼 傲慢 困 惊恐 憨笑 悠闲 咒骂 疑问 嘘 晕 衰 骷髅
  敲打 再见 擦汗 抠鼻 鼓掌 坏笑 右哼哼 鄙视 委屈 快哭了 阴险 亲亲 可怜 笑脸
  生病 脸红 破涕为笑 恐惧 失望 无语 嘿哈 捂脸 奸笑 机智 耶 吃瓜 加油 汗
  Emm 社会社会 旺柴 好的 打脸 哇 翻白眼 666 让我看看 叹气 苦涩 裂开 嘴唇
  爱心 心碎 拥抱 强 弱 握手 胜利 抱拳 勾引 拳头 OK 合十 啤酒 咖啡 蛋糕
  玫瑰 凋谢 菜刀 炸弹 便便 月亮 太阳 庆祝 礼物 红包 發 福 烟花 猪头 睡
`;

export const emoji: readonly EmojiItem[] = NAMES.trim()
  .split(/\s+/)
  .map((name, place) => ({ url: `emoji_${place + 1}.png`, code: `[${name}]` }));

/** Gives what turns typed text into HTML, with its emoji as pictures of the folder. */
export function emojiWriter(folder: string) {
  const pictures = new Map(emoji.map(({ code, url }) => [code, `<img src="${folder}${url}" />`]));
  return (text: string): string =>
    escapeHtml(text).replace(/\[[^[\]]{1,4}\]/g, (code) => pictures.get(code) ?? code);
}
