import { loadCmsData } from "nolvi-mobile-core/content";
import { watchAppState } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { mergeConfiguration, useMobileConfig } from "nolvi-mobile-core/settings";
import type { MobileConfig } from "nolvi-mobile-core/settings";
import { useEffect, useEffectEvent } from "react";
import { withTimeout } from "ulk-domain/http";
import { whenTokenIsRenewed } from "ulk-domain/member/session";
import { isDeepEqual } from "ulk-domain/records";
import { restoreSelectedSites } from "../browsing/sites/restoreSelectedSites.ts";
import { renewBrowsingPages } from "../frame/usePullToRefresh.ts";
import { useReloadApp } from "../frame/useReloadApp.ts";
import { isGuestBusy } from "../frame/isGuestBusy.ts";

/** In milliseconds: after a shorter absence the content isn't checked. */
const shortAbsence = 5000;

/** In milliseconds: after a longer absence showtimes are loaded again. */
const longAbsence = 10 * 60_000;

/** In milliseconds: later the guest is busy again, and new content waits until the next return or start. */
const contentCheckTimeout = 5000;

/** Phones stop the timers of an app in the background, so the time is stored instead. */
let leftAt: number | undefined;

/** Compared with what the guest sees: the copy on the phone may have been renewed while they were busy. */
const hasContentChanged = async (shown: MobileConfig["configuration"]) => {
  const { configuration } = await loadCmsData();
  return !isDeepEqual(shown, mergeConfiguration(configuration));
};

/** Checks for new content when the guest returns to the app after a while. */
export const useRefreshOnReturn = () => {
  const reloadApp = useReloadApp();
  const { configuration } = useMobileConfig();
  const resume = useEffectEvent(async () => {
    await restoreSelectedSites();
    const isReloadNeeded =
      !isGuestBusy() &&
      (await withTimeout(async () => {
        const hasChanged = await hasContentChanged(configuration);
        // The reload would wait for it too, and then come when the guest is busy.
        await whenTokenIsRenewed();
        return hasChanged;
      }, contentCheckTimeout));
    if (!isReloadNeeded || isGuestBusy()) {
      mobileCoreLogger.info("App re-activated but reload not required.");
      return;
    }
    mobileCoreLogger.info("App re-activated and reload is required.");
    reloadApp();
  });
  useEffect(
    () =>
      watchAppState((isActive) => {
        if (!isActive) {
          leftAt = Date.now();
          mobileCoreLogger.info("App was inactive (e.g. backgrounded)");
          return;
        }
        const absence = leftAt === undefined ? 0 : Date.now() - leftAt;
        leftAt = undefined;
        if (absence >= longAbsence) renewBrowsingPages();
        // Failures are logged where they happen.
        if (absence >= shortAbsence) void resume().catch(() => {});
      }),
    [],
  );
};
