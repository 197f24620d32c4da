import type { NewBodyPhotos } from "./bodyPhoto";
import type { PayByMoneyRequest } from "./checkout";
import type { DefecateRecord } from "./defecate";
import type { GirthRecord } from "./girth";
import type { ExtraMealForm } from "./mealPlan";
import type { MenstruationRecord } from "./menstruation";
import type { WeighInRecord } from "./weighIn";

/** What the app must not send twice, by the name under which the phone remembers it. */
export interface SentOnce {
  order: PayByMoneyRequest;
  weight: WeighInRecord;
  girths: GirthRecord;
  bodyPhotos: NewBodyPhotos;
  bowelMovement: DefecateRecord;
  periods: MenstruationRecord[];
  extraMeal: ExtraMealForm;
  withdrawal: { withdrawalAmount: string; note: string };
}

export interface Sent<Name extends keyof SentOnce> {
  form: SentOnce[Name];
  /** The server's time when it was first sent. */
  since: string;
}

export type Unanswered = { [Name in keyof SentOnce]?: Sent<Name> };
