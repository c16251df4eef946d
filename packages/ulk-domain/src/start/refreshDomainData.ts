import { runInAction } from "mobx";
import { startRetry } from "../http/retries.ts";
import { isMemberSignedIn } from "../member/session/isMemberSignedIn.ts";
import { expireLoaded } from "../stores/loadable.ts";
import { stores } from "../stores/stores.ts";

/** Kinds of loaded data. The member's data only counts while they are signed in. */
export interface RefreshedData {
  browsing?: boolean;
  salesData?: boolean;
  seating?: boolean;
  bookingsAndTransaction?: boolean;
  cardWallet?: boolean;
  loyaltyMember?: boolean;
}

/** Until something is loaded again, all that guests see is from before their refresh. */
let isAwaited = false;
let hasToBeTold = false;

export const isRefreshAwaited = () => isAwaited;

/** To be called when something that was there before has been loaded again. */
export const endRefresh = () => {
  isAwaited = false;
};

/** Whether guests have to be told that what they have refreshed can't be loaded: once for each refresh. */
export const takeRefreshFailure = () => {
  const isNew = hasToBeTold;
  hasToBeTold = false;
  return isNew;
};

/** For guests who haven't had the time to read it. */
export const returnRefreshFailure = () => {
  hasToBeTold = true;
};

/** Pages that ask for this data again load it from the server. Until then they show what is there. */
export const refreshDomainData = (data: RefreshedData) =>
  runInAction(() => {
    startRetry();
    isAwaited = true;
    hasToBeTold = true;
    const { browsing, salesData, seating, loyalty, loyaltyTemporary } = stores;
    // Films show whether they are on the member's watchlist.
    if (data.browsing) expireLoaded([browsing.data, loyalty.data.memberWatchlistFilmsById]);
    if (data.salesData) expireLoaded(salesData.data);
    if (data.seating) expireLoaded(seating.data);
    if (!isMemberSignedIn()) return;
    const { memberJourneys, memberTransactions, memberPaymentCards } = loyaltyTemporary.data;
    if (data.bookingsAndTransaction) expireLoaded([memberJourneys, memberTransactions]);
    if (data.cardWallet) expireLoaded(memberPaymentCards);
    if (data.loyaltyMember) expireLoaded([loyaltyTemporary.data, loyalty.data]);
  });
