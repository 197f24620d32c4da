import { lookForLine } from "@/platform/line";
import { noteLoss } from "./toldLosses";

/** Why a request brought less than it could: no answer came, or nobody was signed in for it. */
export type Lack = "answer" | "signIn";
type Report = (lack: Lack) => void;

let listener: Report = () => {};

/** Runs `act` and reports what the requests lack that it sends before its first `await`. */
export function reportLacks<Result>(act: () => Result, report: Report): Result {
  const outer = listener;
  listener = report;
  try {
    return act();
  } finally {
    listener = outer;
  }
}

/** For the request that is being sent. */
export function lackReport(url: string): Report {
  const report = listener;
  return (lack) => {
    report(lack);
    if (lack !== "answer") return;
    noteLoss(url);
    lookForLine(url);
  };
}
