import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { defaultOrderSelections } from "../../stores/OrderSelections.ts";
import { stores } from "../../stores/stores.ts";
import { assertOrderCreated } from "./orderGuards.ts";
import { runOrderAction } from "./runOrderAction.ts";
import { markAsKnown, storeOrderAnswer } from "./storeOrderAnswer.ts";

/** Reloads the order from the server. Discards unsaved selections, and with them what the guest knows of the order. */
export const reloadOrder = async (clearSelections = true) => {
  const { order } = await runOrderAction({
    name: "reload-in-progress-order",
    task: "Cannot reload in progress order",
    guard: assertOrderCreated,
    call: ({ id }) => ulkapiClient.instance.v1.orders.getById(id),
    store: (response) => {
      storeOrderAnswer(response);
      if (clearSelections) {
        stores.order.data.selections = defaultOrderSelections;
        stores.orderTemporary.data.knownOrder = undefined;
      }
      // A voucher that was added may have made it cheaper.
      else markAsKnown();
    },
  });
  return order;
};
