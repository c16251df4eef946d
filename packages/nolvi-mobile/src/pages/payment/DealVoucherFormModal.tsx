/*
 * Takes a voucher's barcode, and a pin where configured, in a modal whose footer button submits
 * the form. The caller owns the open state and passes it in as show. useFormInModal connects the
 * form's ref and events with the footer button and gets onClose to close the modal.
 */
import {
  useTransactionConfiguration,
  useTransactionLanguageText,
} from "nolvi-mobile-core/settings";
import {
  WexelDealVoucherFormComponent,
  WexelDealVoucherFormFieldComponent,
} from "ulk-ui/payments/deal-voucher";
import type { DealVoucherFormHandle } from "ulk-ui/payments/deal-voucher";
import { MobileModal } from "../../controls/MobileModal.tsx";
import { ModalPadding } from "../../controls/ModalContent.tsx";
import { ModalFooterButton } from "../../controls/ModalFooterButton.tsx";
import { useFormInModal } from "../../controls/useFormInModal.ts";

interface DealVoucherFormModalProps {
  show: boolean;
  onClose: () => void;
}

/**
 * Looks the input up by its id in the document, so it depends on the id that the field component
 * renders. If there is no such element, nothing happens. It is passed as onOpen, because the input
 * lies inside the modal.
 */
const focusBarcode = () =>
  document.getElementById("wx-deal-voucher-form-field__barcode-input")?.focus();

/** Takes vouchers and promo codes that reduce the order's price. */
export const DealVoucherFormModal = ({ show, onClose }: DealVoucherFormModalProps) => {
  const { components, omnichannel } = useTransactionLanguageText().transaction;
  // Splits the texts in three: those of the two fields go to their own components, the rest to the
  // form and the footer's label.
  const { barcode, pin, ...displayText } = omnichannel.dealVoucherForm;
  // Two separate choices hang on this: its presence decides whether the pin field is drawn, and
  // isRequired whether it must be filled in. With the setting absent, required is false, so a
  // missing field cannot block the form.
  const pinSettings = useTransactionConfiguration().dealVoucherForm?.pin;
  const { ref, events, button } = useFormInModal<DealVoucherFormHandle>(show, onClose);
  return (
    <MobileModal
      padding={ModalPadding.Top}
      show={show}
      onOpen={focusBarcode}
      onClose={onClose}
      heading={components.dealVouchers.addDealVoucherModalHeading}
      footer={<ModalFooterButton label={displayText.submitButtonLabel} {...button} />}
    >
      <WexelDealVoucherFormComponent
        ref={ref}
        displayText={displayText}
        config={{
          // The modal has a button of its own.
          submitButton: { show: false },
          showFieldLabels: true,
          showTagList: false,
          validation: { pin: { required: pinSettings?.isRequired ?? false } },
        }}
        events={events}
      >
        <WexelDealVoucherFormFieldComponent name="Barcode" displayText={barcode} />
        {pinSettings && <WexelDealVoucherFormFieldComponent name="Pin" displayText={pin} />}
      </WexelDealVoucherFormComponent>
    </MobileModal>
  );
};
DealVoucherFormModal.displayName = "DealVoucherFormModal";
