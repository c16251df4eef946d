import { getLastPayload } from "../../stores/loadable.ts";
import { stores } from "../../stores/stores.ts";
import { countTicketPriceAdmissions } from "./orderTickets.ts";

export const getTicketType = (ticketTypeId: string) => {
  const ticketType = getLastPayload(stores.salesData.data.ticketTypesById.get(ticketTypeId));
  if (!ticketType) throw new Error(`Could not find ticket type with id ${ticketTypeId}`);
  return ticketType;
};

/** How many people a number of tickets lets in. */
export const toAdmissions = (ticketTypeId: string, quantity: number) =>
  quantity * countTicketPriceAdmissions(getTicketType(ticketTypeId));
