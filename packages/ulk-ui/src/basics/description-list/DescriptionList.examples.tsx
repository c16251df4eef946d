/*
 * Shows a list with a single description, with several under one title, and with a title that is
 * left to screen readers.
 */
import { DescriptionList } from "./DescriptionList.tsx";
import { DescriptionListItem } from "./DescriptionListItem.tsx";

export const descriptionListExamples = {
  "A booking": (
    <DescriptionList>
      <DescriptionListItem title="Cinema" description="Hafenspeicher" />
      <DescriptionListItem title="Seats" description={["C4", "C5"]} />
      <DescriptionListItem title="Film" hideTitle description="Ferry to Sandholm" />
    </DescriptionList>
  ),
};
