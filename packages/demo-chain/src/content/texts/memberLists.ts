/**
 * Supplies the texts for a member's rewards, watchlist and transactions, with a page heading and a
 * list section for each. `failedToLoad` returns the title and message for a failed load, and the
 * three lists spread it first. Its argument lands in mid-sentence, so it should be a lower-case
 * phrase without a full stop: "your rewards" gives "We could not load your rewards. Pull down to
 * try again."
 */
const failedToLoad = (what: string) => ({
  failedToLoadDataTitle: "Sorry, something went wrong.",
  failedToLoadDataMessage: `We could not load ${what}. Pull down to try again.`,
});

/**
 * The percentage format adds its own sign, so 10 becomes "10% off". The two price formats add no
 * currency, so the value put in must already carry it.
 */
export const memberRewards = {
  pages: { memberRewards: { heading: "My rewards" } },
  omnichannel: {
    memberRewardList: {
      ...failedToLoad("your rewards"),
      modalHelpText: "It waits for you where you order food and drink.",
      modalActionButtonLabel: "View showtimes",
      availableRewardQuantityFormat: "${quantity} remaining",
      expiryCountdownFormat: "Days left: ${days}",
      expiryDateFormat: "Expires ${expiryDate|d|DateLong}",
      percentageOffDiscountFormat: "${discount}% off",
      priceOffDiscountFormat: "${discount} off",
      specialPriceDiscountFormat: "Now ${price}",
      noRewardsErrorTitle: "No rewards yet",
      noRewardsErrorMessage: "They come with your points: see a film, and look here again.",
      actionButtonLabel: "View all rewards",
    },
  },
};

/**
 * The trailer has its own failure title and retry label, apart from the texts for the list itself.
 */
export const memberWatchlist = {
  pages: { memberWatchlist: { heading: "My watchlist" } },
  omnichannel: {
    memberFilmWatchlist: {
      ...failedToLoad("your watchlist"),
      playTrailerButtonLabel: "Play trailer",
      failedToLoadTrailerTitle: "The trailer does not start.",
      failedToLoadTrailerRetryButtonLabel: "Retry",
      filmBookNowButtonLabel: "Book now",
      filmComingSoonButtonLabel: "Release date: ${releaseDate|d|DateShort}",
      filmAdvanceBookingSoonButtonLabel: "Sales start: ${startsAt|d|DateShort}",
      filmUnavailableButtonLabel: "No longer showing",
      emptyWatchlistTitle: "No films yet. Tap the bookmark on a film to keep it here.",
      emptyWatchlistActionButtonLabel: "Discover films",
      failedToRemoveFilm: "We could not remove the film from your watchlist. Please try again.",
    },
  },
};

/**
 * "Points earned" is fixed text and does not follow `defaultBalanceTypeName`; if points get
 * another name, change both.
 */
export const memberBookingsAndTransactions = {
  pages: {
    memberBookingsAndTransactions: { heading: "Bookings and transactions" },
  },
  omnichannel: {
    memberTransactionList: {
      ...failedToLoad("your transactions"),
      tableColumnDateHeaderLabel: "Date",
      tableColumnDetailsHeaderLabel: "Details",
      tableColumnBalanceEarnedHeaderLabel: "Points earned",
      tableColumnPaymentHeaderLabel: "Payment",
      buttonLoadMoreLabel: "Load more",
      noTransactionsTitle: "Nothing bought yet",
      noTransactionsMessage: "Your tickets, food and drink will be listed here.",
    },
  },
};
