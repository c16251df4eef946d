import type {
  DisplayTextLabel,
  DisplayTextPart,
  NotificationDetails,
} from "../stores/NotificationEntry.ts";

const displayTextPartToString = (part: string | DisplayTextPart) =>
  typeof part === "string" ? part : part.text;

/** The plain text, for logs and for labels that are read aloud. */
export const displayTextToString = (label: DisplayTextLabel = ""): string =>
  typeof label === "string" || "text" in label
    ? displayTextPartToString(label)
    : label.map(displayTextPartToString).join("");

/** Whether a notification says anything. Some have only a title, and an editor may have emptied the text of others. */
export const hasText = ({ title, messages }: Pick<NotificationDetails, "title" | "messages">) =>
  [title, ...messages].some((text) => displayTextToString(text).trim());
