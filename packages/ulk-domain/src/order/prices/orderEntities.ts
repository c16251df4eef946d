import { configurationSettings } from "../../configuration/configurationSettings.ts";
import type { QuantityValue } from "../../sales-api/contract/shared.ts";
import { getOrderItems } from "../contents/orderItems.ts";
import { getOrderTicketLines } from "../contents/orderShowtimes.ts";

/** What a reward or discount is used for. Each has limits of its own. */
export const OrderEntityType = { Item: "Item", Ticket: "Ticket" } as const;
export type OrderEntityType = keyof typeof OrderEntityType;

export interface OrderEntity {
  type: OrderEntityType;
}

/** What is sold: tickets for a showtime, or food where the guest orders. */
export type SoldEntity =
  | { type: typeof OrderEntityType.Item }
  | { type: typeof OrderEntityType.Ticket; showtimeId: string };

/** Some limits of tickets differ between showtimes and ticket types. */
export interface TicketEntity extends OrderEntity {
  type: typeof OrderEntityType.Ticket;
  showtimeId: string;
  ticketTypeId: string;
}

const kinds = {
  Item: {
    getMaximum: () => configurationSettings.data.order.maximumItemsPerOrder,
    getLines: getOrderItems,
  },
  Ticket: {
    getMaximum: () => configurationSettings.data.order.maximumSeatsPerOrder,
    getLines: getOrderTicketLines,
  },
} satisfies Record<OrderEntityType, object>;

const getKind = ({ type }: OrderEntity) => {
  const kind = (kinds as Partial<typeof kinds>)[type];
  if (!kind) throw new Error(`OrderEntityType '${type}' is not supported.`);
  return kind;
};

/** How many of them an order can have, whatever pays for them. */
export const getOrderEntityMaximum = (entity: OrderEntity) => getKind(entity).getMaximum();

/** How many lines of the order in progress have the discount. */
export const countDiscountLines = (discountId: string, entity: OrderEntity) => {
  const lines: readonly { discountId?: string }[] = getKind(entity).getLines();
  return lines.filter((line) => line.discountId === discountId).length;
};

/** The lowest of the given limits; infinite without any. */
export const getLowestLimit = (...limits: (number | null | undefined)[]) =>
  Math.min(...limits.map((limit) => limit ?? Infinity));

export const toLimit = (quantity: QuantityValue | null | undefined) =>
  quantity?.isUnlimited ? Infinity : (quantity?.value ?? Infinity);
