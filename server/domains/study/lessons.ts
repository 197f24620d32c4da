/*
 * Serves the course's levels: lists, a level's details, who passed it, posters and the
 * certificate. The levels are the same for everyone, and what differs by member comes from the
 * progress module, mostly through stateOf, which turns it into one number. savePlayRecord writes
 * the watched mark that the quiz later demands, and clearStudyRecord wipes the member's progress.
 */
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { StudyLevelItem } from "@/types/study";
import { on } from "../../api";
import { timeText } from "../../history";
import { matching, pageOf } from "../../lists";
import { keepPicture, pictureData } from "../../pictures";
import { poster } from "../../pictures/poster";
import { refuse } from "../../refusal";
import { members, type Member } from "../members";
import { FILM_SECONDS, type Level, levelName, levels } from "./levels";
import {
  forget,
  hasPassed,
  isOpen,
  levelWith,
  openLevel,
  passedLevels,
  progressOf,
} from "./progress";

/** 0 locked, 1 watched, 2 open, 3 passed. */
function stateOf(member: Member | undefined, level: Level): number {
  // Being locked outranks having passed: someone with vipType 1 sees 0 on the third level even if
  // they passed it earlier.
  if (!isOpen(member, level)) return 0;
  if (!member) return 2;
  if (hasPassed(member, level)) return 3;
  return progressOf(member, level).hasWatched ? 1 : 2;
}

const row = (member: Member | undefined, level: Level): StudyLevelItem => ({
  id: `row-${level.id}`,
  objectId: level.id,
  number: level.number,
  levelName: level.name,
  levelDifficulty: level.difficulty,
  duration: FILM_SECONDS,
  isFinish: stateOf(member, level),
});

/**
 * Every ninth level has no mind map, such as level-9 (index 8) and level-18 (index 17). The empty
 * string also makes the poster handler refuse.
 */
const mindMap = (level: Level) =>
  levels().indexOf(level) % 9 === 8 ? "" : `/up/class/mind-map-${level.id}.png`;

/**
 * Levels with four questions have no text, such as level-2 and level-5. The others have three or
 * five, which picks meal-3 or meal-5 as the picture.
 */
const knowledge = ({ name, questions }: Level) =>
  questions.length === 4
    ? ""
    : `<h3>${name}</h3><p>减脂不是少吃，而是<b>会吃</b>。记住三件事：</p><ol><li>每一餐都有蔬菜、蛋白质和主食。</li><li>先吃菜，再吃肉，最后吃饭。</li><li>吃到七八分饱就停。</li></ol><img src="/up/duvize/Image/meal-${questions.length}.png">`;

/**
 * Comparing counts is enough, because passedLevels yields each level at most once.
 */
const canReceive = (member: Member | undefined) =>
  member !== undefined && passedLevels(member).length === levels().length;

/** Who passed a level, the newest first. Few get far. */
function passersOf(level: Level) {
  // The made-up crowd shrinks by two per level: 46 at the first, 2 at the 23rd, none from the 24th
  // on. The place-th of them passed 5 + 7 * place hours ago.
  const seeded = Array.from(
    { length: Math.max(0, 46 - 2 * levels().indexOf(level)) },
    (_, place) => ({
      imagePath: `/up/duvize/Image/head-woman-class-${place}.png`,
      nickName: `${["小鹿", "阿宁", "青柠", "豆豆妈妈", "一颗想瘦的番茄"][place % 5]}${place + 1}`,
      passDate: timeText(dayjs().subtract(5 + 7 * place, "hour")),
    }),
  );
  const real = members().flatMap((member) => {
    const passed = passedLevels(member).find((one) => one.level === level);
    const { imagePath, nickName } = member;
    return passed ? [{ imagePath, nickName, passDate: timeText(passed.at) }] : [];
  });
  // Compares the dates as text, so the order holds only while timeText writes strings that sort by
  // time.
  return [...real, ...seeded].sort((a, b) => b.passDate.localeCompare(a.passDate));
}

export const handlers = [
  on($baseUrl.courseCover).forAnyone(({ member }) => ({
    isVip: member !== undefined && member.vipType !== 1,
    canReceive: canReceive(member),
    imagePath: "",
  })),

  on($baseUrl.listLevel).forAnyone(({ member, data }) => {
    // Type 2 keeps only passed levels, which leaves a visitor who isn't signed in with an empty
    // list.
    const isWanted = (level: Level) =>
      Number(data.type) !== 2 || (member !== undefined && hasPassed(member, level));
    const rows = levels()
      .filter(isWanted)
      .map((level) => row(member, level));
    return pageOf(rows, data.pageIndex, data.pageSize);
  }),

  on($baseUrl.findLevelByName).forAnyone(({ member, data }) => {
    const found = matching(levels(), data.name, ({ name }) => [name]);
    const rows = found.map((level) => row(member, level));
    return pageOf(rows, data.pageIndex, data.pageSize);
  }),

  on($baseUrl.findLevel).forMember(({ member, data }) => {
    // A locked level is still described, but its film and cover stay empty, since isFinish is then
    // 0.
    const level = levelWith(data.levelId);
    const isFinish = stateOf(member, level);
    return {
      number: level.number,
      levelName: level.name,
      levelDesc: "",
      levelDifficulty: level.difficulty,
      duration: FILM_SECONDS,
      finishPercentage: level.finishPercentage,
      isFinish,
      isRookie: false,
      knowledge: knowledge(level),
      levelContent: isFinish ? "/up/clip/lesson.mp4" : "",
      mindMapping: mindMap(level),
      imagePath: isFinish ? "/up/clip/lesson.jpg" : "",
      rewardMoney: 0,
      rewardNum: 0,
    };
  }),

  on($baseUrl.savePlayRecord).forMember(({ member, data }) => {
    // openLevel refuses a locked level before progressOf can create a record for it.
    progressOf(member, openLevel(member, data.levelId)).hasWatched = true;
  }),

  on($baseUrl.getRecentlyPassUserItem).forMember(({ data }) =>
    pageOf(passersOf(levelWith(data.levelId)), data.pageIndex, data.pageSize),
  ),

  on($baseUrl.createLevelMappingPoster).forMember(async ({ data }) => {
    const level = levelWith(data.levelId);
    if (!mindMap(level)) throw refuse("本关没有思维导图");
    const images = [await pictureData(mindMap(level))];
    const desc = "营养小课堂，每天五分钟，学会吃得聪明";
    return { poster: keepPicture(poster(0, { title: levelName(level), desc, images })) };
  }),

  on($baseUrl.receiveCertificate).forMember(async ({ member }) => {
    // Checked again here, because the canReceive flag of courseCover only informs the client.
    if (!canReceive(member)) throw refuse("学完所有课程后才能领取毕业证书");
    const images = [await pictureData("/up/class/certificate.png")];
    const desc = `完成营养小课堂全部${levels().length}关`;
    return { poster: keepPicture(poster(1, { title: `${member.nickName} 毕业啦`, desc, images })) };
  }),

  on($baseUrl.clearStudyRecord).forMember(({ member }) => forget(member)),
];
