import type { OrderSeat, OrderTicketLine } from "ulk-domain/sales-api/contract";
import { Refusal } from "../chain/operations.ts";
import { ticketTypesById } from "./ticketTypes.ts";

/**
 * Refuses more tickets for an area than seats in it, if the guest has chosen both.
 * Whether each seat has a ticket is checked only when the order is completed.
 */
export const checkAreas = (seats: OrderSeat[], tickets: OrderTicketLine[]) => {
  if (seats.length === 0 || tickets.length === 0) return;
  const areas = tickets.flatMap(({ ticketTypeId, tickets: admitted = [{ ticketTypeId }] }) =>
    admitted.map((one) => ticketTypesById.get(one.ticketTypeId)?.areaCategoryId),
  );
  const count = (all: (string | undefined)[], area?: string) =>
    all.filter((one) => one === area).length;
  const taken = seats.map((seat) => seat.areaCategoryId);
  if (areas.some((area) => count(areas, area) > count(taken, area)))
    throw new Refusal(400, { message: "There are more tickets than seats in an area." });
};
