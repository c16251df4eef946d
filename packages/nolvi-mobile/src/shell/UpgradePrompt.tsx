import { openAppStore, useIsOffline } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import {
  useAppDisplayText,
  useSharedConfiguration,
  useSharedLanguageText,
} from "nolvi-mobile-core/settings";
import { useEffect, useMemo, useState } from "react";
import { ConfirmationModal } from "ulk-ui/basics";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { useNavigateToOfflineOrders } from "../navigation/destinations.ts";
import { GeneralRoutePath } from "../navigation/routePaths.ts";
import { useCurrentRoute, useIsOfflineRoute } from "../navigation/useNavigation.ts";
import { getStoredUpcomingOrders } from "../tickets/storedOrders.ts";
import { isAppVersionBelowMinimum } from "./isAppVersionBelowMinimum.ts";

const openStore = () =>
  openAppStore().catch((error: unknown) =>
    mobileCoreLogger.error("The app store can't be opened.", error),
  );

const useHasTickets = () => {
  const [hasTickets, setHasTickets] = useState(false);
  useEffect(() => {
    void getStoredUpcomingOrders().then(({ length }) => setHasTickets(length > 0));
  }, []);
  return hasTickets;
};

/** Over every page that isn't about tickets on the phone: those are shown at the door, whatever the version. */
const UpgradeAlert = () => {
  const { button, general } = useSharedLanguageText().components;
  const { viewOfflineOrdersButtonLabel } = useSharedLanguageText().pages.offlineMessage;
  const navigateToOfflineOrders = useNavigateToOfflineOrders();
  const isTicket = useCurrentRoute()?.path === GeneralRoutePath.CompletedOrder;
  const isOfflinePage = useIsOfflineRoute();
  // Nobody can upgrade without a network.
  const isOffline = useIsOffline();
  return (
    <ConfirmationModal
      show={!isTicket && !isOfflinePage && !isOffline}
      canBeClosed={false}
      heading={useAppDisplayText().common.warning}
      message={general.appVersionWarningMessage}
      cancelLabel={useHasTickets() ? viewOfflineOrdersButtonLabel : undefined}
      onCancel={() => navigateToOfflineOrders()}
      acceptLabel={button.acceptLabel}
      onAccept={openStore}
    />
  );
};
UpgradeAlert.displayName = "UpgradeAlert";

/** Blocks an app version that the chain no longer supports until it is updated. */
export const UpgradePrompt = () => {
  const { version } = useAppConfigContext().appInfo;
  // A chain need not name any, and in some of its languages it may not.
  const { minimumAppVersion } = useSharedConfiguration().initial.services;
  const isTooOld = useMemo(
    () => minimumAppVersion && isAppVersionBelowMinimum(version, minimumAppVersion),
    [version, minimumAppVersion],
  );
  return isTooOld ? <UpgradeAlert /> : null;
};
UpgradePrompt.displayName = "UpgradePrompt";
