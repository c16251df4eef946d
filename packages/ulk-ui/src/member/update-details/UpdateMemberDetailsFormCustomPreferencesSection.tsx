import { cssBlock } from "../../frame/cssBlock.ts";
import { createCustomPreferencesSection } from "../details-form/createCustomPreferencesSection.tsx";

/** The chain's own questions in the form for the member's details. */
export const WexelUpdateMemberDetailsFormCustomPreferencesSectionComponent =
  createCustomPreferencesSection(
    "UpdateMemberDetailsFormCustomPreferencesSection",
    cssBlock("wx-update-member-form-custom-preferences-section"),
  );
