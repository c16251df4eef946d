/*
 * Tells whether the guest's seats or tickets for a showtime still have to be saved, by comparing
 * the stored selection with the current order. Both sides are first reduced to what matters for a
 * save: seats to their ids, tickets to the references that the server gets. The two checks for
 * callers come from one factory, which differs by the comparison and the word in the log.
 * isSelectionSaved makes both comparisons at once, for an order that the caller supplies.
 */
import { logger } from "../../logger/logger.ts";
import { areListsEqual, haveSameElements } from "../../records/isDeepEqual.ts";
import type {
  Order,
  OrderTicketLine,
  SetShowtimeRequest,
} from "../../sales-api/contract/orders.ts";
import type { ShowtimeSelection } from "../../stores/OrderSelections.ts";
import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import { isStandardOrder } from "../lifecycle/orderKinds.ts";

/** A ticket line as sent to the server, which calculates the prices. */
export const toTicketReference = (
  line: OrderTicketLine,
): SetShowtimeRequest["tickets"][number] => ({
  id: line.id,
  ticketTypeId: line.ticketTypeId,
  rewardId: line.rewardId ?? undefined,
  voucherId: line.voucherId ?? undefined,
  ticketRedemptionCardId: line.ticketRedemptionCardId ?? undefined,
  discountId: line.discountId ?? undefined,
});

/** What the guest has chosen for a showtime since its last save. */
export const getShowtimeSelection = (showtimeId: string) => {
  const { showtime } = getOrderSelections();
  return showtime?.showtimeId === showtimeId ? showtime : undefined;
};

type AreSaved = (selection: ShowtimeSelection, order: Readonly<Order>) => boolean;

const findShowtime = ({ showtimes }: Readonly<Order>, id: string) =>
  showtimes?.find(({ showtimeId }) => showtimeId === id);

/**
 * A showtime that the order doesn't have is compared as one without seats.
 */
const areSeatsSaved: AreSaved = ({ showtimeId, seats }, order) =>
  haveSameElements(
    seats.map(({ seatId }) => seatId),
    (findShowtime(order, showtimeId)?.seats ?? []).map(({ seatId }) => seatId),
  );

/**
 * Both sides pass through toTicketReference, so a null reward id equals a missing one, and a
 * difference in price alone is no change. The line id is compared too.
 */
const areTicketsSaved: AreSaved = ({ showtimeId, tickets }, order) =>
  areListsEqual(
    (findShowtime(order, showtimeId)?.tickets ?? []).map(toTicketReference),
    tickets.map(toTicketReference),
  );

export const isSelectionSaved: AreSaved = (selection, order) =>
  areSeatsSaved(selection, order) && areTicketsSaved(selection, order);

const hasUnsavedChanges =
  (what: "Seats" | "Tickets", areSaved: AreSaved) => (showtimeId: string) => {
    // Returns false so that each early exit below can log its reason and answer in one expression.
    const report = (problem: string) => {
      logger.debug(`Cannot save order ${what.toLowerCase()}. ${problem}`);
      return false;
    };
    const order = getOrder();
    if (!isStandardOrder(order)) return report("Order is not a standard order.");
    if (!showtimeId) return report("Provided showtimeId is invalid.");
    const selection = getShowtimeSelection(showtimeId);
    // Without a selection for this showtime nothing has been chosen since the last save, so the
    // answer is the same as for equal contents.
    return selection && !areSaved(selection, order)
      ? true
      : report(`${what} for showtime '${showtimeId}' are already in sync with the API.`);
  };

/** Whether the selected seats differ from those of the order. */
export const hasUnsavedSeatChanges = hasUnsavedChanges("Seats", areSeatsSaved);

export const hasUnsavedTicketChanges = hasUnsavedChanges("Tickets", areTicketsSaved);
