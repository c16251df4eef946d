import type { ComponentProps } from "react";
import type { HeadingLevel } from "../../frame/vocabulary.ts";

interface HeadingProps extends ComponentProps<"h1"> {
  level: HeadingLevel;
}

export const Heading = ({ level: Level, ...attributes }: HeadingProps) => <Level {...attributes} />;
Heading.displayName = "Heading";
