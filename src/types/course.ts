/** The sales page of the certificate course. */
export interface CourseOffer {
  price: string;
  giftItem: { imagePath: string; useFirstDay: string; useDeadlineDay: string }[] | null;
  /** The user is enrolled. */
  isReceive: boolean;
}

export interface CourseProgress {
  /** Picture of the head teacher's QR code. */
  teacherWechat: string;
  studyIsFinish: boolean;
  studyFinish: number;
  studyAll: number;
  practiceFinish: number;
  practiceAll: number;
}

export interface CourseTask {
  name: string;
  /** 1 done. */
  isFinish: number;
}

export interface CourseContents {
  learnItem: (CourseTask & { id: string })[] | null;
  practiceItem: CourseTask[] | null;
  /** 1: all of it is done. */
  isFinish: number;
}

export interface Lesson {
  levelName: string;
  /** The video. */
  levelContent: string;
  keyPoint: { content: string }[] | null;
  /** Pictures. */
  courseware: string[] | null;
  topic: { count: number; fullScore: number; lastScore?: number | null } | null;
}

export interface LessonQuestion {
  id: string;
  questionContent: string;
  /** Several options can be chosen. */
  oneOrMany: boolean;
  answerOption: { option: string; content: string }[];
}

export interface LessonAnswer {
  /** Empty while the question is unanswered. */
  topicId: string;
  choiceOptions: string[];
}

export interface LessonExam {
  levelId: string;
  /** One for each question, in its order. */
  choiceOptions: LessonAnswer[];
}

export interface CourseCard {
  courseCover: string;
  courseName: string;
  desc: string;
  /** 0 locked. */
  isFinish: number;
}

export interface MyCourses {
  authenticationClass: CourseCard[] | null;
  specialClass: CourseCard[] | null;
}
