/*
 * Adds a part to the end of a label of any form, without changing the label itself.
 */
import type { DisplayTextLabel, DisplayTextPart } from "ulk-domain/notifications";

/** An empty label becomes undefined. */
export const appendLabelPart = (
  label: DisplayTextLabel | undefined,
  part: string | DisplayTextPart,
): DisplayTextLabel | undefined => {
  if (!label || (Array.isArray(label) && label.length === 0)) return undefined;
  // A single string or part becomes a list of two, while a list is copied and extended.
  return typeof label === "string" || "text" in label ? [label, part] : [...label, part];
};
