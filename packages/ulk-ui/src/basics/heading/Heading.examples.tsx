import { headingLevels } from "../../frame/vocabulary.ts";
import { Heading } from "./Heading.tsx";

export const headingExamples = {
  "Alike at every level, as each component gives its own their size": headingLevels.map((level) => (
    <Heading key={level} level={level}>
      Last Ferry to Sandholm
    </Heading>
  )),
};
