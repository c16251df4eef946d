/*
 * Starts the watchers of the network, the keyboard and the selected site, and wraps the pages in
 * their contexts. The configuration is outermost, so the providers within can read it too.
 */
import { watchKeyboard, watchNetworkStatus } from "nolvi-mobile-core/device";
import { MobileConfigContext } from "nolvi-mobile-core/settings";
import type { MobileConfig } from "nolvi-mobile-core/settings";
import { useEffect } from "react";
import type { ReactNode } from "react";
import { AuthTokenContextProvider } from "./AuthTokenContextProvider.tsx";
import { UlkContextProvider } from "./UlkContextProvider.tsx";
import { useSelectedSiteObserver } from "./useSelectedSiteObserver.ts";

interface MobileContextProvidersProps {
  value: MobileConfig;
  children?: ReactNode;
}

/** All contexts that pages use. */
export const MobileContextProviders = ({ value, children }: MobileContextProvidersProps) => {
  // Whatever this function returns is taken as the effect's cleanup, and the empty list keeps it
  // from running again on later renders.
  useEffect(watchNetworkStatus, []);
  useEffect(watchKeyboard, []);
  useSelectedSiteObserver();
  return (
    <MobileConfigContext value={value}>
      <AuthTokenContextProvider>
        <UlkContextProvider>{children}</UlkContextProvider>
      </AuthTokenContextProvider>
    </MobileConfigContext>
  );
};
