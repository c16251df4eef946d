/*
 * Runs orders in different refund states through the three functions that tell a guest about
 * refunds. The helpers build only the fields that matter to a case, which are then laid over a
 * completed order, so a case reads as the difference from an ordinary one.
 */
import { beforeEach, expect, it } from "vitest";
import type { ItemDelivery } from "../../sales-api/contract/deliveries.ts";
import type { Order, OrderItemLine, OrderTicketLine } from "../../sales-api/contract/orders.ts";
import type {
  ItemRefundUnavailableReason,
  RefundUnavailableReason,
} from "../../sales-api/contract/refunds.ts";
import { completedOrder, itemDelivery, setOrderSettings } from "../order.fixture.ts";
import { getRefundUnavailableReason, isFullRefundAvailable, isRefundExpected } from "./refunds.ts";

beforeEach(() => setOrderSettings({}));

const past = "2020-01-01T00:00:00Z";
const refusedFor = (unavailableReason: RefundUnavailableReason): Partial<Order> => ({
  refundAvailability: {
    isAvailable: false,
    unavailableReason,
    availableMethods: [],
    isBookingFeeRefundable: false,
  },
});
const refundable = (...availableMethods: ("Full" | "Partial")[]): Partial<Order> => ({
  refundAvailability: {
    isAvailable: true,
    unavailableReason: "NotApplicable",
    availableMethods,
    isBookingFeeRefundable: true,
  },
});
/**
 * The cast lets one incomplete line stand in for a ticket as well as an item: the reason is all
 * that the search through the lines reads.
 */
const line = (unavailableReason: ItemRefundUnavailableReason) =>
  ({ refundAvailability: { isAvailable: false, unavailableReason } }) as OrderItemLine &
    OrderTicketLine;
/**
 * The order's own reason is one that sends the search on to its lines, where the reason of the
 * ticket or the item may replace it.
 */
const lines = (ticket: ItemRefundUnavailableReason, item: ItemRefundUnavailableReason) => ({
  ...refusedFor("NoRefundableOrderLines"),
  showtimes: [{ showtimeId: "evening", seats: [], tickets: [line(ticket)] }],
  items: [line(item)],
});
/**
 * Showtimes are empty because preparation at once rules out a refund only for an order without
 * any. Called without schedules, it gives an order with no deliveries, for which a refund is still
 * expected.
 */
const food = (...schedules: ("Immediate" | "OnRequest")[]): Partial<Order> => ({
  ...refusedFor("NotEnabled"),
  showtimes: [],
  itemDeliveries: schedules.map((type) =>
    itemDelivery("ServiceAreaPickup", { schedule: { type } as ItemDelivery["schedule"] }),
  ),
});

// A case without a reason is one whose full refund is available. Where two reasons compete, the
// expected one shows which wins: a preparation that has started comes before a refund window that
// has ended, and an expiry before an unpaid booking, but not before a refund already made.
it.each<{ order: Partial<Order>; is: string; reason?: string; isExpected?: boolean }>([
  { is: "refundable", order: refundable("Partial", "Full") },
  { is: "only refundable in part", order: refundable("Partial"), reason: "NotApplicable" },
  { is: "over", order: { ...refundable("Full"), expiresAt: past }, reason: "OrderExpired" },
  {
    is: "refunded, and over since",
    order: { ...refusedFor("AlreadyRefunded"), expiresAt: past },
    reason: "AlreadyRefunded",
  },
  {
    is: "partly prepared, and too close to the start",
    order: lines("ShowtimeRefundWindowEnded", "ItemDeliveryPreparationStarted"),
    reason: "ItemDeliveryPreparationStarted",
  },
  {
    is: "too close to the start",
    order: lines("ShowtimeRefundWindowEnded", "NotEnabled"),
    reason: "ShowtimeRefundWindowEnded",
  },
  {
    is: "made of lines with other reasons",
    order: lines("VoucherRedeemed", "NotEnabled"),
    reason: "NoRefundableOrderLines",
  },
  {
    is: "followed by food",
    order: refusedFor("ActiveChildOrders"),
    reason: "ActiveChildOrders",
  },
  {
    is: "followed by food, and too close to the start",
    order: {
      ...lines("ShowtimeRefundWindowEnded", "NotEnabled"),
      ...refusedFor("ActiveChildOrders"),
    },
    reason: "ShowtimeRefundWindowEnded",
  },
  { is: "unpaid", order: refusedFor("UnpaidBooking"), reason: "UnpaidBooking", isExpected: false },
  {
    is: "unpaid, and over since",
    order: { ...refusedFor("UnpaidBooking"), expiresAt: past },
    reason: "OrderExpired",
    isExpected: false,
  },
  {
    is: "food prepared at once",
    order: food("Immediate", "Immediate"),
    reason: "NotEnabled",
    isExpected: false,
  },
  { is: "food partly on request", order: food("Immediate", "OnRequest"), reason: "NotEnabled" },
  { is: "food to be collected at the counter", order: food(), reason: "NotEnabled" },
])("an order that is $is", ({ order: fields, reason, isExpected = true }) => {
  // The fields come last, so that a case with a past expiry replaces the distant one.
  const order = completedOrder({ expiresAt: "2999-01-01T00:00:00Z", ...fields });
  expect(isFullRefundAvailable(order)).toBe(!reason);
  // The reason is defined only for an order whose full refund isn't available, so a refundable one
  // isn't asked for it.
  if (reason) expect(getRefundUnavailableReason(order)).toBe(reason);
  expect(isRefundExpected(order)).toBe(isExpected);
});
