import { logger } from "../../logger/logger.ts";
import { areListsEqual, haveSameElements } from "../../records/isDeepEqual.ts";
import type { OrderTicketLine, SetShowtimeRequest } from "../../sales-api/contract/orders.ts";
import type { ShowtimeSelection } from "../../stores/OrderSelections.ts";
import { getSavedOrderSeatIds } from "../contents/orderShowtimeContents.ts";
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

const areSeatsSaved = ({ showtimeId, seats }: ShowtimeSelection) =>
  haveSameElements(
    seats.map(({ seatId }) => seatId),
    getSavedOrderSeatIds(showtimeId),
  );

const areTicketsSaved = ({ showtimeId, tickets }: ShowtimeSelection) => {
  const saved = getOrder()?.showtimes?.find((showtime) => showtime.showtimeId === showtimeId);
  return areListsEqual(
    (saved?.tickets ?? []).map(toTicketReference),
    tickets.map(toTicketReference),
  );
};

const hasUnsavedChanges =
  (what: "Seats" | "Tickets", areSaved: (selection: ShowtimeSelection) => boolean) =>
  (showtimeId: string) => {
    const report = (problem: string) => {
      logger.debug(`Cannot save order ${what.toLowerCase()}. ${problem}`);
      return false;
    };
    if (!isStandardOrder(getOrder())) return report("Order is not a standard order.");
    if (!showtimeId) return report("Provided showtimeId is invalid.");
    const selection = getShowtimeSelection(showtimeId);
    return selection && !areSaved(selection)
      ? true
      : report(`${what} for showtime '${showtimeId}' are already in sync with the API.`);
  };

/** Whether the selected seats differ from those of the order. */
export const hasUnsavedSeatChanges = hasUnsavedChanges("Seats", areSeatsSaved);

export const hasUnsavedTicketChanges = hasUnsavedChanges("Tickets", areTicketsSaved);
