import { isStandardOrder } from "ulk-domain/order/lifecycle";
import type { Order } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";
import type { CompletedOrderProps } from "../settings/CompletedOrder.defaults.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import "./CompletedOrderIdentifier.css";

const css = cssBlock("wx-completed-order-identifier");

const formatIdentifier = (
  order: Order,
  displayText: CompletedOrderProps["displayText"],
  i18n: I18nFormatter,
) => {
  const { booking, transaction } = order;
  // Tickets that were stored by an earlier version of the app may have an empty booking.
  if (isStandardOrder(order) && booking?.id)
    return i18n.template(displayText.orderDetailsBookingIdFormat, { bookingId: booking.id });
  return (
    transaction?.number &&
    i18n.template(displayText.orderDetailsTransactionNumberFormat, {
      transactionNumber: transaction.number,
    })
  );
};

/** What the guest tells the staff when they ask about an order. */
export const CompletedOrderIdentifier = ({ order }: { order: Order }) => {
  const { displayText } = useCompletedOrderComponent();
  const identifier = formatIdentifier(order, displayText, useI18n());
  // A paid ticket is shown without one, too.
  return identifier ? <p className={css.block({ orderType: order.type })}>{identifier}</p> : null;
};
CompletedOrderIdentifier.displayName = "CompletedOrderIdentifier";
