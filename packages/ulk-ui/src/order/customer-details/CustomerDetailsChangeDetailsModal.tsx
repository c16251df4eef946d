/*
 * Wraps the customer form in a modal whose "Done" button sits in the footer, outside the form. The
 * button therefore can't submit the form by itself: it calls the owner's handler, which reaches
 * the form through the ref passed on here. While that runs, the button shows it and the modal
 * can't be closed.
 */
import type { Ref } from "react";
import { pickKeysOf } from "ulk-domain/records";
import { Button } from "../../basics/button/Button.tsx";
import { Modal } from "../../basics/modal/Modal.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import type { CustomerDetailsProps } from "./CustomerDetails.defaults.ts";
import { customerDetailsFormDefaults } from "./CustomerDetailsForm.defaults.ts";
import { WexelCustomerDetailsFormComponent } from "./CustomerDetailsForm.tsx";
import type { CustomerDetailsFormHandle } from "./CustomerDetailsForm.defaults.ts";

interface CustomerDetailsChangeDetailsModalProps extends CustomerDetailsProps {
  show: boolean;
  /**
   * Called when the guest leaves without saving, and withheld while isLoading is set.
   */
  onClose: () => void;
  isLoading: boolean;
  handleSubmitClicked: () => unknown;
  /**
   * Ends up on the form, not on the modal.
   */
  ref: Ref<CustomerDetailsFormHandle>;
}

const css = cssBlock("wx-customer-details-change-details-modal");

export const CustomerDetailsChangeDetailsModal = (
  props: CustomerDetailsChangeDetailsModalProps,
) => {
  // What remains in form, such as children, events and the ref, goes to the form unchanged, and a
  // formId among it replaces the modal's own. config and displayText are taken out because they
  // also hold the summary's entries, such as summaryFields and fieldSeparator. They are cut down
  // to the keys that the form has defaults for.
  const { show, onClose, isLoading, handleSubmitClicked, config, displayText, ...form } = props;
  return (
    <Modal
      className={css.block()}
      show={show}
      // The modal calls this for Escape even if it can't be closed.
      onClose={isLoading ? undefined : onClose}
      canBeClosed={!isLoading}
      heading={displayText.formHeader}
      footer={
        <div className={css.element("footer")}>
          <Button
            className={css.element("action-button", {}, "wx-button--full-width")}
            color={ButtonColor.Primary}
            label={displayText.doneButtonLabel}
            loading={isLoading}
            onClick={handleSubmitClicked}
          />
        </div>
      }
    >
      <div className={css.element("form-wrapper")}>
        <WexelCustomerDetailsFormComponent
          formId={css.element("form")}
          {...form}
          config={pickKeysOf(config, customerDetailsFormDefaults.config)}
          displayText={pickKeysOf(displayText, customerDetailsFormDefaults.displayText)}
        />
      </div>
    </Modal>
  );
};
CustomerDetailsChangeDetailsModal.displayName = "CustomerDetailsChangeDetailsModal";
