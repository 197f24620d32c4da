import type { Component } from "vue";

/**
 * The code of a page or sub-window page. The list of them all grows with each page, and so comes
 * only when the user leaves the home tab.
 */
export async function loadPage(path: string): Promise<Component> {
  const file = `/src/${path.replace(/^\.\//, "")}.vue`;
  if (file === "/src/pages/example/index.vue") {
    return (await import("@/pages/example/index.vue")).default;
  }
  const { pageFiles } = await import("./pageFiles");
  const load = pageFiles[file];
  if (!load) throw new Error(`No such page: ${path}`);
  return (await load()).default;
}
