import createCleaner from "dompurify";

const ALLOWED_TAGS = `
  p div span br hr h1 h2 h3 h4 h5 h6 strong b em i u s del sub sup small font blockquote pre
  ul ol li dl dt dd table caption colgroup col thead tbody tfoot tr th td
  img video audio source figure figcaption section article
`
  .trim()
  .split(/\s+/);
const ALLOWED_ATTR = `
  style color size align valign width height colspan rowspan
  src alt poster type controls loop muted playsinline
`
  .trim()
  .split(/\s+/);

const cleaner = createCleaner(window);

/** Not every editor gives its players the means to start them. */
cleaner.addHook("afterSanitizeAttributes", (element) => {
  if (element instanceof HTMLMediaElement) element.toggleAttribute("controls", true);
  if (element instanceof HTMLVideoElement) element.toggleAttribute("playsinline", true);
});

/** What an editor writes, without anything that runs or leads away from the app. */
export const cleanHtml = (html: string): string =>
  cleaner.sanitize(html, { ALLOWED_TAGS, ALLOWED_ATTR, ALLOW_DATA_ATTR: false });
