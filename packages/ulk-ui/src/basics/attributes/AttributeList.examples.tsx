/*
 * Shows the same attributes twice, first as icons alone, then with names and descriptions under a
 * heading.
 */
import { AttributeList } from "./AttributeList.tsx";
import { exampleAttributes } from "./exampleAttributes.ts";

export const attributeListExamples = {
  "Small, beside a showtime": <AttributeList attributes={exampleAttributes} />,
  "With details, in a modal": (
    <AttributeList attributes={exampleAttributes} heading="What do these mean?" showDetails />
  ),
};
