import {
  isZeroMonetaryValue,
  multiplyMonetaryValue,
  sumMonetaryValues,
} from "../../money/money.ts";
import type { OrderItemLine, OrderTicketLine } from "../../sales-api/contract/orders.ts";
import { RefundStatus } from "../../sales-api/contract/refunds.ts";
import type { MonetaryValue } from "../../sales-api/contract/shared.ts";
import { isBookingFeeApplicable, isBookingFeeInPrices } from "./bookingFee.ts";

type Fee = OrderTicketLine["bookingFee"];

/** Prices include the fee only if the chain shows them so. */
const addBookingFee = (price: MonetaryValue, fee: Fee, quantity: number) =>
  multiplyMonetaryValue(
    sumMonetaryValues(price, isBookingFeeInPrices() ? fee?.amount : undefined),
    quantity,
  );

const isRefunded = (line: { refundStatus: RefundStatus } | null | undefined) =>
  line?.refundStatus === RefundStatus.Refunded;

/**
 * What a ticket costs as it is shown. A refunded one can be without its fee, which was kept.
 * Whether fees apply is a question only for the order in progress: a completed one has paid them.
 */
export const getTicketLinePrice = (line: OrderTicketLine, quantity = 1, isCompleted = false) => {
  const isFeeKept = isRefunded(line) && !isRefunded(line.bookingFee);
  const hasFee = !isFeeKept && (isCompleted || isBookingFeeApplicable());
  return addBookingFee(line.price, hasFee ? line.bookingFee : undefined, quantity);
};

/** What the guest gets back for a ticket. */
export const getRefundableTicketLinePrice = (line: OrderTicketLine, quantity = 1) => {
  const isFeeRefundable = line.bookingFee?.refundAvailability?.isAvailable;
  return addBookingFee(line.price, isFeeRefundable ? line.bookingFee : undefined, quantity);
};

type Line = OrderTicketLine | OrderItemLine;

const hasSaving = ({ amountSaved }: Line) => !isZeroMonetaryValue(sumMonetaryValues(amountSaved));

/** What a reduced ticket of the order in progress would have cost; undefined for others. */
export const getTicketLineOriginalPrice = (line: OrderTicketLine, quantity = 1) =>
  hasSaving(line)
    ? addBookingFee(
        sumMonetaryValues(line.price, line.amountSaved),
        isBookingFeeApplicable() ? line.bookingFee : undefined,
        quantity,
      )
    : undefined;

export const hasOrderLineDiscount = (line: Line) =>
  Boolean(line.discountId || line.dealId) || hasSaving(line);
