/*
 * Turns stored success stories into the shapes that different screens need. shownCase is the base,
 * adding current likes and the reader's own like to the summary; shownDietitianCase and
 * caseDetails extend it with the dietitian, and caseDetails also with rated body values. casesLike
 * goes another way, picking stories by their starting BMI.
 */
import type { Dayjs } from "dayjs";
import type {
  BmiCase,
  CaseDetails,
  CaseSummary,
  DietitianCase,
  SuccessCase,
} from "@/types/successCase";
import { timeText } from "../../history";
import { shared } from "../../records";
import { bodyMassIndex } from "../bodyMassIndex";
import { dietitians } from "../dietitians";
import { isLikedBy, likeCount } from "../likes";
import type { Member } from "../members";
import { seedCases } from "./seeds";

/** Before and after. */
type Pair = [before: number, after: number];

export interface Story extends CaseSummary {
  /** cm */
  readonly height: number;
  /**
   * May match nobody in dietitians(), in which case the name and picture are shown as empty
   * strings.
   */
  readonly dietitianId: string;
  readonly weights: Pair;
  readonly fatRates: Pair;
  /** Headline. */
  readonly name: string;
  /** HTML */
  readonly desc: string;
  readonly at: Dayjs;
  /**
   * Writable, unlike the fields around it, so the count can grow on the shared story.
   */
  reads: number;
  /** Likes of people whom nobody knows here. */
  readonly likes: number;
}

export const successCases = shared(seedCases);

/**
 * Names its fields one by one, because spreading the story would also send internal ones such as
 * fatRates and dietitianId.
 */
const summaryOf = ({
  id,
  userId,
  userNickName,
  userImagePath,
  originalPicture,
  endPicture,
  diffTotalWeight,
  totalDays,
}: Story): CaseSummary => ({
  id,
  userId,
  userNickName,
  userImagePath,
  originalPicture,
  endPicture,
  diffTotalWeight,
  totalDays,
});

/**
 * Adds the likes given here to the story's fixed number at each call, so the story itself never
 * changes by being liked.
 */
export const shownCase = (story: Story, reader: Member | undefined): SuccessCase => ({
  ...summaryOf(story),
  height: story.height,
  originalWeight: story.weights[0],
  endWeight: story.weights[1],
  browseCount: story.reads,
  favour: story.likes + likeCount("Case", story.id),
  isFavour: isLikedBy(reader, "Case", story.id),
});

const dietitianOfCase = ({ dietitianId }: Story) =>
  dietitians().find(({ id }) => id === dietitianId);

export function shownDietitianCase(story: Story, reader: Member | undefined): DietitianCase {
  const shown = shownCase(story, reader);
  const dietitian = dietitianOfCase(story);
  return {
    ...shown,
    likeCount: shown.favour,
    ownerId: story.dietitianId,
    ownerName: dietitian?.name ?? "",
    ownerImagePath: dietitian?.imagePath ?? "",
  };
}

const bmisOf = ({ weights, height }: Story) =>
  [bodyMassIndex(weights[0], height), bodyMassIndex(weights[1], height)] as const;

/** Stories that began where somebody stands now. */
export function casesLike(bmi: number): BmiCase[] {
  const distance = (story: Story) => Math.abs(bmisOf(story)[0].value - bmi);
  // The filter also makes a new array, so sorting it doesn't reorder the shared stories. A story
  // lacking either picture is left out, and fewer than six may remain. For a BMI of 27, one that
  // began at 26.2 comes before one at 29.
  return successCases()
    .filter(({ originalPicture, endPicture }) => originalPicture && endPicture)
    .sort((one, other) => distance(one) - distance(other))
    .slice(0, 6)
    .map((story) => {
      const [before, after] = bmisOf(story);
      return { ...summaryOf(story), originalBMI: before.value, endBMI: after.value };
    });
}

/**
 * Each bound belongs to the higher band: 20.9 is 偏低, 21 is 标准, 28 is 偏高 and 33 is 肥胖. The title
 * holds the colour, which caseDetails sends as a background.
 */
const fatRating = (rate: number) => {
  if (rate < 21) return { label: "偏低", title: "#2F7FD8" };
  if (rate < 28) return { label: "标准", title: "#00A368" };
  return rate < 33 ? { label: "偏高", title: "#D97706" } : { label: "肥胖", title: "#E5484D" };
};

/**
 * Weight has no rating of its own and borrows the label and colour of the BMI. Likes appear under
 * two pairs of names, favour with isFavour and likeCount with isLike, both taken from one card so
 * that they agree.
 */
export function caseDetails(story: Story, reader: Member | undefined): CaseDetails {
  const card = shownCase(story, reader);
  const dietitian = dietitianOfCase(story);
  const [before, after] = bmisOf(story);
  const [fatBefore, fatAfter] = [fatRating(story.fatRates[0]), fatRating(story.fatRates[1])];
  return {
    ...card,
    name: story.name,
    desc: story.desc,
    createTime: timeText(story.at),
    likeCount: card.favour,
    isLike: card.isFavour,
    dietitianName: dietitian?.name ?? "",
    dietitianImagePath: dietitian?.imagePath ?? "",
    originalBFR: story.fatRates[0],
    endBFR: story.fatRates[1],
    originalBMI: before.value,
    endBMI: after.value,
    originalWeightValue: before.label,
    originalBMIValue: before.label,
    originalBFRValue: fatBefore.label,
    endWeightValue: after.label,
    endBMIValue: after.label,
    endBFRValue: fatAfter.label,
    originalWeightBgColor: before.title,
    originalBMIBgColor: before.title,
    originalBFRBgColor: fatBefore.title,
    endWeightBgColor: after.title,
    endBMIBgColor: after.title,
    endBFRBgColor: fatAfter.title,
  };
}
