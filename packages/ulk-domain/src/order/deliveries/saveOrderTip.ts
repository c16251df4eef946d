import { logger } from "../../logger/logger.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";
import { assertStandardOrder } from "../lifecycle/orderGuards.ts";
import { runOrderAction } from "../lifecycle/runOrderAction.ts";
import { markAsKnown, storeOrderAnswer } from "../lifecycle/storeOrderAnswer.ts";
import { getOrderTip, getOrderTipAmount } from "./tipAmounts.ts";

const sendTip = (
  name: "save-order-tip" | "remove-order-tip",
  task: string,
  amount: number,
  onStored = () => {},
) =>
  runOrderAction({
    name,
    task,
    guard: assertStandardOrder,
    call: ({ id }) => ulkapiClient.instance.v1.orders.tip.set(id, { amount }),
    findResult: (response) =>
      (response.order.tip?.amount.valueIncludingTax ?? 0) === amount ? response : undefined,
    store: (response) => {
      storeOrderAnswer(response);
      markAsKnown();
      onStored();
    },
  });

/** Removes the tip from the order, and the guest's selection. */
const removeOrderTip = async () => {
  const task = "Cannot remove order tip";
  const order = assertStandardOrder(getOrder(), task);
  if (getOrderSelections().tip) updateOrderSelections({ tip: undefined });
  if (order.tip?.amount.valueIncludingTax) await sendTip("remove-order-tip", task, 0);
  else logger.debug(`${task}. Order does not contain a tip.`);
};

/** Saves the tip if it differs from the order's. */
export const saveOrderTip = async () => {
  const task = "Cannot save order tip";
  const order = assertStandardOrder(getOrder(), task);
  const tip = getOrderTip();
  const amount = getOrderTipAmount()?.valueIncludingTax;
  if (amount === undefined) await removeOrderTip();
  else if (amount === (order.tip?.amount.valueIncludingTax ?? 0)) {
    logger.debug(`${task}. Tip is already in sync with the API.`);
    // The response that was lost may have been to this one.
    markAsKnown();
  } else
    await sendTip("save-order-tip", task, amount, () => {
      // A suggested percentage stays a percentage when the guest changes the food.
      if (!getOrderSelections().tip) updateOrderSelections({ tip });
    });
};
