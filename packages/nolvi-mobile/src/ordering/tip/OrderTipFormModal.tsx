/*
 * Shows the form for a tip on the order in a modal, with a field for each value of
 * OrderTipFormFieldName. The caller owns the open state through show and onClose. useFormInModal
 * links the form, through ref and events, with the footer button that stands in for the form's own
 * buttons.
 */
import { useFoodAndBeverageLanguageText } from "nolvi-mobile-core/settings";
import { cssBlock } from "ulk-ui/frame";
import {
  OrderTipFormFieldName,
  WexelOrderTipFormComponent,
  WexelOrderTipFormFieldComponent,
} from "ulk-ui/order/tip";
import type { OrderTipFormHandle } from "ulk-ui/order/tip";
import { MobileModal } from "../../controls/MobileModal.tsx";
import { ModalPadding } from "../../controls/ModalContent.tsx";
import { ModalFooterButton } from "../../controls/ModalFooterButton.tsx";
import { pickFieldTexts } from "../../controls/pickFieldTexts.ts";
import { useFormInModal } from "../../controls/useFormInModal.ts";

interface OrderTipFormModalProps {
  show: boolean;
  onClose: () => void;
}

/**
 * Derived from the component, so a change to its props shows up here as a type error.
 */
type FieldProps = Parameters<typeof WexelOrderTipFormFieldComponent>[0];

const css = cssBlock("nm-order-tip-form-modal");

/** The button is in the modal's footer instead. */
const config = { submitButton: { show: false }, cancelButton: { show: false } };

export const OrderTipFormModal = ({ show, onClose }: OrderTipFormModalProps) => {
  const { omnichannel, pages } = useFoodAndBeverageLanguageText();
  // These two error texts go to the form and the label to the footer button; the texts of the
  // fields are picked one by one below.
  const { errorFailedToSaveTitle, errorFailedToSaveMessage, submitButtonLabel } =
    omnichannel.orderTipForm;
  const { ref, events, button } = useFormInModal<OrderTipFormHandle>(show, onClose);
  return (
    <MobileModal
      className={css.block()}
      padding={ModalPadding.All}
      show={show}
      onClose={onClose}
      heading={pages.foodAndBeverage.addTipHeading}
      footer={<ModalFooterButton label={submitButtonLabel} {...button} />}
    >
      <WexelOrderTipFormComponent
        ref={ref}
        config={config}
        displayText={{ errorFailedToSaveTitle, errorFailedToSaveMessage }}
        events={events}
      >
        {Object.values(OrderTipFormFieldName).map((name) => {
          // The name is any of the enum's values here, so the compiler can't match it with the
          // texts of one certain field. The cast bridges that, which means it won't report texts
          // that don't fit the name.
          const props = { name, ...pickFieldTexts(omnichannel.orderTipForm, name) } as FieldProps;
          return <WexelOrderTipFormFieldComponent key={name} {...props} />;
        })}
      </WexelOrderTipFormComponent>
    </MobileModal>
  );
};
OrderTipFormModal.displayName = "OrderTipFormModal";
