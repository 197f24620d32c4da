import { defineStore } from "pinia";
import type { ClockInType, DayType } from "@/types/clockIn";

interface PlanState {
  /** Day on show in the diet pages. */
  dateType: DayType;
  /** Meal on show. */
  menuType: ClockInType;
  menuPlanId: string;
  /** The guide for new members is finished. */
  isFinishGuide: boolean;
  guideProgress: number;
  guideTipsText: string;
  /** Sent with the result of the guide's questionnaire. */
  guideFinishInfoId: string;
  /** Waits for further taps before the water is sent; the plan tab and the water page share it. */
  drinkTimeout: ReturnType<typeof setTimeout> | null;
}

export const usePlanStore = defineStore("plan", {
  state: (): PlanState => ({
    dateType: 1,
    menuType: 0,
    menuPlanId: "",
    isFinishGuide: true,
    guideProgress: 0,
    guideTipsText: "",
    guideFinishInfoId: "",
    drinkTimeout: null,
  }),
  actions: {
    SetDateType(type: DayType) {
      this.dateType = type;
    },
    SetMenuType(type: ClockInType) {
      this.menuType = type;
    },
    SetMenuPlanId(id: string) {
      this.menuPlanId = id;
    },
    SetIsFinishGuide(isFinished: boolean) {
      this.isFinishGuide = isFinished;
    },
    SetGuideProgress(progress: number) {
      this.guideProgress = progress;
    },
    SetGuideTipsText(text: string) {
      this.guideTipsText = text;
    },
    SetGuideFinishInfoId(id: string) {
      this.guideFinishInfoId = id;
    },
    SetDrinkTimeout(timer: PlanState["drinkTimeout"]) {
      this.drinkTimeout = timer;
    },
  },
});
