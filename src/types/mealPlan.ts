import type { VipType } from "./account";
import type { ClockInType, DayType } from "./clockIn";

/** One planned category of a meal. */
export interface PlannedFood {
  /** 主食, 肉类, 蔬菜 or 奶类. */
  bigCategoryName: string;
  /** To be shown, such as "1拳". */
  estimateWeight: string;
  desc: string;
  nutritionList: string[] | null;
  imagePathList: string[] | null;
}

/** What the member wrote about a meal after its clock-in. */
export interface AddedText {
  id: string;
  content: string;
  createTime: string;
}

export interface ScoreTag {
  name: string;
  /** 0 green, 1 red, else without a colour. */
  colorType: number;
}

export interface ScoreGroup {
  name: string;
  score: number;
  totalScore: number;
  /** The verdict. */
  commentTypeDesc: string;
  itemList: ScoreTag[] | null;
}

/** A comment on a meal, of the dietitian or the member. */
export interface MealReply {
  id: string;
  objectId: string;
  objectItemId: string;
  objectItemName: string;
  objectType: string;
  /** The score in words. */
  scoreDesc: string;
  mediaList: string[] | null;
  content: string;
}

/** How the meal felt, each answer as the words of its option. */
export interface MealFeelings {
  happiness: string;
  fullFeel: string;
  salinity: string;
  oil: string;
  mealIntake: string;
}

export interface PlanMeal extends Partial<MealFeelings> {
  id: string;
  name: string;
  clockInStatus: 0 | 1;
  /** 1: scored by the dietitian. */
  scoreStatus: 0 | 1;
  /** The planned foods; none without a plan for this meal. */
  itemsV2: PlannedFood[] | null;
  fatDish?: { nutrition: string } | null;
  clockInPathList: string[] | null;
  clockInDesc: string;
  addDesc: AddedText[] | null;
  /** Empty until scored, like all that follows. */
  mealScoreList: ScoreGroup[] | null;
  scoreMsg?: number | string | null;
  scoreTime?: string | null;
  keepContent?: string | null;
  boostContent?: string | null;
  foodContent?: string | null;
  /** HTML */
  summaryContentRichText?: string | null;
  replyList: MealReply[] | null;
  /** 1: the feelings are given. */
  secondClockInStatus: 0 | 1;
  secondClockInTime?: string | null;
}

export interface ExtraMeal {
  id: string;
  eatMoreContent: string;
  mediaList: string[] | null;
  createTime: string;
  /** Of the dietitian; empty until given. */
  replyContent: string | null;
  scoreTime: string | null;
  /** 1: the dietitian has seen it. */
  scoreStatus: 0 | 1;
}

export interface MenuPlan {
  id: string;
  /** Breakfast, lunch, supper; null for one that isn't planned. */
  itemsV2: (PlanMeal | null)[] | null;
  eatMoreList: ExtraMeal[] | null;
}

/** A day of the dietitian's meal plan. */
export interface DietPlan {
  vipType: VipType;
  stopVIPTime: string | null;
  remindRenewContent: string | null;
  dietitianId: string | null;
  dietitianImagePath: string | null;
  dietitianName: string | null;
  menuPlan?: MenuPlan | null;
}

/** The meals of a date that the server has settled on. */
export interface DatedMeals {
  date: string;
  /** Such as "昨天". */
  dateName: string;
  menuPlan?: MenuPlan | null;
}

export interface MealClockIn {
  /** Of the meal. */
  name: string;
  clockInDesc: string;
  clockInPathList: string[];
  /** The web form hands on the text of its query. */
  dateType?: DayType | string;
  /** The meal's date, "YYYY-MM-DD"; counts more than the day type. */
  selectDate?: string;
  outEat: boolean;
  eatSort?: null;
  fullFeel?: null;
  oil?: null;
  salinity?: null;
  sugar?: null;
}

export interface ExtraMealForm {
  eatMoreContent: string;
  mediaList: string[];
  /** -1: the day is given by its date. */
  eatMoreTime: DayType | -1 | string;
  /** "YYYY-MM-DD" */
  eatMoreSpecifyTime?: string;
}

/** Which meal is meant. */
export interface MealIds {
  mealId: string;
  menuPlanId: string;
}

export interface ExampleQuery {
  type: ClockInType;
  pageIndex: number;
  pageSize: number;
}

/** A model meal to learn from. */
export interface ExcellentCase {
  id: string;
  name: string;
  cover: string;
  content: string;
  /** Pictures; the details alone have them. */
  material?: string[] | null;
  sourceId: string;
  sourceName: string;
  sourceUserImagePath: string;
  /** Likes. */
  favour: number;
  isFavour: boolean;
}

export interface ExampleSearch extends ExampleQuery {
  searchText: string;
  sortStatus: boolean;
  /** 1: by likes. */
  sortType: 0 | 1;
}

export interface FeelingsForm extends MealFeelings {
  /** Of the day's plan. */
  id: string;
  mealId: string;
  clockInDesc: string;
}

/** The member's answer to a comment of the dietitian. */
export interface MealAnswer {
  content: string;
  /** 1: on an extra meal. */
  index: 0 | 1;
  objectId: string;
  objectItemId: string;
  objectItemName: string;
  objectType: string;
  /** The comment that is answered. */
  stairReplyId: string;
}

export interface MealPoster {
  poster: string;
  /** Counts what is shared by it. */
  rmdId: string;
}
