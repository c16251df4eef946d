import { runInAction } from "mobx";
import { createNotLoaded } from "../../stores/loadable.ts";
import { stores } from "../../stores/stores.ts";
import { stopCookieChecks } from "./checkCookieSignIn.ts";
import { beginSession } from "./isMemberSignedIn.ts";
import { announceSessionEvent } from "./sessionEvents.ts";

/** Clears all data of the member on the device, without waiting for the server. */
export const clearMember = (event: "signedOut" | "refused") => {
  beginSession();
  stores.loyaltyTemporary.reset();
  stores.loyalty.reset();
  runInAction(() => {
    stores.loyaltyTemporary.data.hasSessionEnded = event === "refused";
    stores.salesData.data.subscriptionBillingOptionsById = createNotLoaded();
  });
  stopCookieChecks();
  void announceSessionEvent(event);
};

/**
 * To be called after a sign-in: an expired session leaves its member's data behind. Loads still
 * running for that member no longer reach the stores.
 */
export const clearPreviousMember = () =>
  runInAction(() => {
    beginSession();
    const { isMemberSignedIn, hasSessionEnded } = stores.loyaltyTemporary.data;
    stores.loyaltyTemporary.reset();
    Object.assign(stores.loyaltyTemporary.data, { isMemberSignedIn, hasSessionEnded });
    stores.orderTemporary.data.payments.maximumMemberBalancePayment = undefined;
    stores.loyalty.data.memberHash = undefined;
    stores.loyalty.data.memberWatchlistFilmsById = createNotLoaded();
  });
