import { GenericErrorCode } from "../../errors/DomainError.ts";
import { OrderError } from "../../errors/OrderError.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import type { OrderPart } from "../../stores/orderStates.ts";
import { checkParentOrderRefunded } from "../contents/refundedParentOrder.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { assertOrderStillCreated } from "../lifecycle/orderGuards.ts";
import { findIncompleteShowtime } from "../seats-and-tickets/findIncompleteShowtime.ts";
import { correctOrder } from "../totals/correctOrder.ts";

/**
 * To be called in each order action that pays or completes, before it does. The guest must pay for
 * what they see, and only if they can get it. Something else may have been saved since: on a bad
 * network, a repeated request arrives late and undoes later changes. Then the action fails, and the
 * guest sees the order as it is.
 */
export const assertOrderReady = async (
  { id }: Readonly<Order>,
  task: string,
  ...ignored: OrderPart[]
) => {
  const [response, isForRefunded] = await Promise.all([
    ulkapiClient.instance.v1.orders.getById(id),
    checkParentOrderRefunded(),
  ]);
  assertOrderStillCreated(getOrder(), id, task);
  const isChanged = correctOrder(response, ...ignored).length > 0;
  if (!isChanged && !isForRefunded && !findIncompleteShowtime(response.order)) return;
  const problem = isChanged
    ? "The order has changed."
    : "Its seats and tickets don't match, or the tickets that it adds food to are refunded.";
  throw new OrderError(GenericErrorCode.InvalidState, `${task}. ${problem}`);
};

/** Whether nothing was paid or completed because the guest has to look at the order again. */
export const isOrderNotReadyError = (error: unknown) =>
  error instanceof OrderError && error.errorCode === GenericErrorCode.InvalidState;
