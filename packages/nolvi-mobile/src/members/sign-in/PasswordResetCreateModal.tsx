/*
 * Asks for a member's identifier and a captcha in a modal, whose footer button stands in for the
 * form's own submit button. The form hook ties the two together: its ref and events go to the
 * form, its button props to the footer. After a successful submit a notification is shown first,
 * and then the hook's own handler runs.
 */
import { useLoyaltyLanguageText } from "nolvi-mobile-core/settings";
import { showSuccessNotification } from "ulk-domain/notifications";
import { Icon } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import {
  WexelMemberPasswordResetCreateFormComponent,
  WexelMemberPasswordResetCreateFormFieldComponent,
} from "ulk-ui/member";
import type { MemberPasswordResetCreateFormHandle } from "ulk-ui/member";
import { MobileModal } from "../../controls/MobileModal.tsx";
import { ModalPadding } from "../../controls/ModalContent.tsx";
import { ModalFooterButton } from "../../controls/ModalFooterButton.tsx";
import { useFormInModal } from "../../controls/useFormInModal.ts";
import { pickFieldTexts } from "../../controls/pickFieldTexts.ts";
import "./PasswordResetCreateModal.css";

interface PasswordResetCreateModalProps {
  show: boolean;
  onClose: () => void;
}

const css = cssBlock("nm-password-reset-create-modal");

/**
 * The fields in the order they are shown. Each name is also the React key and picks the field's
 * texts, so it must occur once.
 */
const fieldNames = ["Identifier", "Captcha"] as const;

/** Sends members who have forgotten their password the instructions for a new one. */
export const PasswordResetCreateModal = ({ show, onClose }: PasswordResetCreateModalProps) => {
  // Each level of these texts may be absent, hence the optional chaining down to the labels; the
  // form still renders without them.
  const { components, omnichannel } = useLoyaltyLanguageText().passwordReset ?? {};
  const formTexts = omnichannel?.passwordResetCreateForm;
  const { ref, events, button } = useFormInModal<MemberPasswordResetCreateFormHandle>(
    show,
    onClose,
  );

  // Takes the place of the hook's onAfterSuccessfulSubmit, because it comes after the spread of
  // events in the form's props.
  const finish = () => {
    // The description falls back to an empty string so that messages holds a string even without
    // texts; the heading may stay undefined.
    const { heading, description = "" } = components?.passwordResetCreateSuccessfulMessage ?? {};
    showSuccessNotification({
      id: "password-reset-create-success",
      title: heading,
      messages: [description],
      autoDismiss: false,
    });
    // The hook's handler was replaced, so it has to be called here, or the hook would not hear
    // that the form was sent.
    events.onAfterSuccessfulSubmit();
  };
  return (
    <MobileModal
      padding={ModalPadding.Top}
      show={show}
      onClose={onClose}
      heading={components?.passwordResetCreateForm?.heading}
      footer={<ModalFooterButton label={formTexts?.submitButtonLabel} {...button} />}
    >
      <div className={css.element("password-reset-create-wrapper")}>
        <WexelMemberPasswordResetCreateFormComponent
          ref={ref}
          displayText={{ errorApiFailedMessage: formTexts?.errorApiFailedMessage }}
          config={{ submitButton: { show: false }, cancelButton: { show: false } }}
          events={{ ...events, onAfterSuccessfulSubmit: finish }}
        >
          <p className={css.element("prompt-text")}>
            {components?.passwordResetCreateForm?.promptText}
          </p>
          {fieldNames.map((name) => (
            <WexelMemberPasswordResetCreateFormFieldComponent
              key={name}
              name={name}
              {...pickFieldTexts(formTexts, name)}
            />
          ))}
        </WexelMemberPasswordResetCreateFormComponent>
      </div>
      <div className={css.element("password-icon-wrapper")}>
        <Icon name="password-info-message" className={css.element("password-info-message")} />
      </div>
    </MobileModal>
  );
};
PasswordResetCreateModal.displayName = "PasswordResetCreateModal";
