import { TicketKind } from "../../sales-api/contract/tickets.ts";
import type { TicketType } from "../../sales-api/contract/tickets.ts";
import { getLastPayload } from "../../stores/loadable.ts";
import { stores } from "../../stores/stores.ts";

export const findTicketType = (ticketTypeId: string) =>
  getLastPayload(stores.salesData.data.ticketTypesById.get(ticketTypeId));

export const getTicketType = (ticketTypeId: string) => {
  const ticketType = findTicketType(ticketTypeId);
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
export const toAdmissions = (ticketTypeId: string, quantity: number) =>
  quantity * countTicketPriceAdmissions(getTicketType(ticketTypeId));
