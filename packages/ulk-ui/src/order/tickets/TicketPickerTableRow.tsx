import { observer } from "mobx-react-lite";
import { isOrderActionInProgress } from "ulk-domain/order/lifecycle";
import { getMatchingTicketCount } from "ulk-domain/order/contents";
import { isLoyaltyTicket } from "ulk-domain/order/prices";
import {
  getTicketDescription,
  getTicketLimits,
  TicketLimitStatus,
} from "ulk-domain/order/seats-and-tickets";
import { NumberInput } from "../../forms/number/NumberInput.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { columnHeadingId, useTicketPicker } from "./TicketPickerContext.ts";
import type { TicketPickerTableRowProps } from "./TicketPickerContext.ts";
import { TicketPickerTableRowDetails } from "./TicketPickerTableRowDetails.tsx";
import { TicketPrice, TicketSubtotal } from "./TicketPrice.tsx";

const css = cssBlock("wx-ticket-picker-table-row");
const icons = { plusButtonIconName: "plus", minusButtonIconName: "minus" };

/** A ticket with its price, and how many of it the guest takes. */
export const TicketPickerTableRow = observer((props: TicketPickerTableRowProps) => {
  const { ticket, ticketType, onTicketQuantityChanged } = props;
  const { showtimeId, componentId, config, displayText } = useTicketPicker();
  const i18n = useI18n();
  const { status, maxForCurrentTicketSelections } = getTicketLimits(showtimeId, ticket);
  const quantity = getMatchingTicketCount(showtimeId, ticket);
  // There can be more than are allowed by now, and these can still be removed.
  const maximum = Math.max(maxForCurrentTicketSelections, quantity);
  const isSoldOut = status === TicketLimitStatus.NotAllowed;

  const cell = (column: Parameters<typeof columnHeadingId>[1], element: string = column) => ({
    role: "group",
    "aria-labelledby": columnHeadingId(componentId, column),
    className: css.element(element),
  });
  return (
    <section
      className={css.block({
        voucher: Boolean(ticket.voucherId),
        loyalty: isLoyaltyTicket(ticket),
        redemptionCard: Boolean(ticket.ticketRedemptionCardId),
        disabled: isSoldOut,
        invalid: status === TicketLimitStatus.Invalid,
      })}
    >
      <div {...cell("item")}>
        <TicketPickerTableRowDetails ticket={ticket} ticketType={ticketType} />
      </div>
      <div {...cell("price", "price-wrapper")}>
        <TicketPrice ticket={ticket} />
      </div>
      <div {...cell("quantity")}>
        <NumberInput
          type={config.quantityInputType}
          icons={icons}
          value={quantity}
          min={0}
          max={maximum}
          disabled={isSoldOut || maximum === 0 || isOrderActionInProgress()}
          label={`${i18n.translatable(getTicketDescription(ticket))}, ${displayText.tableColumnQuantityHeaderLabel}`}
          onChangeValue={(chosen) => onTicketQuantityChanged(ticket, chosen)}
        />
      </div>
      <div {...cell("subtotal")}>
        <TicketSubtotal ticket={ticket} quantity={quantity} />
      </div>
    </section>
  );
});
TicketPickerTableRow.displayName = "TicketPickerTableRow";
