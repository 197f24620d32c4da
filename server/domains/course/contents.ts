/*
 * Holds the wording of the course and builds its lessons from compact rows. A row's place decides
 * the lesson's id, its pictures and its questions, so moving a row changes all three. Tasks and
 * special courses stay plain lists.
 */
import { questionsOf, type Question } from "../study/questions";

export interface StoredLesson {
  id: string;
  name: string;
  video: string;
  keyPoints: string[];
  courseware: string[];
  questions: Question[];
}

const rows: [name: string, clip: string, ...keyPoints: string[]][] = [
  ["养生谣言大盘点", "lesson", "没有食物能“排毒”", "吃醋不能软化血管", "隔夜菜要看怎么放"],
  ["如何挑选营养好食物", "fruit", "先看颜色，再看产地", "当季的更新鲜", "少买已经加工好的"],
  ["健康饮食的黄金法则", "salad", "一半蔬菜，一掌蛋白，一拳主食", "每天十二种食物", "三餐定时"],
  ["吃法的十八般武艺", "egg", "蒸煮炖少用油", "先吃菜再吃饭", "一口嚼二十下"],
  ["如何科学的补充营养", "fish", "先从食物里补", "补充剂要看剂量", "特殊人群先问医生"],
  ["揭开食物标签的秘密", "sugar", "配料表越靠前越多", "看每份，不看每百克", "“无糖”不等于无热量"],
  ["吃动平衡保持好身材", "run", "每周动五天", "力量和有氧都要有", "动完也要好好吃"],
];

/**
 * Ids and paths count from 1: the second key point of the first lesson has courseware-1-2.png.
 * Each key point has one page, so a new point needs a picture too.
 */
export const lessons: StoredLesson[] = rows.map(([name, clip, ...keyPoints], place) => ({
  id: `lesson-${place + 1}`,
  name,
  video: `/up/clip/${clip}.mp4`,
  keyPoints,
  courseware: keyPoints.map((_, page) => `/up/course/courseware-${place + 1}-${page + 1}.png`),
  questions: questionsOf(place + 1),
}));

export const tasks = ["记录三天饮食日记", "为家人搭配一日三餐"];

export const specialCourses: [name: string, picture: string, desc: string][] = [
  ["体重管理课程", "dietitian-weight", "学会和体重好好相处"],
  ["女性营养课程", "women", "每个阶段都吃得明白"],
  ["儿童营养课程", "children", "让孩子爱上吃饭"],
  ["糖尿病饮食课程", "diabetes", "看懂血糖和主食的关系"],
  ["DHA补充课程", "DHA", "什么时候补，怎么补"],
];
