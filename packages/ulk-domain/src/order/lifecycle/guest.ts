import { runInAction } from "mobx";
import { getLanguageTag } from "../../language/languageTag.ts";
import type { OrderCustomer } from "../../sales-api/contract/orders.ts";
import { createGuestState } from "../../stores/orderStates.ts";
import type { GuestState } from "../../stores/orderStates.ts";
import { selector } from "../../stores/selector.ts";
import { stores } from "../../stores/stores.ts";
import { getOrderId, hasOrderCustomer } from "./currentOrder.ts";

// What guests say about themselves is theirs, not the order's: it goes with them to their next one.

const setGuest = (guest: Partial<GuestState>) =>
  runInAction(() => void Object.assign(stores.guest.data, guest));

/** Who the guest is, as they have saved it with an order; undefined if that was only a member's record. */
export const getSaidCustomer = selector((): OrderCustomer | undefined => {
  const { customer } = stores.guest.data;
  // Since then they may have chosen another language.
  return customer && { ...customer, preferences: { languageTag: getLanguageTag() } };
});

export const setSaidCustomer = (customer: OrderCustomer) => setGuest({ customer });

/** What the guest has typed about themselves and not saved yet. */
export const getTypedCustomerDetails = () => stores.guest.data.typedDetails;

export const setTypedCustomerDetails = (typedDetails: GuestState["typedDetails"]) =>
  setGuest({ typedDetails });

export const hasTypedCustomerDetails = () => Object.keys(getTypedCustomerDetails()).length > 0;

export const hasDeclinedTip = () => stores.guest.data.hasDeclinedTip;

export const setHasDeclinedTip = (isDeclined: boolean) => setGuest({ hasDeclinedTip: isDeclined });

/** To be called when an order is completed. Until the next purchase, food for its ticket has the same customer. */
export const endGuestWithOrder = (orderId: string) => setGuest({ lastOrderId: orderId });

/** Whether the order in progress has, or is about to get, anything that the guest has said. */
const isOrderPersonal = () => hasOrderCustomer() || hasTypedCustomerDetails() || hasDeclinedTip();

/**
 * To be called when somebody signs in or out: it may be another person who orders next. Only the order in progress
 * keeps its customer, and what is typed in its form. What is said from then on may build on these, so it ends with
 * that order, too.
 */
export const changeGuest = () => {
  const lastOrderId = isOrderPersonal() ? getOrderId() : undefined;
  setGuest(lastOrderId ? { customer: undefined, lastOrderId } : createGuestState());
};

/** To be called when a purchase begins, with the ticket that it adds food to. */
export const forgetFormerGuest = (parentOrderId: string | undefined) => {
  const { lastOrderId } = stores.guest.data;
  if (lastOrderId && lastOrderId !== parentOrderId && lastOrderId !== getOrderId())
    setGuest(createGuestState());
};
