/** The account page, and the texts that all member pages share. */
export const general = {
  omnichannel: {
    context: {
      defaultBalanceTypeName: "Points",
      defaultBalanceTypeUnitName: "points",
      memberBalanceFormat: "${units|n} ${unitName}",
      rewardExclusiveLabel: "Just for you",
      passwordRuleCheckerHelpText: "Password must contain:",
      passwordRuleMetAriaLabel: "met",
      passwordRuleNotMetAriaLabel: "not met",
      memberPhotoAltTextFormat: "Member photo for ${memberName}",
      memberRewardImageAltTextFormat: "Image for ${rewardName}",
    },
    memberContext: {
      failedToLoadDataTitle: "Sorry, something went wrong.",
      failedToLoadDataMessage: "We could not load your account.",
      failedToLoadDataRetryButtonLabel: "Try again",
    },
  },
  pages: {
    signInOrSignUp: { heading: "Sign in or sign up" },
    memberAccount: {
      upcomingOrdersCountHeading: "Upcoming orders: ${itemCount}",
      rewardsCountHeading: "Rewards: ${itemCount}",
      signOutGuardMessage: "An order you have not paid for yet will be cancelled.",
    },
  },
};

/**
 * Gives the texts for the card, the details and the balance of a member. The strings stand in
 * double quotes, so JavaScript leaves `${...}` in them as plain characters, and the names inside
 * must match the values that are filled in later. A part after a bar belongs to the placeholder
 * too: `|d|D MMM YYYY` sets the date pattern and has to stay inside the braces. With a level
 * "Gold" and a club "Film Club", `memberClubMembershipFormat` reads "Gold, Film Club".
 * `availableUnitsFormat` shows the bare value, without the unit name that `memberBalanceFormat`
 * adds.
 */
export const memberOverview = {
  omnichannel: {
    memberCard: {
      memberNameLabel: "Name",
      memberCardNumberLabel: "Card number",
      memberSinceLabel: "Member since",
      memberSinceDateFormat: "${membershipStartDate|d|D MMM YYYY}",
    },
    memberDetails: {
      memberClubMembershipLabel: "Member type",
      memberClubMembershipFormat: "${clubLevelName}, ${clubName}",
      viewCardButtonLabel: "View card",
    },
    memberBalance: {
      availableUnitsFormat: "${availableUnits}",
      monetaryValueFormat: "${monetaryValue|c}",
      expiringUnitsFormat: "${expiringUnits} expire on ${expiresAt|d|D MMM YYYY}",
      primaryValueFormat: "${primaryValue}",
      secondaryValueFormat: "${secondaryValue}",
    },
  },
};
