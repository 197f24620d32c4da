import { modulesIn } from "../modules";
import { generalPicture } from "./general";
import type { Drawing } from "./shapes";
import { find, type Pictures } from "./words";

const pictures: Pictures = [];

export async function loadSubjects() {
  const subjects = await modulesIn<{ pictures: Pictures }>(new URL("./subjects/", import.meta.url));
  pictures.splice(0, Infinity, ...subjects.flatMap((subject) => subject.pictures));
}

/** The drawing for a file name. */
export function drawingOf(file: string): Drawing {
  const name = file.replace(/\.\w+$/, "");
  return find(pictures, name)?.(name) ?? generalPicture(name);
}
