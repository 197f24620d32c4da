import type { PageTable } from "@/platform/pages";
import GalleryPage from "./GalleryPage.vue";

const path = "/gallery";

/** Adds the page that shows the shared components in their states. */
export const withGallery = (table: PageTable): PageTable => ({
  ...table,
  rows: [...table.rows, { path }],
  load: (page) => (`/${page}` === path ? Promise.resolve(GalleryPage) : table.load(page)),
});
