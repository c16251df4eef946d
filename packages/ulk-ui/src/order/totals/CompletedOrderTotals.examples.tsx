/*
 * Shows the totals of one completed order as bought and as refundable.
 */
import { createExampleOrder, exampleMoney } from "../exampleOrder.ts";
import { CompletedOrderTotals } from "./CompletedOrderTotals.tsx";

/**
 * Has a fee and a tip, so that both lines appear; the fee differs between the modes.
 */
const order = createExampleOrder({
  status: "Completed",
  booking: { id: "booking", mode: "Paid", totalBookingFee: exampleMoney(2.25) },
  tip: { amount: exampleMoney(2), refundStatus: "NotRefunded" },
});

export const completedOrderTotalsExamples = {
  "As bought": <CompletedOrderTotals order={order} displayMode="NotRefunded" />,
  "To be refunded, without the fee": (
    <CompletedOrderTotals order={order} displayMode="Refundable" />
  ),
};
