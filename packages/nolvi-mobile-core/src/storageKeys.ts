/** All storage keys of the app have the same prefix. */
export const storageKey = (name: string) => `WexelNolviMobile:${name}`;

/** Kept until the web view's process ends, also when the page reloads. */
export const SessionStorageKeys = {
  mobileLogs: storageKey("mobile-logs"),
  startupNotification: storageKey("startup-notification"),
  replacedRelease: storageKey("replaced-release"),
  lastSelectedFilmBusinessDate: storageKey("last-selected-film-business-date"),
  lastSelectedSiteBusinessDate: storageKey("last-selected-site-business-date"),
};

/** Kept until the app is removed, or cleared in the developer menu. */
export const PersistentStorageKeys = {
  mobileConfigOverride: storageKey("mobile-config-override"),
  siteIdByEventId: storageKey("site-id-by-event-id"),
  hasRequestedNotificationPermissions: storageKey("has-requested-notification-permissions"),
  visitedCompletedOrders: storageKey("visited-completed-orders"),
  userPreferredLanguageTag: storageKey("user-preferred-language-tag"),
  appVersion: storageKey("app-version"),
  cmsData: storageKey("mobile-cms-sales-channel-data"),
  /** In milliseconds since 1970, by the phone's clock. The page reads it before the app's code is there. */
  contentFreshUntil: storageKey("content-fresh-until"),
  /** Content that came too late for a start. */
  lateCmsData: storageKey("late-cms-data"),
  /** Which content the app is starting with for the first time, or has failed with, and since when. */
  contentOnTrial: storageKey("content-on-trial"),
  orderId: storageKey("order-id"),
  selectedSiteIds: storageKey("selected-site-ids"),
  appRatingPromptOrderCount: storageKey("app-rating-prompt-order-count"),
  completedOrderRecords: storageKey("completed-order-records"),
  loyaltyCompletedOrderRecords: storageKey("loyalty-completed-order-records"),
  /** Whether Home showed any when it was open last. */
  hasOrdersOrRewards: storageKey("has-orders-or-rewards"),
  loyaltyAuthToken: storageKey("loyalty-auth-token"),
  /** Older than the common prefix. */
  dataMigrationVersion: "nm-data-migration-version",
};
