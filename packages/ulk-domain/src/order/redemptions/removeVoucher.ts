/*
 * Takes a voucher off the order in progress. The work goes through runOrderAction, which gets each
 * step as a callback: the check, the request, the search for a result and the change to the
 * stores. Deal vouchers take the same way after one more check of their own.
 */
import { GenericErrorCode } from "../../errors/DomainError.ts";
import { OrderError, OrderErrorCode } from "../../errors/OrderError.ts";
import { RemoveVoucherErrorCode } from "../../sales-api/contract/errors/orders.ts";
import { ignoreNotFound } from "../../sales-api/failures.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { stores } from "../../stores/stores.ts";
import { assertIds } from "../../validation/assertIds.ts";
import { getDealVouchers, getOrderVouchers } from "../contents/orderVouchers.ts";
import { assertOrderCreated } from "../lifecycle/orderGuards.ts";
import { runOrderAction } from "../lifecycle/runOrderAction.ts";

export const removeVoucher = async (voucherId: string) => {
  const task = "Cannot remove voucher";
  await runOrderAction({
    name: "remove-order-voucher",
    task,
    guard: assertOrderCreated,
    check: () => {
      assertIds(task, { voucherId });
      if (!getOrderVouchers().some(({ id }) => id === voucherId))
        throw new OrderError(
          GenericErrorCode.InvalidArgument,
          `${task}. Cannot find voucher with ID '${voucherId}'.`,
        );
    },
    // On a bad network, an earlier attempt may have removed it and only its response was lost.
    call: (order): Promise<unknown> =>
      ulkapiClient.instance.v1.orders.vouchers.remove(order.id, voucherId).catch(ignoreNotFound),
    // Gives true once the order no longer lists the voucher, also when it lists none at all. While
    // the voucher is still there, `|| undefined` turns the false into undefined, so false is never
    // returned.
    findResult: ({ order }): unknown =>
      order.vouchers.every(({ id }) => id !== voucherId) || undefined,
    errorCodes: { [RemoveVoucherErrorCode.AlreadyInUse]: OrderErrorCode.VoucherAlreadyInUse },
    // The order is replaced by a copy with the shorter list, while the map of redemption details
    // is changed in place.
    store: () => {
      const { data } = stores.order;
      const vouchers = getOrderVouchers().filter(({ id }) => id !== voucherId);
      data.order = { ...assertOrderCreated(data.order, task), vouchers };
      data.orderVoucherRedemptionDetailsById.delete(voucherId);
    },
  });
};

export const removeDealVoucher = async (voucherId: string) => {
  // A voucher outside the deal vouchers is refused here even if the order has it.
  if (!getDealVouchers().some(({ id }) => id === voucherId))
    throw new OrderError(
      GenericErrorCode.InvalidState,
      "Cannot remove this deal voucher. Order does not contain this deal voucher.",
    );
  await removeVoucher(voucherId);
};
