import { runInAction } from "mobx";
import { stores } from "../../stores/stores.ts";

/** What the guest has typed about the customer and not saved yet. It ends with the order. */
export const getTypedCustomerDetails = () => stores.orderTemporary.data.typedCustomerDetails;

export const setTypedCustomerDetails = (details: Readonly<Record<string, string | boolean>>) =>
  runInAction(() => {
    stores.orderTemporary.data.typedCustomerDetails = details;
  });

export const hasTypedCustomerDetails = () => Object.keys(getTypedCustomerDetails()).length > 0;
