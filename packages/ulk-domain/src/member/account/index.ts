export { createMemberPasswordResetCode } from "./createMemberPasswordResetCode.ts";
export { deleteMember } from "./deleteMember.ts";
export { getEmailAvailability, getLastValidatedEmail } from "./emailAvailability.ts";
export {
  getClub,
  getClubLevel,
  getCustomPreference,
  getCustomPreferences,
  getLoyaltyFilm,
  getLoyaltyGenre,
  getLoyaltyGenres,
  getLoyaltyItem,
  getLoyaltyItemClassGroup,
  getLoyaltyShowtime,
  getLoyaltySite,
  getLoyaltySites,
  getLoyaltyTicketType,
  getSubscription,
} from "./loyaltyRecords.ts";
export {
  getBalanceMonetaryValue,
  getBalanceType,
  getMemberBalances,
  getMemberPrimaryBalance,
  getPrimaryBalance,
  getPrimaryBalanceType,
} from "./memberBalances.ts";
export {
  getMemberPaymentCards,
  getMemberTicketRedemptionCard,
  getMemberTicketRedemptionCards,
  loadMemberPaymentCards,
  loadMemberTicketRedemptionCards,
} from "./memberCards.ts";
export {
  getClubMembership,
  getMember,
  getMemberCards,
  getMemberFriend,
  getMemberFriends,
  getMemberPersonalDetails,
  getMemberPhoto,
  getMemberPreferredSiteIds,
  getPrimaryCard,
  getPrimaryMemberCard,
} from "./memberDetails.ts";
export {
  clearMemberRewardAvailabilities,
  getMemberHash,
  getMemberReward,
  getMemberRewards,
  getReward,
  getUnexpiredMemberRewards,
  loadMemberRewardAvailabilities,
  loadMemberRewards,
} from "./memberRewards.ts";
export {
  getCurrentSubscription,
  getFutureSubscription,
  getMemberSubscriptions,
  hasRecurringSubscription,
  hasSubscriptions,
} from "./memberSubscriptions.ts";
export {
  areMemberTransactionsLoaded,
  clearMemberTransactions,
  getMemberTransactions,
  getTransactionBalance,
  hasMoreMemberTransactions,
  loadMemberTransactions,
  loadMoreMemberTransactions,
} from "./memberTransactions.ts";
export { getDaysUntilExpiry, getRewardTags, sortMemberRewards } from "./memberRewardOrder.ts";
export {
  getCardLastFourDigits,
  getPaymentCardStatus,
  MemberPaymentCardStatus,
} from "./paymentCardStatus.ts";
export { removeMemberPaymentCard } from "./removeMemberPaymentCard.ts";
export { switchSubscriptionToWexelPayment } from "./switchSubscriptionToWexelPayment.ts";
export {
  updateMemberEmail,
  updateMemberPassword,
  updateMemberUsername,
} from "./updateMemberCredentials.ts";
export { updateMemberPersonalDetails } from "./updateMemberPersonalDetails.ts";
export {
  getWatchlistFilmIds,
  getWatchlistFilms,
  isFilmInWatchlist,
  loadWatchlistFilms,
} from "./watchlist.ts";
export { addFilmToWatchlist, removeFilmFromWatchlist } from "./watchlistActions.ts";
