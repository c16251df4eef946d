import { ExpandableMessage, ExpandMethod } from "./ExpandableMessage.tsx";

const offer = {
  title: "Tuesday is members' day",
  message: "Members pay €7 for every film before 18:00, also on holidays.",
};

export const expandableMessageExamples = {
  "Folded away": <ExpandableMessage {...offer} />,
  "Open at first": <ExpandableMessage {...offer} startExpanded />,
  "On a sheet": (
    <ExpandableMessage {...offer} expandMethod={ExpandMethod.Modal} closeModalLabel="Close" />
  ),
  "Only a line": <ExpandableMessage title={offer.title} />,
};
