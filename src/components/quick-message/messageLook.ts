/*
 * Works out what a message needs to be drawn. Its type gives the colours and an icon, and the
 * message's own fields and `customStyle` take precedence over these.
 */
import type { CSSProperties } from "vue";
import type { SysIconName } from "../sys-icon/iconPaths";

export interface QuickMessage {
  msg: string;
  type?: "success" | "default" | "warning" | "error";
  direction?: "top" | "center" | "bottom";
  /** How long it stays, in ms; false: until it is closed. */
  time?: number | false;
  /** False: none; true or nothing: the type's own. */
  icon?: SysIconName | boolean;
  iconColor?: string;
  /** In px. */
  iconSize?: number;
  customStyle?: CSSProperties;
}

const types = {
  success: { color: "#67c23a", textColor: "#67c23a", icon: "success", background: "#f0f9eb" },
  default: { color: "#1989fa", textColor: "#222222", icon: "info", background: "#fff" },
  warning: { color: "#e6a23c", textColor: "#e6a23c", icon: "warn", background: "#fdf6ec" },
  error: { color: "#f56c6c", textColor: "#f56c6c", icon: "clear", background: "#fef0f0" },
} as const;

/**
 * `customStyle` is spread after the type's colours, so it wins over them; `fontSize` comes last,
 * so that the scaled size replaces the raw one.
 */
export function messageLook(message: QuickMessage) {
  const { type = "default", icon = true, customStyle = {} } = message;
  const { color, textColor, icon: ownIcon, background } = types[type];
  // Text without a leading number, a missing size and 0 all give 32. A size of "28rpx" gives 28
  // and, without an `iconSize`, an icon of 14px.
  const fontSize = Number.parseInt(String(customStyle.fontSize)) || 32;
  return {
    icon: icon === true ? ownIcon : icon,
    iconSize: `${message.iconSize ?? fontSize / 2}px`,
    iconColor: message.iconColor ?? customStyle.color ?? color,
    style: {
      background,
      color: textColor,
      ...customStyle,
      fontSize: `calc(var(--rpx) * ${fontSize})`,
    },
  };
}
