/*
 * Answers the course pages: the offer, the overall progress, a lesson, its quiz and the list of
 * courses. Handlers read the member's progress and the fixed lessons and shape both for the page;
 * watching a video and handing in a quiz are what change the progress. Pages for learners go
 * through a check of enrolment that throws, while the offer and the course list also serve those
 * who haven't enrolled.
 */
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../../api";
import { dayText } from "../../history";
import { refuse } from "../../refusal";
import { letterAt } from "../study/questions";
import { lessons, specialCourses, tasks } from "./contents";
import { enrolled, isCourseDone, isLessonDone, lessonWith, progressOf, takeExam } from "./progress";

export const handlers = [
  on($baseUrl.homePage).forAnyone(({ member }) => ({
    price: "￥199",
    giftItem: [
      {
        imagePath: "/up/course/gift-food-scale.png",
        useFirstDay: dayText(dayjs().startOf("month")),
        useDeadlineDay: dayText(dayjs().endOf("month")),
      },
    ],
    isReceive: member !== undefined && progressOf(member).isEnrolled,
  })),

  on($baseUrl.successPage).forMember(({ member }) => {
    // Throws for whoever isn't enrolled, so nothing below needs to check again.
    const progress = enrolled(member);
    return {
      teacherWechat: "/up/course/qrcode-teacher.png",
      studyIsFinish: isCourseDone(progress),
      studyFinish: lessons.filter((lesson) => isLessonDone(progress, lesson)).length,
      studyAll: lessons.length,
      practiceFinish: progress.tasksDone,
      practiceAll: tasks.length,
    };
  }),

  on($baseUrl.courseDetail).forMember(({ member }) => {
    const progress = enrolled(member);
    return {
      learnItem: lessons.map((lesson) => ({
        id: lesson.id,
        name: lesson.name,
        isFinish: Number(isLessonDone(progress, lesson)),
      })),
      practiceItem: tasks.map((name, place) => ({
        name,
        isFinish: Number(place < progress.tasksDone),
      })),
      isFinish: Number(isCourseDone(progress)),
    };
  }),

  on($baseUrl.levelDetail).forMember(({ member, data }) => {
    // Enrolment is checked before the lesson is looked up, so an outsider gets the same refusal
    // whether or not the id exists.
    const { exams } = enrolled(member);
    const { id, name, video, keyPoints, courseware, questions } = lessonWith(data.levelId);
    return {
      levelName: name,
      levelContent: video,
      keyPoint: keyPoints.map((content) => ({ content })),
      courseware,
      topic: { count: questions.length, fullScore: 100, lastScore: exams.get(id)?.score ?? null },
    };
  }),

  on($baseUrl.finishVideo).forMember(({ member, data }) => {
    // The id is added only once the lesson is found, so unknown ids never get into the set.
    // Watching twice changes nothing, as it is a set.
    enrolled(member).watched.add(lessonWith(data.levelId).id);
  }),

  on($baseUrl.topicDetail).forMember(({ member, data }) => {
    // Called for its refusal alone; the progress itself isn't needed here.
    enrolled(member);
    // The right answers stay on the server. The page learns only whether there is more than one.
    return lessonWith(data.levelId).questions.map(({ id, content, options, right }) => ({
      id,
      questionContent: content,
      oneOrMany: right.length > 1,
      answerOption: options.map((option, place) => ({ option: letterAt(place), content: option })),
    }));
  }),

  on($baseUrl.examAll).forMember(({ member, data }) => {
    const lesson = lessonWith(data.levelId);
    // Without this an empty hand-in would be scored 0 and replace the last exam.
    if (!data.choiceOptions?.length) throw refuse("请先作答再提交");
    // Pairs for the map below. If a question comes twice, its last answer counts.
    const answers = data.choiceOptions.map(
      ({ topicId, choiceOptions }) => [topicId, choiceOptions] as const,
    );
    return { score: takeExam(member, lesson, new Map(answers)).score };
  }),

  on($baseUrl.myCourse).forMember(({ member }) => {
    // Not the throwing check: members who haven't enrolled see this list too, with nothing
    // finished.
    const progress = progressOf(member);
    return {
      authenticationClass: lessons.map(({ name, keyPoints, courseware }) => ({
        courseCover: courseware[0] ?? "",
        courseName: name,
        desc: keyPoints[0] ?? "",
        isFinish: Number(progress.isEnrolled),
      })),
      specialClass: specialCourses.map(([courseName, picture, desc]) => ({
        courseCover: `/up/duvize/Image/${picture}.png`,
        courseName,
        desc,
        isFinish: Number(isCourseDone(progress)),
      })),
    };
  }),
];
