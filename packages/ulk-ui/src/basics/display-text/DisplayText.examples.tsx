/*
 * Shows texts with a link, with a line break that makes two paragraphs, and with an icon inside a
 * link.
 */
import { DisplayText } from "./DisplayText.tsx";

/**
 * A part of a label can be an object like this, placed between plain strings.
 */
const terms = { text: "our terms", href: "https://kino.example/terms" };

export const displayTextExamples = {
  "With a link": <DisplayText label={["By paying you accept ", terms, "."]} />,
  "In paragraphs": (
    <DisplayText
      label={"Doors open at ${time}.\nPlease be at the screen ten minutes before."}
      templateParameters={{ time: "19:30" }}
    />
  ),
  "With an icon": (
    <DisplayText
      label={["Opens in ", { text: "a new tab", href: "/", iconName: "arrow-square-out-bold" }]}
    />
  ),
};
