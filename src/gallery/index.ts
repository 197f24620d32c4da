import type { PageTable } from "@/platform/pages";
import GalleryPage from "./GalleryPage.vue";

const path = "/gallery";
const mediaViewer = {
  id: "preview-media_gallery",
  path: "pages/common/sub-window/preview-media",
};

/** Adds the page that shows the shared components in their states. */
export const withGallery = (table: PageTable): PageTable => ({
  ...table,
  rows: [...table.rows, { path, window: { subWindows: [mediaViewer] } }],
  load: (page) => (`/${page}` === path ? Promise.resolve(GalleryPage) : table.load(page)),
});
