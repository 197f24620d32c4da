import { reportLacks, type Lack } from "@/api";
import { onShow } from "@/platform/pages";
import { onLineBack } from "./onLineBack";
import { onSignIn } from "./onSignIn";

type Load<Result> = () => Result;

/**
 * For what a page asks for once, as it opens. It runs again by itself after a sign-in if a visitor
 * was answered, and once the line is back if no answer came. Whoever offers a retry calls what this
 * gives back.
 */
export function loadOnce<Result>(load: Load<Result>): Load<Result> {
  const { run, lacks } = followed(load);
  onSignIn(() => lacks("signIn") && run());
  onLineBack(() => lacks("answer") && run());
  run();
  return run;
}

/** For what a page asks for at each show, and once the line is back if no answer came. */
export function loadAtShow<Result>(load: Load<Result>): Load<Result> {
  const { run, lacks } = followed(load);
  onShow(run);
  onLineBack(() => lacks("answer") && run());
  return run;
}

function followed<Result>(load: Load<Result>) {
  let lacks = new Set<Lack>();
  return {
    run() {
      const own = (lacks = new Set());
      return reportLacks(load, (lack) => own.add(lack));
    },
    /** Whether the last run did. */
    lacks: (lack: Lack) => lacks.has(lack),
  };
}
