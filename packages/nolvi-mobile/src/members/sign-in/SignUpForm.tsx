/*
 * Renders the sign-up form with the sections, fields and rules that the chain's settings ask for,
 * starting from the library's defaults. The settings are first arranged into sections and
 * validation; the validation goes to the form, the sections to the component that draws the
 * fields. Without a club id nothing is rendered.
 */
import {
  arrangeForm,
  useLoyaltyConfiguration,
  useLoyaltyLanguageText,
} from "nolvi-mobile-core/settings";
import { useMemo } from "react";
import type { ComponentProps } from "react";
import { Heading } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import {
  memberSignUpFormDefaults,
  MemberSignUpFormFieldName,
  WexelMemberSignUpFormComponent,
  WexelMemberSignUpFormCustomPreferencesSectionComponent,
  WexelMemberSignUpFormFieldComponent,
} from "ulk-ui/member";
import { MemberFormSections } from "../MemberFormSections.tsx";
import { pickOwnTexts } from "../memberTexts.ts";
import "./SignUpForm.css";

type LibraryProps = ComponentProps<typeof WexelMemberSignUpFormComponent>;

interface SignUpFormProps extends Pick<LibraryProps, "events" | "ref"> {
  showSubmitButton: boolean;
  heading?: string;
}

const css = cssBlock("nm-sign-up-form");

/** Makes a guest a member of the chain's club, if it has one that guests can join. */
export const SignUpForm = ({ showSubmitButton, heading, events, ref }: SignUpFormProps) => {
  const texts = useLoyaltyLanguageText().signUp.omnichannel.signUpForm;
  const { clubId, signUpForm } = useLoyaltyConfiguration().signUp ?? {};
  // Rebuilt only when the form's settings change, so other renders pass the same sections and
  // validation on.
  const { sections, validation } = useMemo(() => {
    // The password's rule is held back from arrangeForm and put back below with isHidden added;
    // the other defaults go through it.
    const { password, ...fields } = memberSignUpFormDefaults.config.validation;
    const form = arrangeForm(signUpForm, MemberSignUpFormFieldName, fields);
    // True when no section lists the password, also when there are no sections at all. With one
    // section whose fields are ["Password"], some() finds it and isHidden is false.
    const isHidden = !form.sections.some((section) => section.fields.includes("Password"));
    return { ...form, validation: { ...form.validation, password: { ...password, isHidden } } };
  }, [signUpForm]);
  // Must stay below the hooks, since React needs the same hooks in each render. Only undefined
  // counts as no club.
  if (clubId === undefined) return null;
  return (
    <div className={css.block()}>
      <WexelMemberSignUpFormComponent
        ref={ref}
        clubId={clubId}
        events={events}
        config={{
          validation,
          submitButton: { show: showSubmitButton },
          cancelButton: { show: false },
        }}
        displayText={pickOwnTexts(texts, memberSignUpFormDefaults)}
      >
        {heading && (
          <Heading level="h2" className={css.element("title")}>
            {heading}
          </Heading>
        )}
        <MemberFormSections
          sections={sections}
          texts={texts}
          formCss={css}
          Field={WexelMemberSignUpFormFieldComponent}
          CustomPreferencesSection={WexelMemberSignUpFormCustomPreferencesSectionComponent}
        />
      </WexelMemberSignUpFormComponent>
    </div>
  );
};
SignUpForm.displayName = "SignUpForm";
