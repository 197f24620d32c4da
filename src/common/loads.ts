import { nextTick } from "vue";
import { reportLacks, type Lack } from "@/api";
import { onShow } from "@/platform/pages";
import { onLineBack } from "./onLineBack";
import { onSignIn } from "./onSignIn";

/**
 * For what a page asks for once, as it opens. It runs again by itself after a sign-in if a visitor
 * was answered, and once the line is back if no answer came.
 */
export function loadOnce<Result>(load: () => Result): () => Result {
  const run = untilAnswered(load);
  run();
  return run;
}

/**
 * `loadOnce` without the first run: for what is asked after an `await`, or what the page reports
 * later, such as a film's end. A report may arrive twice.
 */
export function untilAnswered<Result>(send: () => Result): () => Result {
  const { run, lacks } = followed(send);
  onSignIn(() => lacks.has("signIn") && run());
  onLineBack(() => lacks.has("answer") && run());
  return run;
}

/** For what a page asks for at each show, and once the line is back if no answer came. */
export function loadAtShow<Result>(load: () => Result): () => Result {
  const { run, lacks } = followed(load);
  onShow(run);
  onLineBack(() => lacks.has("answer") && run());
  return run;
}

/**
 * For what stands in place of a thing that didn't come: tries again after a sign-in, and once the
 * line is back. A page that asks by itself has taken it away by then, and `retry` checks that.
 */
export function retryByItself(retry: () => unknown) {
  const retryLater = () => nextTick(retry);
  onSignIn(retryLater);
  onLineBack(retryLater);
}

/** `lacks` is what the requests of the last run lacked. */
function followed<Result>(load: () => Result) {
  const lacks = new Set<Lack>();
  function run() {
    lacks.clear();
    return reportLacks(load, (lack) => lacks.add(lack));
  }
  return { run, lacks };
}
