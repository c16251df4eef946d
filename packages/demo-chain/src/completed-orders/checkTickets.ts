import type { Order } from "ulk-domain/sales-api/contract";
import { refuse } from "../chain/operations.ts";

const invalidOrderType = 16301;
const noTickets = 16302;

/** Passes and surveys exist only for orders with tickets. */
export const checkTickets = ({ type, showtimes }: Order) => {
  if (type !== "Standard") throw refuse(invalidOrderType);
  if (showtimes.every(({ tickets }) => tickets.length === 0)) throw refuse(noTickets);
};
