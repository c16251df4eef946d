/*
 * Shows the message in its different forms: an accordion that starts closed or open, a modal, and
 * plain text when there is no message to open.
 */
import { ExpandableMessage, ExpandMethod } from "./ExpandableMessage.tsx";

const offer = {
  title: "Tuesday is members' day",
  message: "Members pay €7 for every film before 18:00, also on holidays.",
};

export const expandableMessageExamples = {
  Collapsed: <ExpandableMessage {...offer} />,
  "Expanded at first": <ExpandableMessage {...offer} startExpanded />,
  "In a modal": (
    <ExpandableMessage {...offer} expandMethod={ExpandMethod.Modal} closeModalLabel="Close" />
  ),
  "Only a title": <ExpandableMessage title={offer.title} />,
};
