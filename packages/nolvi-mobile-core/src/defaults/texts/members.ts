/** The headings and buttons without which members can't find their way. All other texts are the chain's. */
export const memberTexts = {
  general: {
    pages: {
      signInOrSignUp: {
        heading: "Sign in or sign up",
        signInTabLabel: "Sign in",
        signUpTabLabel: "Sign up",
        signInProceedButtonLabel: "Sign in",
        signUpProceedButtonLabel: "Sign up",
        passwordResetButtonLabel: "Forgot your password?",
      },
      memberAccount: {
        heading: "My account",
        memberDetailsNavigationLabel: "My details",
        cardWalletNavigationLabel: "Card wallet",
        pastOrdersNavigationLabel: "Bookings and transactions",
        viewAllRewardsButtonLabel: "View all rewards",
        signOutButtonLabel: "Sign out",
      },
    },
  },
  signIn: {},
  signUp: { omnichannel: { signUpForm: {} } },
  memberDetails: {
    pages: { updateMemberDetails: { updateMemberDetailsFormHeading: "My details" } },
    omnichannel: { updateMemberDetailsForm: { submitButtonLabel: "Save my details" } },
  },
  memberRewards: { pages: { memberRewards: { heading: "My rewards" } } },
  memberWatchlist: { pages: { memberWatchlist: { heading: "My watchlist" } } },
  memberBookingsAndTransactions: {
    pages: {
      memberBookingsAndTransactions: {
        heading: "Bookings and transactions",
        upcomingBookingsTabLabel: "Upcoming",
        allTransactionsTabLabel: "All transactions",
      },
    },
  },
  memberCardWallet: {
    pages: {
      memberCardWallet: {
        heading: "Card wallet",
        cancelAddingCardWarningHeading: "Leave without the card?",
        cancelAddingCardWarningDescription: "Your card is not in your wallet yet.",
      },
    },
  },
};
