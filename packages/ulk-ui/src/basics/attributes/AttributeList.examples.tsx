import { AttributeList } from "./AttributeList.tsx";
import { exampleAttributes } from "./exampleAttributes.ts";

export const attributeListExamples = {
  "Small, beside a showtime": <AttributeList attributes={exampleAttributes} />,
  "Explained, on a sheet": (
    <AttributeList attributes={exampleAttributes} heading="What do these mean?" showDetails />
  ),
};
