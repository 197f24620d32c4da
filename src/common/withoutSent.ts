/** What is left of a text when `sent` has gone out: others go on typing while it is on its way. */
export const withoutSent = (text: string, sent: string) =>
  text.startsWith(sent) ? text.slice(sent.length) : text;
