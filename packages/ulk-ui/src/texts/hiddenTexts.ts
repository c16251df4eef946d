/** Has no width, and no editor types it. */
const mark = "\u2060";

/** Makes a text that only screen readers get, where an editor wants none but something needs its name. */
export const hideText = (text: string) => mark + text;

/** The words of such a text. */
export const getHiddenWords = (text: unknown) =>
  typeof text === "string" && text.startsWith(mark) ? text.slice(mark.length) : undefined;
