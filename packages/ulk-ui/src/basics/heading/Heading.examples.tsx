/*
 * Draws the same heading once for each entry of `headingLevels`, to compare them.
 */
import { headingLevels } from "../../frame/vocabulary.ts";
import { Heading } from "./Heading.tsx";

export const headingExamples = {
  "The same at every level, as components set the size": headingLevels.map((level) => (
    <Heading key={level} level={level}>
      Last Ferry to Sandholm
    </Heading>
  )),
};
