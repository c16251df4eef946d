import type { OrderTicketLine } from "../../sales-api/contract/orders.ts";
import { getOrderTicketLines } from "./getOrderShowtimes.ts";

type Choice = Partial<
  Pick<OrderTicketLine, "ticketTypeId" | "rewardId" | "voucherId" | "ticketRedemptionCardId">
>;

/** The ticket lines of the order in progress that have all the ids given, as what pays for them. */
export const getOrderTicketLinesWith = (choice: Choice) => {
  const ids = Object.entries(choice).filter(([, id]) => id !== undefined);
  return getOrderTicketLines().filter((line) =>
    ids.every(([field, id]) => line[field as keyof Choice] === id),
  );
};
