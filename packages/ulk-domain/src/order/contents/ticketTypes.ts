import { TicketKind } from "../../sales-api/contract/tickets.ts";
import type { TicketType } from "../../sales-api/contract/tickets.ts";
import { getOfOffer } from "../../stores/Offer.ts";
import { stores } from "../../stores/stores.ts";

/** As it is sold for a showtime. */
export const findTicketType = (showtimeId: string, ticketTypeId: string) =>
  getOfOffer(stores.salesData.data.ticketTypesByOffer, { showtimeId }, ticketTypeId);

/** Food that comes with a ticket for the showtime. */
export const findTicketItem = (showtimeId: string, itemId: string) =>
  getOfOffer(stores.salesData.data.itemsByOffer, { showtimeId }, itemId);

export const getTicketType = (showtimeId: string, ticketTypeId: string) => {
  const ticketType = findTicketType(showtimeId, ticketTypeId);
  if (!ticketType) throw new Error(`Could not find ticket type with id ${ticketTypeId}`);
  return ticketType;
};

/** What is sold at a ticket price, according to its ticket type. */
type TicketContents = Pick<TicketType, "type" | "tickets">;

export const isPackageTicketPrice = ({ type }: TicketContents) => type === TicketKind.Package;

const countPackageAdmissions = ({ tickets }: TicketContents) =>
  (tickets ?? []).reduce((sum, ticket) => sum + ticket.quantity, 0);

export const countTicketPriceAdmissions = (contents: TicketContents) =>
  isPackageTicketPrice(contents) ? countPackageAdmissions(contents) : 1;

/** How many people a number of tickets admits. */
export const toAdmissions = (
  { showtimeId, ticketTypeId }: { showtimeId: string; ticketTypeId: string },
  quantity: number,
) => quantity * countTicketPriceAdmissions(getTicketType(showtimeId, ticketTypeId));
