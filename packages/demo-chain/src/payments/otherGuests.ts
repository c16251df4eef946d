import { listIn, operations } from "../chain/operations.ts";
import { checkQuery, oneOf, optional, record, text } from "../chain/shapes.ts";
import { switchesOf } from "../chain/switches.ts";
import { allOrders, findOrder } from "../orders/orders.ts";
import { sellAtCounter } from "./counter.ts";
import { allPayments, openPayment, settlePayment } from "./webPayments.ts";

/** What can happen to an order in progress from outside. */
export const otherGuestControls = operations({
  "GET /demo/take-seats": ({ chain, query }) =>
    switchesOf(chain).oneAtATime(async () =>
      sellAtCounter(chain, text(query.get("showtimeId"), "showtimeId"), listIn(query, "seatIds")),
    ),

  "GET /demo/lock": ({ chain, query }) => {
    const { on } = checkQuery(query, record<{ on: string }>({ on: oneOf("true", "false") }));
    switchesOf(chain).setLock(on === "true");
    return { on };
  },

  "GET /demo/double-payments": ({ chain, query }) => {
    const { on } = checkQuery(query, record<{ on: string }>({ on: oneOf("true", "false") }));
    switchesOf(chain).allowsDoublePayments = on === "true";
    return { on };
  },

  "GET /demo/web-payments": ({ chain }) => allPayments(chain),

  /** The orders in progress and the completed ones, as the till has them. */
  "GET /demo/orders": ({ chain }) =>
    allOrders(chain).flatMap(({ order }) => findOrder(chain, order.id)?.order ?? []),

  /** Ends a payment on the web as its provider would; without an order, the last one that was started. */
  "GET /demo/settle-payment": ({ chain, query }) => {
    const { orderId, outcome } = checkQuery(
      query,
      record<{ orderId?: string; outcome: "Completed" | "Declined" }>({
        orderId: optional(text),
        outcome: oneOf("Completed", "Declined"),
      }),
    );
    return switchesOf(chain).oneAtATime(async () => {
      const payment = openPayment(chain, orderId);
      settlePayment(chain, payment, outcome);
      return { orderId: payment.orderId, status: payment.status };
    });
  },
});
