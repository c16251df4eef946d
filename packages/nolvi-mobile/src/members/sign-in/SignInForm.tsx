import { useLoyaltyLanguageText } from "nolvi-mobile-core/settings";
import type { ComponentProps } from "react";
import { Heading } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import {
  memberSignInFormDefaults,
  WexelMemberSignInFormComponent,
  WexelMemberSignInFormFieldComponent,
} from "ulk-ui/member";
import { pickFieldTexts, pickOwnTexts } from "../memberTexts.ts";

type LibraryProps = ComponentProps<typeof WexelMemberSignInFormComponent>;

interface SignInFormProps extends Pick<LibraryProps, "events" | "ref"> {
  showSubmitButton: boolean;
  heading?: string;
}

const css = cssBlock("nm-sign-in-form");
const reader = { contentName: "SignInForm" };

const fieldNames = ["Identifier", "Password", "Captcha"] as const;

export const SignInForm = ({ showSubmitButton, heading, events, ref }: SignInFormProps) => {
  const texts = useLoyaltyLanguageText(reader).signIn?.omnichannel?.signInForm;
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
    </div>
  );
};
SignInForm.displayName = "SignInForm";
