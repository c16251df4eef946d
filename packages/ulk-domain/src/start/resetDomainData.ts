import { runInAction } from "mobx";
import { rememberFilmFilters } from "../filters/refreshedFilters.ts";
import { startRetry } from "../http/retries.ts";
import { isMemberSignedIn } from "../member/session/isMemberSignedIn.ts";
import { keepUnsavedLineRecords } from "../order/contents/keepUnsavedLineRecords.ts";
import { createNotLoaded, LoadingState } from "../stores/loadable.ts";
import { stores } from "../stores/stores.ts";

/** Kinds of loaded data. The member's data is only cleared while they are signed in. */
export interface ResetData {
  browsing?: boolean;
  salesData?: boolean;
  seating?: boolean;
  bookingsAndTransaction?: boolean;
  cardWallet?: boolean;
  loyaltyMember?: boolean;
}

/** The films of the watchlist came with it: those that are over are in no other list. */
const reloadWatchlist = () => {
  const { memberWatchlistFilmsById: watchlist } = stores.loyalty.data;
  if (watchlist.loadingState === LoadingState.Success)
    watchlist.change({ loadingState: LoadingState.NotLoaded });
};

const resetMemberData = ({ bookingsAndTransaction, cardWallet, loyaltyMember }: ResetData) => {
  const { loyalty, loyaltyTemporary } = stores;
  if (bookingsAndTransaction) {
    loyaltyTemporary.data.memberJourneys = { current: createNotLoaded(), past: createNotLoaded() };
    loyaltyTemporary.data.memberTransactions = createNotLoaded();
  }
  if (cardWallet) loyaltyTemporary.data.memberPaymentCards = createNotLoaded();
  if (loyaltyMember) {
    loyaltyTemporary.reset();
    loyaltyTemporary.data.isMemberSignedIn = true;
    loyalty.reset();
  }
};

/** Clears loaded data, so that pages load it again. The guest's choices stay. */
export const resetDomainData = (data: ResetData) =>
  runInAction(() => {
    startRetry();
    const { browsing, salesData, seating } = stores;
    if (data.browsing) {
      rememberFilmFilters();
      const { selectedSiteIds } = browsing.data;
      browsing.reset();
      browsing.data.selectedSiteIds = selectedSiteIds;
      reloadWatchlist();
    }
    if (data.salesData) keepUnsavedLineRecords(() => salesData.reset());
    if (data.seating) seating.reset();
    if (isMemberSignedIn()) resetMemberData(data);
  });
