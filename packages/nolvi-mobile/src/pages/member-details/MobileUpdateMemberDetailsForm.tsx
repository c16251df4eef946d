/*
 * Turns the chain's settings for member details into a form and puts a navigation bar below it
 * that submits it. The settings go through arrangeForm, which yields the sections to draw and the
 * validation to apply. The bar lies outside the form, so it submits through a ref, while the form
 * answers through its events: one drives the bar's loading state, the other leaves the page after
 * a successful save.
 */
import {
  arrangeForm,
  useMemberDetailsConfiguration,
  useMemberDetailsLanguageText,
} from "nolvi-mobile-core/settings";
import { useMemo, useRef, useState } from "react";
import type { ComponentRef } from "react";
import { cssBlock } from "ulk-ui/frame";
import {
  MemberFormFieldName,
  updateMemberDetailsFormDefaults,
  WexelUpdateMemberDetailsFormComponent,
  WexelUpdateMemberDetailsFormCustomPreferencesSectionComponent,
  WexelUpdateMemberDetailsFormFieldComponent,
} from "ulk-ui/member";
import { NavigationBar, NavigationBarBackground } from "../../frame/NavigationBar.tsx";
import { MemberFormSections } from "../../members/MemberFormSections.tsx";
import { pickOwnTexts } from "../../members/memberTexts.ts";
import { useNavigation } from "../../navigation/useNavigation.ts";

const css = cssBlock("nm-update-member-details-form");

/** The button is the page's own. */
const buttons = { submitButton: { show: false }, cancelButton: { show: false } };

/** The member's details that the chain wants to know, with a button to save them. */
export const MobileUpdateMemberDetailsForm = () => {
  const settings = useMemberDetailsConfiguration().updateMemberDetailsForm;
  const texts = useMemberDetailsLanguageText().omnichannel.updateMemberDetailsForm;
  const { goBack } = useNavigation();
  // Null until the form has mounted, which is why the button's handler calls it with optional
  // chaining.
  const form = useRef<ComponentRef<typeof WexelUpdateMemberDetailsFormComponent>>(null);
  const [isSubmitting, setIsSubmitting] = useState(false);
  // Memoised on the settings, so the re-renders that a change of isSubmitting causes reuse the
  // same sections and config objects.
  const { sections, config } = useMemo(() => {
    const defaults = updateMemberDetailsFormDefaults.config.validation;
    // Inside this callback the name form means the arranged settings and hides the ref of the same
    // name outside.
    const form = arrangeForm(settings, MemberFormFieldName, defaults);
    return { sections: form.sections, config: { ...buttons, validation: form.validation } };
  }, [settings]);
  // This exit must stay below the hooks, because React needs them to run in the same order on each
  // render. With no sections the navigation bar goes too, so no save button stands without a form.
  if (sections.length === 0) return null;
  return (
    <div className={css.block()}>
      <WexelUpdateMemberDetailsFormComponent
        ref={form}
        config={config}
        displayText={pickOwnTexts(texts, updateMemberDetailsFormDefaults)}
        events={{ onAfterSuccessfulSubmit: goBack, onFormSubmittingStateChanged: setIsSubmitting }}
      >
        <MemberFormSections
          sections={sections}
          texts={texts}
          formCss={css}
          Field={WexelUpdateMemberDetailsFormFieldComponent}
          CustomPreferencesSection={WexelUpdateMemberDetailsFormCustomPreferencesSectionComponent}
        />
      </WexelUpdateMemberDetailsFormComponent>
      <NavigationBar
        backgroundType={NavigationBarBackground.Inline}
        proceedButtonLabel={texts.submitButtonLabel}
        isLoading={isSubmitting}
        onProceedButtonClicked={() => form.current?.attemptSubmit()}
      />
    </div>
  );
};
MobileUpdateMemberDetailsForm.displayName = "UpdateMemberDetailsForm";
