import { runInAction } from "mobx";
import { createNotLoaded } from "../../stores/loadable.ts";
import { stores } from "../../stores/stores.ts";
import { stopCookieChecks } from "./checkCookieSignIn.ts";
import { announceSessionEvent } from "./sessionEvents.ts";

/** Everything that signing out ends on the device. Waits for no server. */
export const forgetMember = (event: "signedOut" | "refused") => {
  stores.loyaltyTemporary.reset();
  stores.loyalty.reset();
  runInAction(() => {
    stores.salesData.data.subscriptionBillingOptionsById = createNotLoaded();
  });
  stopCookieChecks();
  void announceSessionEvent(event);
};

/**
 * To be called when somebody has signed in: a session that ended by itself has left its member's
 * data behind. Loads that were begun for that member no longer end in the stores.
 */
export const forgetEarlierMember = () =>
  runInAction(() => {
    const { isMemberSignedIn } = stores.loyaltyTemporary.data;
    stores.loyaltyTemporary.reset();
    stores.loyaltyTemporary.data.isMemberSignedIn = isMemberSignedIn;
    stores.orderTemporary.data.payments.maximumMemberBalancePayment = undefined;
    stores.loyalty.data.memberHash = undefined;
    stores.loyalty.data.memberWatchlistFilmsById = createNotLoaded();
  });
