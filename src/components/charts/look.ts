/** The colours that pieces of a chart take in turn. */
export const seriesColours = [1, 2, 3, 4, 5].map((place) => `var(--series-${place})`);

/** A drawing knows no custom properties: their present values take their place. */
export const paint = (colour: string): string =>
  colour.replace(/var\((--[\w-]+)\)/g, (_, name) =>
    getComputedStyle(document.documentElement).getPropertyValue(name).trim(),
  );

/** Double quotes in it would break the chart's picture. */
export const pageFont = () => getComputedStyle(document.body).fontFamily.replaceAll('"', "'");
