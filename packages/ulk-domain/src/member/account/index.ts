export { createMemberPasswordResetCode } from "./createMemberPasswordResetCode.ts";
export { deleteMember } from "./deleteMember.ts";
export { getLastValidatedEmail } from "./emailAvailability.ts";
export {
  getClub,
  getClubLevel,
  getCustomPreference,
  getCustomPreferences,
  getLoyaltyFilm,
  getLoyaltyGenres,
  getLoyaltyItem,
  getLoyaltyItemClassGroup,
  getLoyaltyShowtime,
  getLoyaltySite,
  getLoyaltySites,
  getLoyaltyTicketType,
  getSubscription,
} from "./loyaltyRecords.ts";
export { getBalanceMonetaryValue, getBalanceType, getPrimaryBalance } from "./memberBalances.ts";
export {
  getMemberPaymentCards,
  getMemberTicketRedemptionCard,
  loadMemberPaymentCards,
  loadMemberTicketRedemptionCards,
} from "./memberCards.ts";
export {
  getMember,
  getMemberCards,
  getMemberFriend,
  getMemberPhoto,
  getMemberPreferredSiteIds,
  getPrimaryCard,
} from "./memberDetails.ts";
export {
  getMemberHash,
  getMemberRewards,
  getReward,
  getUnexpiredMemberRewards,
  loadMemberRewardAvailabilities,
  loadMemberRewards,
} from "./memberRewards.ts";
export {
  getCurrentSubscription,
  getFutureSubscription,
  hasRecurringSubscription,
  hasSubscriptions,
} from "./memberSubscriptions.ts";
export {
  areMemberTransactionsLoaded,
  clearMemberTransactions,
  getMemberTransactions,
  getTransactionBalance,
  hasMoreMemberTransactions,
  loadFirstMemberTransactions,
  loadMoreMemberTransactions,
} from "./memberTransactions.ts";
export { getDaysUntilExpiry, getRewardTags, sortMemberRewards } from "./memberRewardOrder.ts";
export {
  getCardLastFourDigits,
  getPaymentCardStatus,
  MemberPaymentCardStatus,
} from "./paymentCardStatus.ts";
export { refreshMember } from "./refreshMember.ts";
export { removeMemberPaymentCard } from "./removeMemberPaymentCard.ts";
export {
  updateMemberEmail,
  updateMemberPassword,
  updateMemberUsername,
} from "./updateMemberCredentials.ts";
export { updateMemberPersonalDetails } from "./updateMemberPersonalDetails.ts";
export { getWatchlistFilmIds, getWatchlistFilms, loadWatchlistFilms } from "./watchlist.ts";
export { addFilmToWatchlist, removeFilmFromWatchlist } from "./watchlistActions.ts";
