import { loadCmsData, readOfflineCmsData } from "nolvi-mobile-core/content";
import { watchAppState } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useMobileConfig } from "nolvi-mobile-core/settings";
import { useEffect, useEffectEvent } from "react";
import { withTimeout } from "ulk-domain/http";
import {
  clearOrderState,
  getOrderId,
  isEmbeddedPaymentInProgress,
  settleOrder,
} from "ulk-domain/order/lifecycle";
import { isDeepEqual, removeNullish } from "ulk-domain/records";
import { restoreSelectedSites } from "../browsing/sites/restoreSelectedSites.ts";
import { renewBrowsingPages } from "../frame/usePullToRefresh.ts";
import { useReloadApp } from "../frame/useReloadApp.ts";

/** In milliseconds: after a shorter absence the content isn't checked. */
const shortAbsence = 5000;

/** In milliseconds: after a longer absence showtimes are loaded again. */
const longAbsence = 10 * 60_000;

/** In milliseconds: later the guest is busy again, and new content waits until the next return or start. */
const contentCheckTimeout = 5000;

/** Phones stop the timers of an app in the background, so the time is stored instead. */
let leftAt: number | undefined;

const hasContentChanged = async (shownTag = "") => {
  const copy = await readOfflineCmsData();
  const data = await loadCmsData(true);
  // On a slow network the app starts with older content than it has stored since.
  if (shownTag !== (data.configuration.entityTag ?? "")) return true;
  if (copy === data) return false;
  // Servers may hide the tags from apps of another origin.
  const known = copy?.configuration ?? {};
  return !isDeepEqual(removeNullish(known), removeNullish(data.configuration));
};

/** Throws when the server doesn't answer: the guest may be paying at their bank. */
const isOrderInUse = async () => {
  const orderId = getOrderId();
  if (!orderId) return false;
  const { state } = await settleOrder(orderId);
  return state === "Completed" || state === "Paying";
};

/** Checks for new content when the guest returns to the app after a while. */
export const useResume = () => {
  const reloadApp = useReloadApp();
  const { entityTag } = useMobileConfig().configuration;
  const resume = useEffectEvent(async () => {
    await restoreSelectedSites();
    // The guest returns from their bank.
    if (isEmbeddedPaymentInProgress()) return;
    const isReloadNeeded = await withTimeout(
      async () => (await hasContentChanged(entityTag)) && !(await isOrderInUse()),
      contentCheckTimeout,
    );
    if (!isReloadNeeded || isEmbeddedPaymentInProgress()) {
      mobileCoreLogger.info("App re-activated but reload not required.");
      return;
    }
    mobileCoreLogger.info("App re-activated and reload is required.");
    // A reload would abort the request that cancels the order: the next start cancels it.
    clearOrderState();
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
