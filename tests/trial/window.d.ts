/** What a page's code can call, for the flows to call in its place. */
interface Window {
  pages: typeof import("@/platform/pages");
  overlays: typeof import("@/platform/overlays");
}
