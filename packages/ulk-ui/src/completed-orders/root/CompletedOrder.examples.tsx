/*
 * Named samples of the ticket in different states, each an ExampleTicket that overrides only what
 * its state needs. The names are the keys, so they have to stay unique.
 */
import { exampleFilms } from "../../browsing/films/exampleFilms.ts";
import { createExampleItem, exampleMoney } from "../../order/exampleOrder.ts";
import { ExampleTicket } from "../ExampleTicket.tsx";

/**
 * Without as const the status would widen to string and no longer fit the item's type.
 */
const refunded = { refundStatus: "Refunded" } as const;

/**
 * Totals are set by hand beside the items: the refunded popcorn of 7.5 goes with a price of 0 and
 * 7.5 refunded.
 */
export const completedOrderExamples = {
  "Soon before the film": <ExampleTicket />,
  "In some days, with long names": (
    <ExampleTicket startsIn={5000} film={exampleFilms.steamer} siteId="kurhaus" />
  ),
  "Admitted, with food added later, and out of date": (
    <ExampleTicket
      startsIn={0.9}
      childOrders={[{}, { items: [createExampleItem("lemonade", 4.5)] }]}
      query={{ status: "offline" }}
    />
  ),
  Refunded: (
    <ExampleTicket
      order={{
        showtimes: [],
        items: [createExampleItem("popcorn", 7.5, refunded)],
        totalPrice: exampleMoney(0),
        totalRefunded: exampleMoney(7.5),
        amountSaved: exampleMoney(0),
      }}
    />
  ),
  "From the gift shop": (
    <ExampleTicket
      order={{
        type: "GiftShop",
        showtimes: [],
        items: [createExampleItem("napkins", 12)],
        totalPrice: exampleMoney(12),
        amountSaved: exampleMoney(0),
      }}
    />
  ),
};
