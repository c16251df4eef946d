/** A part of a text with its own style or link. */
interface TextPart {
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

/** Merges two sets of texts; the second one wins. */
export const mergeTexts = (base: Texts, over: Texts): Texts => {
  const merged = { ...base };
  for (const [key, value] of Object.entries(over)) {
    const under = merged[key];
    merged[key] = isTexts(value) && isTexts(under) ? mergeTexts(under, value) : value;
  }
  return merged;
};
