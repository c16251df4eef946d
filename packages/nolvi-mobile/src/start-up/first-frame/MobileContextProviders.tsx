/*
 * Wraps the pages in the contexts for settings, auth token and component library, and runs three
 * watchers while it is mounted. StartupPage passes it the loaded config, FailedStart possibly the
 * built-in one. The token's loading state goes from a MobX store through an observer into a React
 * context. A change of the selected cinemas goes the other way, from the store to preloading and
 * to the phone's storage.
 */
import { compareStructural, reaction } from "mobx";
import { observer } from "mobx-react-lite";
import {
  PersistentStorageKeys,
  setPreference,
  watchKeyboard,
  watchNetworkStatus,
} from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { MobileConfigContext } from "nolvi-mobile-core/settings";
import type { MobileConfig } from "nolvi-mobile-core/settings";
import { useEffect, useMemo } from "react";
import type { ReactNode } from "react";
import { getSelectedSiteIds } from "ulk-domain/browsing";
import { WexelUlkContextComponent } from "ulk-ui/root";
import { AuthTokenContext } from "../../context/AuthTokenContext.ts";
import { mobileSubcomponents } from "../../controls/mobileSubcomponents.ts";
import { authToken, authTokenProvider, reloadAuthToken } from "../content/authToken.ts";
import { getDomainSettings } from "../content/cinemaLayer.ts";
import { getSiteIdsToPreload, preloadSiteData } from "../content/preload.ts";

/** Loads the films of newly selected cinemas, and stores the selection. */
const followSelectedSites = () =>
  reaction(
    () => [getSiteIdsToPreload(), [...getSelectedSiteIds()]] as const,
    ([, selectedSiteIds]) => {
      // A reaction skips the values it finds at first, so mounting alone stores nothing. The
      // arrays are new on each run, hence the structural comparison: by identity, equal selections
      // would count as changes.
      void preloadSiteData();
      setPreference(PersistentStorageKeys.selectedSiteIds, selectedSiteIds).catch(
        (error: unknown) => mobileCoreLogger.warn("The chosen sites aren't kept.", error),
      );
    },
    { equals: compareStructural },
  );

/**
 * As an observer, this renders again by itself when the loading state changes. Its children stay
 * the same elements, so pages that don't read the context aren't drawn again for it.
 */
const AuthTokenContextProvider = observer(({ children }: { children?: ReactNode }) => {
  const { loadingState } = authToken;
  const value = useMemo(
    () => ({ loadingState, authTokenProvider, reload: reloadAuthToken }),
    [loadingState],
  );
  return <AuthTokenContext value={value}>{children}</AuthTokenContext>;
});
AuthTokenContextProvider.displayName = "AuthTokenContextProvider";

interface MobileContextProvidersProps {
  value: MobileConfig;
  children?: ReactNode;
}

/** All contexts that pages use. Starts the component library, and keeps the cinema layer's settings up to date. */
export const MobileContextProviders = ({ value, children }: MobileContextProvidersProps) => {
  useEffect(watchNetworkStatus, []);
  useEffect(watchKeyboard, []);
  // The reaction's disposer is the effect's cleanup, so the watching ends when the providers
  // unmount.
  useEffect(followSelectedSites, []);
  const { ulkContext } = value;
  // Passed after the spread below, so it replaces the domain that ulkContext brings along.
  const domain = useMemo(() => getDomainSettings(ulkContext.domain), [ulkContext]);
  return (
    <MobileConfigContext value={value}>
      <AuthTokenContextProvider>
        <WexelUlkContextComponent
          {...ulkContext}
          domain={domain}
          subcomponents={mobileSubcomponents}
        >
          {children}
        </WexelUlkContextComponent>
      </AuthTokenContextProvider>
    </MobileConfigContext>
  );
};
