import type { AddressForm } from "./address";
import type { NewBodyPhotos } from "./bodyPhoto";
import type { PayByMoneyRequest, PayByRenewRequest } from "./checkout";
import type { DefecateRecord } from "./defecate";
import type { NewFeedback } from "./feedback";
import type { GirthRecord } from "./girth";
import type { PayByGuardRequest } from "./guardPeriod";
import type { DynamicForm } from "./dynamic";
import type { ExtraMealForm, FeelingsForm, MealIds } from "./mealPlan";
import type { MenstruationRecord } from "./menstruation";
import type { OrderEvaluation } from "./order";
import type { RefundApplication, ShipBack } from "./refund";
import type { ReminderForm } from "./reminder";
import type { NewComment, NewReply } from "./reply";
import type { SurveyResult } from "./survey";
import type { WeighInRecord } from "./weighIn";

/** What the app must not send twice, by the name under which the phone remembers it. */
export interface SentOnce {
  /** With what its buyer has seen: where it goes, and for how much. */
  order: PayByMoneyRequest & { addressText?: string; realPrice: number };
  renewal: PayByRenewRequest;
  guardDays: PayByGuardRequest;
  comment: NewComment | NewReply;
  /** As it was written, with files of this phone, and as it was sent, with theirs on the server. */
  post: { written: DynamicForm; sent: DynamicForm };
  weight: WeighInRecord;
  girths: GirthRecord;
  bodyPhotos: NewBodyPhotos;
  bowelMovement: DefecateRecord;
  periods: MenstruationRecord[];
  extraMeal: ExtraMealForm;
  /** With the date of the meal. */
  mealDescription: MealIds & { clockInDesc: string; date: string };
  mealFeelings: FeelingsForm & { date: string };
  reminder: ReminderForm;
  drinkReminder: ReminderForm;
  address: AddressForm;
  survey: SurveyResult;
  /** Of a membership that somebody else has bought. */
  activation: { id: string; code: string };
  feedback: NewFeedback;
  feedbackEntry: { desc: string; feedbackId: string; mediaList: [] };
  rating: OrderEvaluation;
  refund: RefundApplication;
  /** With the goods of a refund. */
  parcelBack: ShipBack;
  withdrawal: { withdrawalAmount: string; note: string };
}

export interface Sent<Name extends keyof SentOnce> {
  form: SentOnce[Name];
  /** The server's time when it was first sent. */
  since: string;
  /** It costs something as it arrives. */
  isPaid: boolean;
}

type SentByName = { [Name in keyof SentOnce]?: Sent<Name> };

/** What costs something as it arrives stands apart, where nothing else takes its place. */
export interface Unanswered {
  paid?: SentByName;
  free?: SentByName;
}
