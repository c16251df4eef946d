/*
 * Draws a short name, a long hyphenated one and the skeleton directly, so no member has to be
 * signed in.
 */
import { MemberNameSkeleton, MemberNameUI } from "./MemberName.tsx";

const longName = {
  givenName: "Maximiliana-Theodora",
  familyName: "von Hohenlohe-Schillingsfürst",
};

export const memberNameExamples = {
  Short: <MemberNameUI as="h3" name={{ givenName: "Mira", familyName: "Halvorsen" }} />,
  Long: <MemberNameUI as="h3" name={longName} />,
  Loading: <MemberNameSkeleton />,
};
