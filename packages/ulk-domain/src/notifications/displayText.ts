import type { DisplayTextLabel, DisplayTextPart } from "../stores/NotificationEntry.ts";

const displayTextPartToString = (part: string | DisplayTextPart) =>
  typeof part === "string" ? part : part.text;

/** The plain text, for logs and for labels that are read aloud. */
export const displayTextToString = (label: DisplayTextLabel = ""): string =>
  typeof label === "string" || "text" in label
    ? displayTextPartToString(label)
    : label.map(displayTextPartToString).join("");
