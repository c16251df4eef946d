/*
 * Lists the vouchers on the order and opens a modal to add another. It owns the modal's open
 * state, which the add button sets and the modal's onClose clears. Adding and removing are left to
 * the voucher components, which get no order data from here.
 */
import { useIonViewWillLeave } from "@ionic/react";
import {
  useTransactionConfiguration,
  useTransactionLanguageText,
} from "nolvi-mobile-core/settings";
import { useState } from "react";
import { Button, Heading } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { WexelDealVoucherTagListComponent } from "ulk-ui/payments/deal-voucher";
import { DealVoucherFormModal } from "./DealVoucherFormModal.tsx";

const css = cssBlock("nm-deal-voucher-form");

/** The order's vouchers and promo codes, for chains that take them. */
export const MobileDealVoucherForm = () => {
  const { components, omnichannel } = useTransactionLanguageText().transaction;
  const { addDealVoucherButton, dealVouchersTitle } = components.dealVouchers;
  // The tag list gets just these three texts out of those that the voucher form in the modal also
  // draws on.
  const { appliedDealVoucherLabel, unappliedDealVoucherLabel, errorFailedToRemoveMessage } =
    omnichannel.dealVoucherForm;
  // The voucher settings serve as the switch: if they exist, the section is shown.
  const isEnabled = Boolean(useTransactionConfiguration().dealVoucherForm);
  const [isOpen, setIsOpen] = useState(false);
  // Ionic can keep a page mounted after navigating away, so without this the modal's open state
  // would survive leaving the page.
  useIonViewWillLeave(() => setIsOpen(false));
  // Comes after the hooks, which React needs to run on each render, even when nothing is drawn.
  if (!isEnabled) return null;
  return (
    <div className={css.block()}>
      <div className={css.element("header")}>
        {dealVouchersTitle && (
          <Heading level="h3" className={css.element("heading")}>
            {dealVouchersTitle}
          </Heading>
        )}
        <Button color="Tertiary" label={addDealVoucherButton} onClick={() => setIsOpen(true)} />
      </div>
      <WexelDealVoucherTagListComponent
        displayText={{
          appliedDealVoucherLabel,
          unappliedDealVoucherLabel,
          errorFailedToRemoveMessage,
        }}
      />
      <DealVoucherFormModal show={isOpen} onClose={() => setIsOpen(false)} />
    </div>
  );
};
MobileDealVoucherForm.displayName = "DealVoucherForm";
