/** Markup in which all inserted values have been escaped. */
export class Markup {
  readonly text: string;

  constructor(text: string) {
    this.text = text;
  }
}

type Part = string | number | Markup | undefined | false | Part[];

const entities: Record<string, string> = { "&": "&amp;", "<": "&lt;", ">": "&gt;", '"': "&quot;" };

const write = (part: Part): string => {
  if (Array.isArray(part)) return part.map(write).join("");
  if (part instanceof Markup) return part.text;
  return String(part || "").replaceAll(/[&<>"]/g, (character) => entities[character] ?? character);
};

/** A template that escapes its values. Attributes need double quotes: single ones aren't escaped. */
export const html = (pieces: TemplateStringsArray, ...parts: Part[]) =>
  new Markup(pieces.map((piece, index) => piece + write(parts[index])).join(""));
