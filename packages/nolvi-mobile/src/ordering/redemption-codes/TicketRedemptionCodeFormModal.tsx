/*
 * Offers a form for a voucher or card code in a modal, with the submit button in the modal's
 * footer. The ticket redemption settings decide what the form asks for, and the language texts
 * label it. One call of useFormInModal joins the halves: its ref and events go to the form and its
 * button props to the footer, so all of them must come from that same call.
 */
import { useTicketsConfiguration, useTicketsLanguageText } from "nolvi-mobile-core/settings";
import { cssBlock } from "ulk-ui/frame";
import {
  WexelTicketRedemptionCodeFormComponent,
  WexelTicketRedemptionCodeFormFieldComponent,
} from "ulk-ui/order/redemption-codes";
import type { TicketRedemptionCodeFormHandle } from "ulk-ui/order/redemption-codes";
import { MobileModal } from "../../controls/MobileModal.tsx";
import { ModalPadding } from "../../controls/ModalContent.tsx";
import { ModalFooterButton } from "../../controls/ModalFooterButton.tsx";
import { useFormInModal } from "../../controls/useFormInModal.ts";

interface TicketRedemptionCodeFormModalProps {
  show: boolean;
  onClose: () => void;
}

const css = cssBlock("nm-ticket-redemption-code-form-modal");

/**
 * The form draws the input itself, so it is looked up by its id once the modal opens. If no
 * element has that id, nothing is focused.
 */
const focusCode = () =>
  document.getElementById("wx-ticket-redemption-code-form-field__code-input")?.focus();

/**
 * Without ticketRedemption settings the empty object leaves both values undefined, so cards, the
 * PIN field and its requirement all become false. A voucherPin object without isRequired shows the
 * field but leaves it optional.
 */
const useFormConfig = () => {
  const { thirdPartyMemberCards, voucherPin } = useTicketsConfiguration().ticketRedemption ?? {};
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
  const { components, omnichannel } = useTicketsLanguageText();
  // The texts of the three fields are taken out; the rest, submitButtonLabel included, belongs to
  // the form as a whole.
  const { code, type, voucherPin, ...texts } = omnichannel.ticketRedemptionCodeForm;
  const config = useFormConfig();
  const { ref, events, button } = useFormInModal<TicketRedemptionCodeFormHandle>(show, onClose);
  return (
    <MobileModal
      className={css.block()}
      padding={ModalPadding.Top}
      show={show}
      onOpen={focusCode}
      onClose={onClose}
      heading={components.ticketRedemptionCodeFormModal.heading}
      footer={<ModalFooterButton label={texts.submitButtonLabel} {...button} />}
    >
      <WexelTicketRedemptionCodeFormComponent
        ref={ref}
        config={config}
        displayText={texts}
        events={events}
      >
        <WexelTicketRedemptionCodeFormFieldComponent name="Code" displayText={code} />
        <WexelTicketRedemptionCodeFormFieldComponent name="Type" displayText={type} />
        <WexelTicketRedemptionCodeFormFieldComponent name="VoucherPin" displayText={voucherPin} />
      </WexelTicketRedemptionCodeFormComponent>
    </MobileModal>
  );
};
TicketRedemptionCodeFormModal.displayName = "TicketRedemptionCodeFormModal";
