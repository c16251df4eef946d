import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { defaultOrderSelections } from "../../stores/OrderSelections.ts";
import { stores } from "../../stores/stores.ts";
import { assertOrderCreated } from "./orderGuards.ts";
import { runOrderAction } from "./runOrderAction.ts";
import { storeOrderAnswer } from "./storeOrderAnswer.ts";

/** Reloads the order from the server and discards unsaved selections. */
export const reloadOrder = async (clearSelections = true) => {
  const { order } = await runOrderAction({
    name: "reload-in-progress-order",
    task: "Cannot reload in progress order",
    guard: assertOrderCreated,
    call: ({ id }) => ulkapiClient.instance.v1.orders.getById(id),
    store: (response) => {
      storeOrderAnswer(response);
      if (clearSelections) stores.order.data.selections = defaultOrderSelections;
    },
  });
  return order;
};
