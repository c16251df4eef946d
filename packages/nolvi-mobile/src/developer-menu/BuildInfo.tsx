/*
 * Lists what a device is running: the commits, build and version numbers, platform, browser and
 * the expiry of the stored content. All but the expiry can be read while rendering. The expiry
 * needs an asynchronous read, so an effect starts it once after mounting, and the date is
 * formatted when it arrives.
 */
import {
  CacheDurationMinutes,
  cmsCacheAgeInMinutes,
  readStoredCmsData,
} from "nolvi-mobile-core/content";
import { getPlatform } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useEffect, useState } from "react";
import type { ReactNode } from "react";
import { now } from "ulk-domain/records";
import { LoadingState } from "ulk-domain/stores";
import { Heading } from "ulk-ui/basics";
import { useI18n } from "ulk-ui/frame";
import { useAppConfigContext } from "../context/AppConfigContext.ts";

/** When the app loads the chain's content again. In the past for an old copy. */
const getCmsCacheExpiry = async () => {
  try {
    const copy = await readStoredCmsData();
    // A missing copy, or one in another loading state, has no expiry, and the page then says "Not
    // loaded".
    if (copy?.loadingState !== LoadingState.Success) return undefined;
    // With a duration of 30 minutes, a copy aged 45 gives 30 - 45 = -15, so the date lies 15
    // minutes back.
    const minutesLeft = CacheDurationMinutes.CmsData - cmsCacheAgeInMinutes(copy);
    return new Date(now() + minutesLeft * 60_000);
  } catch (error) {
    mobileCoreLogger.error("Failed to get the CMS cache expiry time. ", error);
    return undefined;
  }
};

const formatCmsCacheExpiry = (i18n: ReturnType<typeof useI18n>, time: Date | undefined) =>
  time ? i18n.template("${time|d}", { time }, { date: { format: "h:mma" } }) : "Not loaded";

const Info = ({ name, children }: { name: string; children: ReactNode }) => (
  <>
    <Heading level="h2">{name}</Heading>
    <p>{children}</p>
  </>
);

/** The version of the app and of the chain's content. */
export const BuildInfo = () => {
  const { gitInfo, appInfo } = useAppConfigContext();
  const i18n = useI18n();
  const [expiry, setExpiry] = useState<Date>();
  // `void` lets the effect return undefined, as React expects nothing or a clean-up function, not
  // a promise.
  useEffect(() => void getCmsCacheExpiry().then(setExpiry), []);
  return (
    <>
      <Info name="App Git info">{gitInfo.commit}</Info>
      {/* The core is built from the same source, whatever version the app's entry gives. */}
      <Info name="Core Git info">{import.meta.env.VITE_BUILD_COMMIT}</Info>
      <Info name="Build number">{appInfo.buildNumber}</Info>
      <Info name="Version number">{appInfo.version}</Info>
      <Info name="Platform">{getPlatform()}</Info>
      <p>{navigator.userAgent}</p>
      <Info name="CMS cache expiry">{formatCmsCacheExpiry(i18n, expiry)} (30 minutes)</Info>
    </>
  );
};
