/*
 * Shows the money in a ticket's row, per ticket and for the chosen quantity. Both components turn
 * the option into a ticket line first and have the domain's totals price that line, so no sums are
 * done here. They differ in the quantity: TicketPrice passes none, while TicketSubtotal passes the
 * count in the order.
 */
import { observer } from "mobx-react-lite";
import { getMatchingTicketCount } from "ulk-domain/order/contents";
import type { TicketOption } from "ulk-domain/order/contents";
import { createTicketLine } from "ulk-domain/order/seats-and-tickets";
import {
  getTicketLineOriginalPrice,
  getTicketLinePrice,
  isBookingFeeApplicable,
  isBookingFeeInPrices,
} from "ulk-domain/order/totals";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { useTicketPicker } from "./TicketPickerContext.ts";

/**
 * The row's own block, not one for prices, so these elements are styled together with the row.
 */
const css = cssBlock("wx-ticket-picker-table-row");

/** What one ticket costs, what it would cost without its discount, and its booking fee. */
export const TicketPrice = observer(({ ticket }: { ticket: TicketOption }) => {
  const { config, displayText, showtimeId } = useTicketPicker();
  const i18n = useI18n();
  // Built from the option alone, so there is a price to show before the guest has taken any.
  const line = createTicketLine(showtimeId, ticket);
  const originalPrice = getTicketLineOriginalPrice(line);
  // Undefined when the picker's settings hide fees or none applies to the order. Whether prices
  // include the fee only changes the wording below, not the amount.
  const fee = config.showBookingFees && isBookingFeeApplicable() ? line.bookingFee : undefined;
  return (
    <>
      <span className={css.element("price")}>
        {originalPrice && (
          <s className={css.element("original-price")}>{i18n.monetaryValue(originalPrice)}</s>
        )}{" "}
        <span className={css.element("current-price")}>
          {i18n.monetaryValue(getTicketLinePrice(line))}
        </span>
      </span>
      {fee && (
        <DisplayText
          className={css.element("booking-fee")}
          label={
            isBookingFeeInPrices()
              ? displayText.includedBookingFeeFormat
              : displayText.excludedBookingFeeFormat
          }
          templateParameters={{ bookingFee: i18n.monetaryValue(fee.amount) }}
        />
      )}
    </>
  );
});
TicketPrice.displayName = "TicketPrice";

export const TicketSubtotal = observer(({ ticket }: { ticket: TicketOption }) => {
  const { showtimeId } = useTicketPicker();
  const line = createTicketLine(showtimeId, ticket);
  // Counts the tickets in the order that match this option. With 3 of them, getTicketLinePrice
  // gets 3 and returns the price for all three.
  const quantity = getMatchingTicketCount(showtimeId, ticket);
  return <span>{useI18n().monetaryValue(getTicketLinePrice(line, quantity))}</span>;
});
TicketSubtotal.displayName = "TicketSubtotal";
