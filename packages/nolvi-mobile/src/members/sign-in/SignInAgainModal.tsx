import {
  useLoyaltyGeneralPagesLanguageText,
  useSharedLanguageText,
} from "nolvi-mobile-core/settings";
import { useEffect, useEffectEvent } from "react";
import type { ComponentProps, RefObject } from "react";
import { loadMember } from "ulk-domain/member/session";
import type { MemberCredentials } from "ulk-domain/sales-api/contract";
import type { MemberSignInFormHandle } from "ulk-ui/member";
import { MobileModal } from "../../controls/MobileModal.tsx";
import { ModalPadding } from "../../controls/ModalContent.tsx";
import { ModalFooterButton } from "../../controls/ModalFooterButton.tsx";
import { useFormInModal } from "../../controls/useFormInModal.ts";
import { useNavigateAfterSignOut } from "../../navigation/destinations.ts";
import { SignInForm } from "./SignInForm.tsx";

interface SignInAgainModalProps {
  show: boolean;
  /** Of the member whose session has ended. */
  credentials?: MemberCredentials;
}

interface FilledSignInFormProps extends Pick<SignInAgainModalProps, "credentials"> {
  form: RefObject<MemberSignInFormHandle | null>;
  events: ComponentProps<typeof SignInForm>["events"];
}

/** Only the password is missing. */
const FilledSignInForm = ({ credentials, form, events }: FilledSignInFormProps) => {
  const fillIn = useEffectEvent(() => {
    const { email, username } = credentials ?? {};
    form.current?.setFormData({ email: email ?? "", username: username ?? "" });
  });
  useEffect(() => fillIn(), []);
  return <SignInForm ref={form} showSubmitButton={false} events={events} />;
};
FilledSignInForm.displayName = "FilledSignInForm";

/** Opens over a member's page when the server has ended their session. Who closes it leaves the page. */
export const SignInAgainModal = ({ show, credentials }: SignInAgainModalProps) => {
  const navigateAfterSignOut = useNavigateAfterSignOut();
  const { signInTabLabel, signInProceedButtonLabel } =
    useLoyaltyGeneralPagesLanguageText().signInOrSignUp;
  const { sessionEndedMessage } = useSharedLanguageText().components.general;
  const { ref, events, button } = useFormInModal<MemberSignInFormHandle>(show, () => {});
  return (
    <MobileModal
      padding={ModalPadding.All}
      show={show}
      onClose={() => {
        // It also closes once the member has signed in.
        if (show) navigateAfterSignOut();
      }}
      heading={signInTabLabel}
      footer={<ModalFooterButton label={signInProceedButtonLabel} {...button} />}
    >
      <p>{sessionEndedMessage}</p>
      <FilledSignInForm
        form={ref}
        credentials={credentials}
        // On a slow network they are signed in before they are loaded, which closes this.
        events={{ ...events, onAfterSuccessfulSubmit: () => loadMember() }}
      />
    </MobileModal>
  );
};
SignInAgainModal.displayName = "SignInAgainModal";
