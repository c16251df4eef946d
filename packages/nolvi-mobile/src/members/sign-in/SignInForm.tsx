/*
 * Renders the sign-in fields with the chain's texts, and below them a button that opens the
 * password reset. The caller owns the submit: it passes the ref and events straight through to the
 * library's form, and decides whether the form shows its own button. The only state kept here is
 * whether the reset modal is open.
 */
import {
  useLoyaltyGeneralPagesLanguageText,
  useLoyaltyLanguageText,
} from "nolvi-mobile-core/settings";
import { useState } from "react";
import type { ComponentProps } from "react";
import { Heading } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import {
  memberSignInFormDefaults,
  WexelMemberSignInFormComponent,
  WexelMemberSignInFormFieldComponent,
} from "ulk-ui/member";
import { MobileButton } from "../../controls/MobileButton.tsx";
import { pickFieldTexts } from "../../controls/pickFieldTexts.ts";
import { pickOwnTexts } from "../memberTexts.ts";
import { PasswordResetCreateModal } from "./PasswordResetCreateModal.tsx";
import "./SignInForm.css";

type LibraryProps = ComponentProps<typeof WexelMemberSignInFormComponent>;

/**
 * Events and ref keep the library's types, so a caller can drive the form through its handle, for
 * example from a button outside it. Such a caller sets showSubmitButton to false.
 */
interface SignInFormProps extends Pick<LibraryProps, "events" | "ref"> {
  showSubmitButton: boolean;
  heading?: string;
}

const css = cssBlock("nm-sign-in-form");

/**
 * Also the order on the screen. The names must be ones that the library's field component knows.
 */
const fieldNames = ["Identifier", "Password", "Captcha"] as const;

export const SignInForm = ({ showSubmitButton, heading, events, ref }: SignInFormProps) => {
  const texts = useLoyaltyLanguageText().signIn.omnichannel?.signInForm;
  const pageTexts = useLoyaltyGeneralPagesLanguageText().signInOrSignUp;
  // Set by the button and cleared by the modal's onClose. The modal is placed beside the sign-in
  // form component and not among its children, which keeps the fields of the two forms apart.
  const [isResettingPassword, setIsResettingPassword] = useState(false);
  return (
    <div className={css.block()}>
      <WexelMemberSignInFormComponent
        ref={ref}
        events={events}
        config={{ submitButton: { show: showSubmitButton }, cancelButton: { show: false } }}
        displayText={pickOwnTexts(texts, memberSignInFormDefaults)}
      >
        {heading && (
          <Heading level="h2" className={css.element("title")}>
            {heading}
          </Heading>
        )}
        {fieldNames.map((name) => (
          <WexelMemberSignInFormFieldComponent
            key={name}
            name={name}
            {...pickFieldTexts(texts, name)}
          />
        ))}
      </WexelMemberSignInFormComponent>
      <div className={css.element("buttons")}>
        <MobileButton
          className={css.element("forgot-password-button")}
          color="Tertiary"
          label={pageTexts.passwordResetButtonLabel}
          onClick={() => setIsResettingPassword(true)}
        />
      </div>
      <PasswordResetCreateModal
        show={isResettingPassword}
        onClose={() => setIsResettingPassword(false)}
      />
    </div>
  );
};
SignInForm.displayName = "SignInForm";
