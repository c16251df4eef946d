/*
 * Works out when the stored content expires and formats that time for display. A copy aged 10
 * minutes with a duration of 30 has 20 minutes left, which are added to the current time in
 * milliseconds.
 */
import {
  CacheDurationMinutes,
  cmsCacheAgeInMinutes,
  readStoredCmsData,
} from "nolvi-mobile-core/content";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { now } from "ulk-domain/records";
import { LoadingState } from "ulk-domain/stores";
import type { useI18n } from "ulk-ui/frame";

/** When the app asks for the chain's content again. Past for an old copy. */
export const getCmsCacheExpiry = async () => {
  try {
    const copy = await readStoredCmsData();
    if (copy?.loadingState !== LoadingState.Success) return undefined;
    const minutesLeft = CacheDurationMinutes.CmsData - cmsCacheAgeInMinutes(copy);
    return new Date(now() + minutesLeft * 60_000);
  } catch (error) {
    // A failed read is logged and gives the same result as no copy, so callers need no catch.
    mobileCoreLogger.error("Failed to get the CMS cache expiry time. ", error);
    return undefined;
  }
};

export const formatCmsCacheExpiry = (i18n: ReturnType<typeof useI18n>, time: Date | undefined) =>
  time ? i18n.template("${time|d}", { time }, { date: { format: "h:mma" } }) : "Not loaded";
