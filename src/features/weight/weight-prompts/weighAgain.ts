import { back, openPages, redirect } from "@/platform/pages";

const CLOCK = "pages/home/weight-clock/weight-clock";

/** Leaves for the scale page: back to it where the user came from there. */
export const weighAgain = () =>
  openPages().at(-2)?.route === CLOCK ? back() : redirect(`/${CLOCK}`);
