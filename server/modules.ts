import { readdir } from "node:fs/promises";

const isCode = (file: string) => file.endsWith(".ts") && !file.endsWith(".test.ts");

/** All modules in a folder and below it, by name: a new file joins by being there. */
export async function modulesIn<Module>(folder: URL): Promise<Module[]> {
  const files = (await readdir(folder, { recursive: true })).filter(isCode).sort();
  return Promise.all(files.map((file) => import(new URL(file, folder).href)));
}
