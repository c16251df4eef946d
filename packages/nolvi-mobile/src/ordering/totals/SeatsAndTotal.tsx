/*
 * Draws up to two lines from the current order: the labels of the seats chosen for one showtime,
 * and the total cost. It is an observer, so it is drawn again when observable order data it reads
 * changes.
 */
import { observer } from "mobx-react-lite";
import { useTicketsConfiguration, useTicketsLanguageText } from "nolvi-mobile-core/settings";
import { getOrderShowtimeSeats, getOrderShowtimeTicketCount } from "ulk-domain/order/contents";
import { getOrderTotal, isBookingFeeInPrices } from "ulk-domain/order/totals";
import { useDisplayText, useI18n } from "ulk-ui/frame";
import { OrderLine } from "ulk-ui/order/line";
import { formatSeatLabels } from "ulk-ui/order/seats";
import { TotalsStub } from "ulk-ui/order/totals";

/** What the guest has chosen so far, and its price, at the bottom of a page. */
export const SeatsAndTotal = observer(({ showtimeId }: { showtimeId: string }) => {
  const { bookingFees } = useTicketsConfiguration();
  const { showtimeSummary } = useTicketsLanguageText().omnichannel;
  const texts = useDisplayText();
  const i18n = useI18n();
  // An empty text hides the seat line and also lets the total show without a ticket count.
  const seats = formatSeatLabels(getOrderShowtimeSeats(showtimeId), texts.seat, i18n);
  // Seats cost nothing before their tickets are chosen.
  const hasTotal = !seats || getOrderShowtimeTicketCount(showtimeId) > 0;
  // The fee is left out only if both tests are false: with showOnOrder false and
  // isBookingFeeInPrices() true, it stays in the total.
  const total = getOrderTotal({
    excludeBookingFee: !bookingFees.showOnOrder && !isBookingFeeInPrices(),
  });
  return (
    <TotalsStub>
      {seats && <OrderLine label={showtimeSummary.selectedSeatsLabel} price={seats} />}
      {hasTotal && (
        <OrderLine
          label={texts.order.totalCostLabel}
          price={i18n.currency(total.valueIncludingTax)}
        />
      )}
    </TotalsStub>
  );
});
SeatsAndTotal.displayName = "SeatsAndTotal";
