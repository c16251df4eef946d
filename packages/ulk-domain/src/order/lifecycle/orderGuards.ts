import { OrderError, OrderErrorCode } from "../../errors/OrderError.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { isStandardOrder, isStandardOrGiftShopOrder } from "./orderKinds.ts";

type MaybeOrder = Readonly<Order> | undefined;

/** Each guard returns the order or throws. The task begins the message: "Cannot set customer". */
export const assertOrderCreated = (order: MaybeOrder, task: string): Readonly<Order> => {
  if (!order)
    throw new OrderError(OrderErrorCode.OrderNotCreated, `${task}. Order has not been created.`);
  return order;
};

/** For use after a request: meanwhile the guest may have abandoned the order or started another. */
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
