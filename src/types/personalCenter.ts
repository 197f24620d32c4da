import type { Sex } from "./account";

/** What the user can look up and change of himself. */
export interface PersonalCenter {
  /** Head picture. */
  imagePath?: string | null;
  nickName?: string | null;
  /** Institution that serves the user. */
  instName?: string | null;
  canChangeInst?: boolean | null;
  sex?: Sex | null;
  /** "YYYY-MM-DD" */
  birthday?: string | null;
  /** cm */
  height?: number | null;
  /** kg, like all weights. */
  targetWeight?: number | null;
  originalWeight?: number | null;
  weight?: number | null;
  reduceFaCauseDes?: string | null;
  /** A WeChat account is bound. */
  isWx?: boolean | null;
  wxNickName?: string | null;
  wxHeadImg?: string | null;
  /** The bound number, as it is shown. */
  mobileDes?: string | null;
  isPassword?: boolean | null;
  /** 0 for a service whose pause keeps the weights fixed. */
  serviceType?: number | null;
}

/** A ready-made reason to lose weight. */
export interface Motive {
  content: string;
}
