/** A piece of a text that has a look or an address of its own. */
export interface TextPart {
  text: string;
  style?: "Bold" | "Italic" | "BoldItalic";
  href?: string;
  openInNewTab?: boolean;
  internalAction?: string;
}

/** Texts by area, section and component. Each is a template, or a list of parts. */
export interface Texts {
  [key: string]: string | TextPart[] | Texts;
}

const isTexts = (value: unknown): value is Texts =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** Both sets of texts in one; where both have a text, the second one's stands. */
export const mergeTexts = (base: Texts, over: Texts): Texts => {
  const merged = { ...base };
  for (const [key, value] of Object.entries(over)) {
    const under = merged[key];
    merged[key] = isTexts(value) && isTexts(under) ? mergeTexts(under, value) : value;
  }
  return merged;
};
