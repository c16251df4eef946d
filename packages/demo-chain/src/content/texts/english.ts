/*
 * Gathers the English texts of one chain into a single object, grouped by area of the app. Groups
 * that depend on the chain are built by functions from its name or addresses, while the others are
 * imported constants, so repeated calls hand out the same objects for those and a change to one
 * would show in all results.
 */
import { livingTicket, transaction } from "./completedOrders.ts";
import { general, memberOverview } from "./memberAccount.ts";
import { memberCardWallet } from "./memberCardWallet.ts";
import { memberDetails } from "./memberDetails.ts";
import { memberBookingsAndTransactions, memberRewards, memberWatchlist } from "./memberLists.ts";
import { browsing, foodAndBeverage, sites, tickets } from "./ordering.ts";
import { passwordReset, signIn, signUp } from "./signIn.ts";
import type { Texts } from "./texts.ts";

/**
 * Only the chain name varies here. The film title placeholders are in plain quotes, so they stay
 * in the text as written and are not filled when this runs.
 */
const shared = (chainName: string) => ({
  shared: {
    components: {
      appBar: {
        memberNotSignedInButtonAriaLabel: "Sign in or sign up",
        memberSignedInButtonAriaLabel: "View my details",
      },
      general: {
        signInBannerDescription: "Sign in to earn points & get access to special rewards!",
      },
    },
    omnichannel: {
      context: {
        cinemaChainName: chainName,
        componentErrorTitle: "This can't be shown at the moment.",
        loyalty: {
          memberFilmWatchlist: {
            addToWatchlistButtonLabel: "Add to watchlist",
            removeFromWatchlistButtonLabel: "Remove from watchlist",
            failedToAddFilmToWatchlistTitle: "Not on your watchlist",
            failedToAddFilmToWatchlistMessage: "We could not add ${filmTitle}. Please try again.",
            failedToRemoveFilmFromWatchlistTitle: "Still on your watchlist",
            failedToRemoveFilmFromWatchlistMessage:
              "We could not remove ${filmTitle}. Please try again.",
          },
        },
      },
    },
  },
});

interface Addresses {
  /**
   * Goes into two groups, the order's terms label and the sign-up texts, so both get the same
   * address.
   */
  terms: string;
  /**
   * Used for the ticket texts only.
   */
  houseRules: string;
}

/** Texts that the app doesn't have, words differently, or expects in the chain's content. */
export const englishTexts = (chainName: string, addresses: Addresses): Texts => ({
  shared: shared(chainName),
  browsing,
  sites,
  foodAndBeverage,
  tickets: tickets(addresses.houseRules),
  transaction: transaction(addresses.terms),
  livingTicket,
  loyalty: {
    general,
    signIn,
    signUp: signUp(addresses.terms),
    passwordReset,
    memberOverview,
    memberRewards,
    memberWatchlist,
    memberBookingsAndTransactions,
    memberCardWallet,
    memberDetails,
  },
});
