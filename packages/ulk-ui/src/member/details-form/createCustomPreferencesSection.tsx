/*
 * Wraps the custom preferences section in a component for one form: the form's `css` builder is
 * bound in, and the wrapper goes to `publicComponent` with the default name and texts and the
 * schema for its props.
 */
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import type { CssBlock } from "../../frame/cssBlock.ts";
import { MemberFormCustomPreferencesSection } from "./MemberFormCustomPreferencesSection.tsx";
import { customPreferencesSectionSchema } from "./memberFormFieldProps.ts";
import type { CustomPreferencesSectionProps } from "./memberFormFieldProps.ts";
import { customPreferencesTexts } from "./memberFormTexts.ts";

const defaults = { name: "CustomPreferences", displayText: customPreferencesTexts } as const;

/** Creates the public component for the chain's own questions in one form. */
export const createCustomPreferencesSection = (displayName: string, css: CssBlock) => {
  // `css` stands before the spread, so a `classBuilder` in the props replaces it.
  const Section = (props: CustomPreferencesSectionProps) => (
    <MemberFormCustomPreferencesSection classBuilder={css} {...props} />
  );
  Section.displayName = displayName;
  return publicComponent(Section, defaults, customPreferencesSectionSchema);
};
