/*
 * Builds one consistent example order with its tickets, seats, food and the related data that its
 * ids refer to. The small builders make single lines, the constants combine them, and
 * createExampleOrder puts these into an order whose fields a caller can replace. storeExampleOrder
 * hands order and related data to the order state in the form of a server's answer. The ids and
 * the totals are written by hand, so a change to one part has to be carried over to the others.
 */
import { storeOrderAnswer } from "ulk-domain/order/lifecycle";
import type {
  Item,
  MonetaryValue,
  Order,
  OrderItemLine,
  OrderRelatedData,
  OrderTicketLine,
  TicketType,
  TranslatableText,
} from "ulk-domain/sales-api/contract";
import { exampleFilms } from "../browsing/films/exampleFilms.ts";
import { createExampleShowtime } from "../browsing/showtimes/exampleShowtimes.ts";

const text = (words: string): TranslatableText => ({ text: words, translations: [] });

const taxFactor = 1.1;

/** An amount with a tax of ten percent. */
export const exampleMoney = (valueIncludingTax: number): MonetaryValue => {
  // Both parts are rounded to cents. For 14.15 the division gives 12.8636, so 12.86 is left
  // without tax.
  const valueExcludingTax = Math.round((valueIncludingTax / taxFactor) * 100) / 100;
  // Taken from the rounded amount, so that the two parts add up to the price: 14.15 less 12.86 is
  // 1.29. Rounding again removes the tiny remainder that a subtraction of such numbers can leave.
  const tax = Math.round((valueIncludingTax - valueExcludingTax) * 100) / 100;
  return { valueIncludingTax, valueExcludingTax, tax };
};

const lineState = {
  collectionStatus: "NotCollected",
  refundStatus: "NotRefunded",
  refundAvailability: { isAvailable: true, unavailableReason: "NotApplicable" },
} as const;

/**
 * The fields come last and win over everything above them, the id included. An adult ticket at
 * 14.15 has the id "adult at 14.15". The names declared further down are used for their type only,
 * so the order of declarations does no harm.
 */
export const createExampleTicket = (
  ticketTypeId: keyof typeof ticketTypeNames,
  price: number,
  fields: Partial<OrderTicketLine> = {},
): OrderTicketLine => ({
  ...lineState,
  id: `${ticketTypeId} at ${price}`,
  type: "Normal",
  ticketTypeId,
  price: exampleMoney(price),
  amountSaved: exampleMoney(0),
  bookingFee: { ...lineState, id: "fee", amount: exampleMoney(0.75) },
  ...fields,
});

export const createExampleItem = (
  itemId: keyof typeof items,
  price: number,
  fields: Partial<OrderItemLine> = {},
): OrderItemLine => ({
  ...lineState,
  id: `${itemId} at ${price}`,
  itemId,
  type: "Normal",
  price: exampleMoney(price),
  amountSaved: exampleMoney(0),
  ...fields,
});

const ticketTypeNames = { adult: "Adult", child: "Child up to 12", family: "Family evening" };

/** The demo chain has pictures for these codes. */
const items = {
  popcorn: { name: "Popcorn, large, salted", hoCode: "F-popcorn-large" },
  lemonade: { name: "Rhabarberschorle, naturtrüb", hoCode: "F-lemonade" },
  salt: { name: "Sea salt", hoCode: "F-salt" },
  napkins: { name: "Extra napkins", hoCode: "F-napkins" },
  cheese: { name: "Käsewürfel vom Laib", hoCode: "F-cheese" },
};

/**
 * Shared by the related data and the order, which takes both its site and its showtime id from
 * here.
 */
const showtime = createExampleShowtime({ startsAt: "2026-12-22T18:30:00Z" });

/**
 * The ids come from the keys of the two name tables, the same keys that the line builders accept,
 * so a line can't refer to a type or item that is absent here. The casts are needed because only
 * some of the fields are filled in.
 */
export const exampleRelatedData: Partial<OrderRelatedData> = {
  films: Object.values(exampleFilms),
  showtimes: [showtime],
  ticketTypes: Object.entries(ticketTypeNames).map(
    ([id, description]) =>
      ({ id, type: "Normal", description: text(description) }) as Partial<TicketType> as TicketType,
  ),
  items: Object.entries(items).map(
    ([id, { name, hoCode }]) =>
      ({
        id,
        hoCode,
        name: text(name),
        type: "Normal",
        isPreparationRequired: id === "popcorn",
      }) as Partial<Item> as Item,
  ),
};

export const exampleTickets = [
  createExampleTicket("adult", 14.15, { amountSaved: exampleMoney(2) }),
  createExampleTicket("adult", 14.15, { amountSaved: exampleMoney(2) }),
  createExampleTicket("child", 11.15),
];

/** Side by side in one row. */
export const exampleSeats = ["6", "7", "8"].map((seatLabel, index) => ({
  seatId: `F${seatLabel}`,
  seatLabel,
  rowLabel: "F",
  position: { areaNumber: 1, rowNumber: 6, columnNumber: index + 1 },
  areaCategoryId: "stalls",
  areaName: text("Stalls"),
}));

/**
 * Costs nothing, so the popcorn stays at 7.50 with its extras. Napkins are listed twice below, as
 * two modifiers with the same item.
 */
const extra = (itemId: keyof typeof items) => ({
  itemId,
  price: exampleMoney(0),
  amountSaved: exampleMoney(0),
});

/**
 * The total of the example order has to match these lines: tickets for 39.45, three booking fees
 * of 0.75 and food for 12.00 make 53.70. The 4.00 saved comes from the two adult tickets.
 */
export const exampleItems = [
  createExampleItem("popcorn", 7.5, {
    modifierGroups: [
      {
        itemModifierGroupId: "extras",
        modifiers: ["salt", "napkins", "napkins"].map(extra as never),
      },
    ],
    comment: "Not too full, please, it has to survive the stairs.",
  }),
  createExampleItem("lemonade", 4.5),
];

/** An order in progress for the component page and for tests. */
export const createExampleOrder = (fields: Partial<Order> = {}): Order => ({
  id: "order",
  type: "Standard",
  status: "InProgress",
  siteId: showtime.siteId,
  booking: { id: "booking", mode: "Paid" },
  transaction: { number: "1" },
  hasCustomer: false,
  createdAt: "2026-12-22T16:00:00Z",
  expiresAt: "2026-12-22T16:10:00Z",
  showtimes: [{ showtimeId: showtime.id, seats: exampleSeats, tickets: exampleTickets }],
  items: exampleItems,
  itemDeliveries: [],
  vouchers: [],
  deals: [],
  ticketRedemptionCards: [],
  payments: [],
  totalPrice: exampleMoney(53.7),
  amountSaved: exampleMoney(4),
  ...fields,
});

/**
 * Replaced fields don't change the others: an order stored with an empty list of items still has
 * the total of 53.70 unless that is given too.
 */
export const storeExampleOrder = (fields?: Partial<Order>) =>
  storeOrderAnswer({
    order: createExampleOrder(fields),
    relatedData: exampleRelatedData as OrderRelatedData,
  });
