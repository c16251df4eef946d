/** Markup that can be sent: whatever a guest, an app or a table put into it has been escaped. */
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

/** A template of markup. Attributes stand in double quotes, in which a value stays one value. */
export const html = (pieces: TemplateStringsArray, ...parts: Part[]) =>
  new Markup(pieces.map((piece, index) => piece + write(parts[index])).join(""));
