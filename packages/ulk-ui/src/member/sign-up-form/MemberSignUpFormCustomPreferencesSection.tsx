import { cssBlock } from "../../frame/cssBlock.ts";
import { createCustomPreferencesSection } from "../details-form/createCustomPreferencesSection.tsx";

/** The chain's own questions in the form for new members. */
export const WexelMemberSignUpFormCustomPreferencesSectionComponent =
  createCustomPreferencesSection(
    "MemberSignUpFormCustomPreferencesSection",
    cssBlock("wx-member-sign-up-form-custom-preferences-section"),
  );
