export { countCompletedOrderForAppRating, promptForAppRating } from "./appRating.ts";
export {
  changeStoredOrders,
  isOrderKept,
  readStoredOrders,
  watchStoredOrders,
} from "./completedOrderRecords.ts";
export type { StoredOrder } from "./completedOrderRecords.ts";
export { ensureLocalStorage } from "./ensureLocalStorage.ts";
export { readJsonStorageEntry } from "./jsonStorageEntry.ts";
export {
  getDeviceLanguageTag,
  getUserPreferredLanguageTag,
  readDeviceLanguageTag,
  setUserPreferredLanguageTag,
} from "./languageTags.ts";
export { getLoyaltyAuthToken, setLoyaltyAuthToken } from "./loyaltyAuthToken.ts";
export { canSeeOtherTabs, holdInThisTab, runUnlessHeld } from "./tabLocks.ts";
export { changePreference, getPreference, setPreference } from "./preferences.ts";
export { PersistentStorageKeys, SessionStorageKeys } from "../storageKeys.ts";
export {
  isDeviceOffline,
  isKnownToBeOffline,
  subscribeToNetworkStatus,
  useIsOffline,
  watchNetworkStatus,
} from "./networkStatus.ts";
export {
  hideKeyboard,
  useIsKeyboardVisible,
  useKeyboardHeight,
  watchKeyboard,
} from "./keyboard.ts";
export { getPlatform, isAndroid, isIos } from "./platform.ts";
export { wipeAllData, wipeWebStorage } from "./wipeData.ts";
export { exitApp, watchAppState } from "./app.ts";
export { openInAppBrowser, openInSystemBrowser } from "./openAddress.ts";
export { openWallet } from "./openWallet.ts";
export { openAppStore } from "./openAppStore.ts";
export { hideSplashScreen } from "./splashScreen.ts";
export {
  getHasRequestedNotificationPermissions,
  requestNotificationPermission,
  setHasRequestedNotificationPermissions,
} from "./notificationPermission.ts";
export { enableTrailerFullscreen } from "./enableTrailerFullscreen.ts";
export {
  areRemindersAllowed,
  cancelReminders,
  scheduleReminders,
  watchReminderTaps,
} from "./reminders.ts";
export type { Reminder } from "./reminders.ts";
export { addEventToCalendar, calendarEventCancelled } from "./calendar.ts";
export { addPassesToWallet } from "./walletPasses.ts";
export {
  PaymentView,
  PaymentViewEvent,
  PaymentViewLogLevel,
  PaymentViewStatusBarStyle,
  PaymentViewType,
} from "./payment-view/PaymentView.ts";
export type {
  PaymentCompleteResponse,
  PaymentViewLogEntry,
  PaymentViewTheme,
  PaymentViewTranslations,
} from "./payment-view/PaymentView.ts";
