import type { DisplayTextPart } from "ulk-domain/notifications";

export type TextOrPart = string | DisplayTextPart;

export const hasLineBreak = (part: TextOrPart) =>
  (typeof part === "string" ? part : part.text).includes("\n");

/**
 * In plain text each line break starts a paragraph. In a part with its own style or link only an empty
 * line does, so that the part stays together.
 */
export const splitIntoParagraphs = (parts: readonly TextOrPart[]): readonly TextOrPart[][] => {
  const paragraphs: TextOrPart[][] = [[]];
  const add = (part: TextOrPart) => paragraphs.at(-1)?.push(part);
  const begin = () => paragraphs.push([]);

  for (const part of parts) {
    if (typeof part === "string") {
      for (const [index, line] of part.split("\n").entries()) {
        if (index > 0) begin();
        if (line) add(line);
      }
    } else if (!hasLineBreak(part)) {
      if (part.text) add(part);
    } else {
      for (const line of part.text.split("\n")) {
        if (line) add({ ...part, text: line });
        else begin();
      }
    }
  }
  return paragraphs.filter((paragraph) => paragraph.length > 0);
};
