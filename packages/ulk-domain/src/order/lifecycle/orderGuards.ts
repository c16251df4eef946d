import { OrderError, OrderErrorCode } from "../../errors/OrderError.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { isStandardOrder, isStandardOrGiftShopOrder } from "./orderKinds.ts";

type MaybeOrder = Readonly<Order> | undefined;

/** Each guard gives the order back, or fails with the task in its message: "Cannot set customer". */
export const assertOrderCreated = (order: MaybeOrder, task: string): Readonly<Order> => {
  if (!order)
    throw new OrderError(OrderErrorCode.OrderNotCreated, `${task}. Order has not been created.`);
  return order;
};

/** For after an answer: the guest may have given the order up meanwhile, and begun another. */
export const assertOrderStillCreated = (order: MaybeOrder, orderId: string, task: string) =>
  assertOrderCreated(order?.id === orderId ? order : undefined, task);

export const assertOrderNotCreated = (order: MaybeOrder, task: string): undefined => {
  if (order)
    throw new OrderError(
      OrderErrorCode.OrderAlreadyCreated,
      `${task}. Order has already been created.`,
    );
};

const assertKind =
  (isOfKind: (order: MaybeOrder) => boolean) =>
  (order: MaybeOrder, task: string): Readonly<Order> => {
    const created = assertOrderCreated(order, task);
    if (!isOfKind(created))
      throw new OrderError(
        OrderErrorCode.InvalidOrderType,
        `${task}. Order type '${created.type}' is not supported.`,
      );
    return created;
  };

export const assertStandardOrder = assertKind(isStandardOrder);

export const assertStandardOrGiftShopOrder = assertKind(isStandardOrGiftShopOrder);
