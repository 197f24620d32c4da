import { readdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import ts from "typescript";

/** Finds files that import each other in a circle, over any number of steps. */
export function findCircles(importsOf: Map<string, string[]>): string[][] {
  const circles: string[][] = [];
  const finished = new Set<string>();

  function follow(file: string, trail: string[]) {
    if (finished.has(file)) return;
    const start = trail.indexOf(file);
    if (start >= 0) {
      circles.push([...trail.slice(start), file]);
      return;
    }
    for (const imported of importsOf.get(file) ?? []) follow(imported, [...trail, file]);
    finished.add(file);
  }

  for (const file of importsOf.keys()) follow(file, []);
  return circles;
}

function scriptOf(file: string): string {
  const text = readFileSync(file, "utf8");
  const script = file.endsWith(".vue")
    ? [...text.matchAll(/<script[^>]*>(.*?)<\/script>/gs)].map(([, code]) => code).join("\n")
    : text;
  return script.replace(/^import type [^;]+;/gm, ""); // gone when the app runs
}

/** Which of the folders' files each of them imports. */
export function readImports(folders: string[]): Map<string, string[]> {
  const files = new Set(
    folders
      .flatMap((folder) =>
        readdirSync(folder, { recursive: true, encoding: "utf8" }).map((name) =>
          join(folder, name),
        ),
      )
      .filter((file) => /\.(ts|vue)$/.test(file)),
  );

  function resolve(from: string, name: string) {
    const path = name.startsWith("@/") ? join("src", name.slice(2)) : join(dirname(from), name);
    return [path, `${path}.ts`, join(path, "index.ts")].find((file) => files.has(file)) ?? [];
  }

  return new Map(
    [...files].map((file) => [
      file,
      ts
        .preProcessFile(scriptOf(file))
        .importedFiles.flatMap(({ fileName }) =>
          /^(@\/|\.)/.test(fileName) ? resolve(file, fileName) : [],
        ),
    ]),
  );
}
