import type { ComponentProps } from "react";
import type { HeadingLevel } from "../../frame/vocabulary.ts";
import { getHiddenWords } from "../../texts/hiddenTexts.ts";
import { VisuallyHidden } from "../visually-hidden/VisuallyHidden.tsx";

interface HeadingProps extends ComponentProps<"h1"> {
  level: HeadingLevel;
}

/** Screen readers also get the words of a heading that an editor has emptied. */
export const Heading = ({ level: Level, children, ...attributes }: HeadingProps) => {
  const hiddenWords = getHiddenWords(children);
  return (
    <Level {...attributes}>
      {hiddenWords ? <VisuallyHidden as="span">{hiddenWords}</VisuallyHidden> : children}
    </Level>
  );
};
Heading.displayName = "Heading";
