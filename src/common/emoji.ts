import { envConfig } from "@/settings/envConfig";
import { emojiWriter } from "./emojiTable";

export { emoji, type EmojiItem } from "./emojiTable";

/** Folder of the pictures in the picker. */
export const emojiPickerUrl = `${envConfig.pictureHost}/app/emoji/`;
/** Folder of the pictures in a text. */
export const emojiTextUrl = `${envConfig.pictureHost}/pc/img/wx/`;

/** Typed text as HTML, with its emoji as pictures. */
export const emojiToHtml = emojiWriter(emojiTextUrl);
