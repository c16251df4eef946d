/*
 * Shows the form for one credential in a modal and submits it from the modal's footer. The field
 * passed in is the whole switch: a value opens the modal and picks the form and texts, undefined
 * closes it. useFormInModal links the two halves, giving a ref and events to the form and the
 * button's props to the footer.
 */
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useMemberDetailsLanguageText, useSharedLanguageText } from "nolvi-mobile-core/settings";
import { toKebabCase } from "ulk-domain/records";
import type { MemberCredentialField } from "ulk-ui/member";
import { MobileModal } from "../../controls/MobileModal.tsx";
import { ModalPadding } from "../../controls/ModalContent.tsx";
import { ModalFooterButton } from "../../controls/ModalFooterButton.tsx";
import { useFormInModal } from "../../controls/useFormInModal.ts";
import { UpdateMemberCredentialFormModalForm } from "./UpdateMemberCredentialFormModalForm.tsx";
import type { CredentialFormHandle } from "./UpdateMemberCredentialFormModalForm.tsx";

interface UpdateMemberCredentialFormModalProps {
  /** Open while there is one. */
  fieldToUpdate?: MemberCredentialField;
  onClose: () => void;
}

/** Changes what the member signs in with. */
export const UpdateMemberCredentialFormModal = ({
  fieldToUpdate,
  onClose,
}: UpdateMemberCredentialFormModalProps) => {
  const { components } = useMemberDetailsLanguageText();
  const { saveLabel } = useSharedLanguageText().components.button;
  const show = fieldToUpdate !== undefined;
  const { ref, events, button } = useFormInModal<CredentialFormHandle>(show, onClose);
  // The key is built from the field: "Email" looks up updateMemberEmailPromptForm. While the modal
  // is closed there are no texts, hence the optional reads below.
  const texts = fieldToUpdate && components?.[`updateMember${fieldToUpdate}PromptForm`];

  // Wraps the button's own handler to log the outcome; a falsy result is logged as a failure.
  const submit = async () => {
    mobileCoreLogger.info("Attempting submit credential change");
    if (await button.onClick()) mobileCoreLogger.info("Done submit credential change");
    else mobileCoreLogger.error("Member credential update failed");
  };
  // In the footer, onClick has to follow the spread of button, or the hook's handler would replace
  // submit and nothing would be logged. The shared save label stands in when the credential has no
  // label of its own.
  return (
    <MobileModal
      padding={ModalPadding.Top}
      show={show}
      onClose={onClose}
      heading={texts?.heading}
      footer={
        <ModalFooterButton
          {...button}
          label={texts?.submitButtonLabel ?? saveLabel}
          onClick={() => void submit()}
        />
      }
    >
      {fieldToUpdate && (
        <UpdateMemberCredentialFormModalForm
          ref={ref}
          fieldToUpdate={fieldToUpdate}
          formId={`update-${toKebabCase(fieldToUpdate)}-member-credential-form`}
          events={events}
        />
      )}
    </MobileModal>
  );
};
UpdateMemberCredentialFormModal.displayName = "UpdateMemberCredentialFormModal";
