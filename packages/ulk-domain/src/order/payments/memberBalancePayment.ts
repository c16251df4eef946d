import { runInAction } from "mobx";
import { isMemberSignedIn } from "../../member/session/isMemberSignedIn.ts";
import { sumAmounts } from "../../money/money.ts";
import { toList } from "../../records/lists.ts";
import type { MaximumMemberBalanceResponse } from "../../sales-api/contract/payments.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { getCacheDuration } from "../../stores/loadWithCache.ts";
import { mergeById } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";
import { getMemberBalancePayment } from "../contents/orderPayments.ts";
import { isMemberBalancePayment } from "../lifecycle/paymentKinds.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import {
  assertOrderStillCreated,
  assertStandardOrGiftShopOrder,
} from "../lifecycle/orderGuards.ts";
import { runOrderAction } from "../lifecycle/runOrderAction.ts";
import { getOrderOutstandingAmount } from "../totals/orderTotal.ts";
import { assertOrderReady } from "./assertOrderReady.ts";
import { changePayments } from "./changePayments.ts";
import { assertPaymentArgument, memberBalancePaymentSchema } from "./paymentSchemas.ts";

/** How much of the order the signed-in member's balance can pay; undefined until loaded. */
export const getMaximumMemberBalancePayment = () =>
  isMemberSignedIn() ? stores.orderTemporary.data.payments.maximumMemberBalancePayment : undefined;

/** The most that the balance can pay now, including what it already pays. */
export const getUsableMemberBalance = () =>
  Math.min(
    sumAmounts(getOrderOutstandingAmount(), getMemberBalancePayment()?.value ?? 0),
    getMaximumMemberBalancePayment()?.maximumValue ?? 0,
  );

const loadTask = "Cannot load maximum member balance payment";

/**
 * Undefined for a member whose club has no balance. Isn't registered as an action of the order, which it
 * doesn't change: nobody has to wait for it.
 */
export const loadMaximumMemberBalancePayment = async () => {
  const { id } = assertStandardOrGiftShopOrder(getOrder(), loadTask);
  const maximum: MaximumMemberBalanceResponse | undefined =
    await ulkapiClient.instance.v1.orders.payments.memberBalance.getMaximum(id);
  assertOrderStillCreated(getOrder(), id, loadTask);
  if (!maximum) return undefined;
  const { payment, relatedData } = maximum;
  runInAction(() => {
    stores.orderTemporary.data.payments.maximumMemberBalancePayment = payment;
    mergeById(
      stores.loyalty.data.balanceTypesById,
      toList(relatedData.balanceType),
      getCacheDuration("member"),
    );
  });
  return payment;
};

const setTask = "Cannot set order member balance payment";

/** Replaces an earlier payment from the member's balance. */
export const setMemberBalancePayment = (request: { value?: number }) =>
  runOrderAction({
    name: "set-order-member-balance-payment",
    task: setTask,
    guard: assertStandardOrGiftShopOrder,
    check: () =>
      assertPaymentArgument(
        request,
        memberBalancePaymentSchema,
        "OrderMemberBalancePaymentUpdate",
        "Cannot set order member balance payment. Request is invalid.",
      ),
    prepare: (order) => assertOrderReady(order, setTask),
    call: ({ id }) => ulkapiClient.instance.v1.orders.payments.memberBalance.set(id, request),
    findResult: ({ order }, before) => {
      const payment = order.payments.find(isMemberBalancePayment);
      const isMade =
        request.value === undefined
          ? payment?.value !== before.payments.find(isMemberBalancePayment)?.value
          : payment?.value === request.value;
      return isMade ? payment : undefined;
    },
    // Another order of the member may have reserved the points, such as one on another phone.
    repair: () => void loadMaximumMemberBalancePayment().catch(() => {}),
    store: (payment) => changePayments(isMemberBalancePayment, payment),
  });
