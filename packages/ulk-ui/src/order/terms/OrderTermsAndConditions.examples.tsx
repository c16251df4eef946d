/*
 * Shows the terms in both forms, with a box to tick and as plain text, using the same texts for
 * each.
 */
import { TermsToAccept, TermsToRead } from "./OrderTermsAndConditions.tsx";

const displayText = {
  label: "Yes, I agree to the Terms and Conditions of ${cinemaChainName}",
  requiredMessage: "Please agree to the terms and conditions to continue.",
};

export const orderTermsAndConditionsExamples = {
  Accepted: <TermsToAccept displayText={displayText} />,
  "Only to read": <TermsToRead displayText={displayText} />,
};
