/*
 * Maps a notice's type to the component that draws it. The notice's content arrives as JSON text,
 * which drawBody parses and hands to the matching entry as props. hasBody asks the same table, so
 * the two agree on which types can be shown.
 */
import { h, type VNode } from "vue";
import type {
  RecommendPopupContent,
  RenewPopupContent,
  ServiceReplyPopupContent,
  UserPopup,
  UserPopupType,
} from "@/types/userPopup";
import EvaluateDietitianPop from "./components/evaluate-dietitian-pop.vue";
import PopupBody from "./components/popup-body.vue";
import PopupDownload from "./components/popup-download.vue";
import PopupExpire from "./components/popup-expire.vue";
import PopupRecommend from "./components/popup-recommend.vue";
import PopupSatisfaction from "./components/popup-satisfaction.vue";

/**
 * Every field is optional, because the text may lack them or fail to parse.
 */
type Content = Partial<RecommendPopupContent & RenewPopupContent & ServiceReplyPopupContent>;

/** Draws a notice by its type. The types that aren't here show nothing. */
const bodies: Partial<Record<UserPopupType, (objectInfo: Content, id: string) => VNode>> = {
  ServiceReplyPopup: ({ orderId, text }, id) =>
    h(EvaluateDietitianPop, { idInput: orderId, popupIdInput: id, descInput: text }),
  Renew: (renewObject) => h(PopupExpire, { renewObject }),
  Recommend: (recommendObject) => h(PopupRecommend, { recommendObject }),
  Girth: () => h(PopupBody),
  Satisfaction: () => h(PopupSatisfaction),
  Download: () => h(PopupDownload),
};

export const hasBody = ({ type }: UserPopup): boolean => type in bodies;

/**
 * Gives undefined for a type outside the table, and then the content isn't parsed either.
 */
export const drawBody = ({ type, content, id }: UserPopup) =>
  bodies[type]?.(readContent(content), id);

/** None where the text is empty or can't be read. */
function readContent(text: string): Content {
  try {
    const content: unknown = JSON.parse(text);
    // The second check is for null, whose typeof is "object" too; a bare number or string also
    // ends as an empty object.
    return typeof content === "object" && content ? content : {};
  } catch {
    return {};
  }
}
