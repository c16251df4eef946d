import { mobileCoreLogger } from "../logs/loggers.ts";
import { PersistentStorageKeys } from "../storageKeys.ts";
import { isNativePlatform } from "./platform.ts";
import { changePreference, getPreference, removePreference } from "./preferences.ts";

/** Counts the orders since the last prompt. */
const key = PersistentStorageKeys.appRatingPromptOrderCount;

/** So many orders lead to a prompt. */
const appRatingPromptOrderCount = 3;

/** To be called when a completed order has been stored on the phone. */
export const countCompletedOrderForAppRating = () =>
  changePreference<number>(key, (count = 0) => count + 1);

/** Whether it is shown is up to the phone, which doesn't tell. Browsers have none. */
const showPrompt = async () => {
  if (!isNativePlatform()) return;
  const { AppReview } = await import("@capawesome/capacitor-app-review");
  await AppReview.requestReview();
};

const logFailure = (error: unknown) =>
  mobileCoreLogger.error("Failed to prompt for app rating.", error);

/** Invites the guest to rate the app in its store, once they have used it a few times. */
export const promptForAppRating = async () => {
  try {
    const count = (await getPreference<number>(key)) ?? 0;
    if (count < appRatingPromptOrderCount) return;
    mobileCoreLogger.info("Prompting for app rating.");
    showPrompt().catch(logFailure);
    await removePreference(key);
  } catch (error) {
    logFailure(error);
  }
};
