import { displayTextToString } from "ulk-domain/notifications";
import type { DisplayTextLabel, DisplayTextPart } from "ulk-domain/notifications";
import { isDeepEqual } from "ulk-domain/records";

/**
 * Tells a text with links or bold words from others that read the same. Has no width, and counts as white space: bold
 * spaces are a blank text, too.
 */
const mark = "\ufeff";

const partsByText = new Map<string, readonly (string | DisplayTextPart)[]>();

/**
 * Makes one text of several parts. So a component that can't draw links and bold words draws the words alone, and the
 * others get the parts back by `splitIntoParts`.
 */
export const joinParts = (parts: readonly (string | DisplayTextPart)[]) => {
  let text = displayTextToString(parts);
  if (parts.every((part) => typeof part === "string")) return text;
  do text += mark;
  while (!isDeepEqual(partsByText.get(text) ?? parts, parts));
  partsByText.set(text, parts);
  return text;
};

/** `choose` is given each text that has parts, and can return another in its place. */
export const splitIntoParts = (
  label: DisplayTextLabel,
  choose = (text: string) => text,
): DisplayTextLabel => {
  if (typeof label !== "string")
    return "text" in label ? label : label.flatMap((part) => splitIntoParts(part, choose));
  const text = partsByText.has(label) ? choose(label) : label;
  return partsByText.get(text) ?? text;
};
