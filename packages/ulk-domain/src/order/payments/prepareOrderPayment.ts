import { assertOrderCreated } from "../lifecycle/orderGuards.ts";
import { runOrderAction } from "../lifecycle/runOrderAction.ts";
import { assertOrderReady } from "./assertOrderReady.ts";

const task = "Cannot prepare order payment";

/**
 * To be called before the guest pays on a page of the web shop, which charges what the server has.
 * Fails if the guest sees another sum, and reloads the order.
 */
export const prepareOrderPayment = () =>
  runOrderAction({
    name: "prepare-order-payment",
    task,
    guard: assertOrderCreated,
    call: (order) => assertOrderReady(order, task),
    store: () => {},
  });
