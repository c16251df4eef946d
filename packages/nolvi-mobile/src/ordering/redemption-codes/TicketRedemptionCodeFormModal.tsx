import { useTicketsConfiguration, useTicketsLanguageText } from "nolvi-mobile-core/settings";
import { useRef, useState } from "react";
import { cssBlock } from "ulk-ui/frame";
import {
  WexelTicketRedemptionCodeFormComponent,
  WexelTicketRedemptionCodeFormFieldComponent,
} from "ulk-ui/order/redemption-codes";
import type { TicketRedemptionCodeFormHandle } from "ulk-ui/order/redemption-codes";
import { MobileModal } from "../../controls/MobileModal.tsx";
import { ModalPadding } from "../../controls/ModalContent.tsx";
import { ModalFooterButton } from "../../controls/ModalFooterButton.tsx";

interface TicketRedemptionCodeFormModalProps {
  show: boolean;
  onClose: () => void;
}

const css = cssBlock("nm-ticket-redemption-code-form-modal");
const reader = { contentName: "TicketRedemptionCodeFormModal" };

const focusCode = () =>
  document.getElementById("wx-ticket-redemption-code-form-field__code-input")?.focus();

const useFormConfig = () => {
  const { thirdPartyMemberCards, voucherPin } =
    useTicketsConfiguration(reader).ticketRedemption ?? {};
  return {
    // The modal has a button of its own.
    submitButton: { show: false },
    showFieldLabels: true,
    thirdPartyMemberCards: { enabled: Boolean(thirdPartyMemberCards) },
    vouchers: { showPinField: Boolean(voucherPin) },
    validation: { voucherPin: { required: Boolean(voucherPin?.isRequired) } },
  };
};

/** Takes vouchers and cards that pay for tickets. It needs the chain's texts for it. */
export const TicketRedemptionCodeFormModal = (props: TicketRedemptionCodeFormModalProps) => {
  const { show, onClose } = props;
  const { components, omnichannel } = useTicketsLanguageText(reader);
  const { code, type, voucherPin, ...texts } = omnichannel.ticketRedemptionCodeForm;
  const config = useFormConfig();
  const form = useRef<TicketRedemptionCodeFormHandle>(null);
  const [isSubmitting, setIsSubmitting] = useState(false);
  return (
    <MobileModal
      className={css.block()}
      padding={ModalPadding.Top}
      show={show}
      onOpen={focusCode}
      onClose={onClose}
      heading={components.ticketRedemptionCodeFormModal.heading}
      footer={
        <ModalFooterButton
          label={texts.submitButtonLabel}
          loading={isSubmitting}
          onClick={() => form.current?.attemptSubmit()}
        />
      }
    >
      <WexelTicketRedemptionCodeFormComponent
        ref={form}
        config={config}
        displayText={texts}
        events={{
          onAfterSuccessfulSubmit: onClose,
          onFormSubmittingStateChanged: setIsSubmitting,
        }}
      >
        <WexelTicketRedemptionCodeFormFieldComponent name="Code" displayText={code} />
        <WexelTicketRedemptionCodeFormFieldComponent name="Type" displayText={type} />
        <WexelTicketRedemptionCodeFormFieldComponent name="VoucherPin" displayText={voucherPin} />
      </WexelTicketRedemptionCodeFormComponent>
    </MobileModal>
  );
};
TicketRedemptionCodeFormModal.displayName = "TicketRedemptionCodeFormModal";
