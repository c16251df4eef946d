/*
 * Shows a button that opens the redemption code form for a showtime, or nothing where the chain's
 * configuration or the language's texts lack it. Whether the form is open is local state: the
 * button sets it, and closing the form or leaving the page clears it. A press is checked against
 * the tickets that remain, so a full order gets a notification instead of the form.
 */
import { useIonViewWillLeave } from "@ionic/react";
import { useTicketsConfiguration, useTicketsLanguageText } from "nolvi-mobile-core/settings";
import { useState } from "react";
import { showErrorNotification } from "ulk-domain/notifications";
import { getRemainingTicketCount } from "ulk-domain/order/seats-and-tickets";
import { Button, Icon } from "ulk-ui/basics";
import type { CssBlock } from "ulk-ui/frame";
import { TicketRedemptionCodeFormModal } from "../../ordering/redemption-codes/TicketRedemptionCodeFormModal.tsx";

interface AddVoucherOrCardProps {
  showtimeId: string;
  /** Of the page. */
  css: CssBlock;
}

/** Opens the form for vouchers and cards, in chains and languages that have one. */
export const AddVoucherOrCard = ({ showtimeId, css }: AddVoucherOrCardProps) => {
  const { ticketRedemption } = useTicketsConfiguration();
  const { components, omnichannel } = useTicketsLanguageText();
  const texts = components.ticketRedemptionCodeForm;
  const [isFormOpen, setIsFormOpen] = useState(false);
  // Ionic can keep a page mounted after it is left, so the form is closed by hand. The hook stands
  // above the early return because React needs the same hooks on each render.
  useIonViewWillLeave(() => setIsFormOpen(false));
  if (!ticketRedemption || !texts || !omnichannel.ticketRedemptionCodeForm) return null;

  const open = () => {
    if (getRemainingTicketCount(showtimeId) > 0) return setIsFormOpen(true);
    return showErrorNotification({
      id: "no-tickets-remaining-to-add-voucher-redemption-codes-error",
      messages: [texts.errorMaximumTicketsSelectedMessage],
    });
  };
  return (
    <div className={css.element("ticket-redemption")}>
      <Button
        className={css.element("ticket-redemption-add-button")}
        iconName="ticket"
        label={texts.addButtonLabel}
        onClick={open}
      >
        <Icon name="plus" className={css.element("ticket-redemption-plus")} />
      </Button>
      <TicketRedemptionCodeFormModal show={isFormOpen} onClose={() => setIsFormOpen(false)} />
    </div>
  );
};
AddVoucherOrCard.displayName = "AddVoucherOrCard";
