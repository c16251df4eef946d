/*
 * Holds the choices of the secret menu and applies them by restarting the app. The page edits an
 * address and three switches in React state, from which each render builds the override to be
 * saved. Saving and the wipe actions go through useRestart, which wipes first, then stores an
 * override and reloads.
 */
import { wipeAllData, wipeWebStorage } from "nolvi-mobile-core/device";
import {
  getStoredMobileConfigOverride,
  storeMobileConfigOverride,
} from "nolvi-mobile-core/settings";
import type { MobileConfigOverride } from "nolvi-mobile-core/settings";
import { useState } from "react";
import { isDeepEqual } from "ulk-domain/records";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { useReloadApp, useReloadAppWithError } from "../frame/useReloadApp.ts";
import { getEnvironments } from "./environments.ts";

type Override = Partial<MobileConfigOverride>;
type Switches = Pick<
  Override,
  "allowCmsDataExampleFallbacks" | "enableAlternativeTheme" | "hideAdvancedBooking"
>;

/** Clears the app's data, restores what is to stay, and always reloads the app. */
const useRestart = () => {
  const reload = useReloadApp();
  const reloadWithError = useReloadAppWithError();
  return async (wipe: () => unknown, override: Override = {}) => {
    // Kept until the end, so that a failed wipe neither loses the override nor prevents the
    // reload.
    let problem: unknown;
    try {
      await wipe();
    } catch (error) {
      problem = error;
    }
    // Has to follow the wipe, which could remove what was stored before it. An override without
    // any defined value, such as the default {}, isn't stored at all.
    if (Object.values(override).some((value) => value !== undefined))
      storeMobileConfigOverride(override);
    if (problem) reloadWithError("Not all data could be wiped.", problem);
    else reload();
  };
};

/** The developer's choices on the page. They only apply once saved. */
export const useOverrideSettings = () => {
  const { domain } = useAppConfigContext().tenantMobileConfig;
  const restart = useRestart();
  // Read once, so it remains the state at opening: isChanged compares with it, and the two wipes
  // that keep overrides write it back.
  const [current] = useState(() => getStoredMobileConfigOverride(domain));
  const [address, setAddress] = useState(current.cmsApiTenantUrl);
  const [switches, setSwitches] = useState<Switches>({
    allowCmsDataExampleFallbacks: current.allowCmsDataExampleFallbacks,
    enableAlternativeTheme: current.enableAlternativeTheme,
    hideAdvancedBooking: current.hideAdvancedBooking,
  });

  const environments = getEnvironments(domain);
  const findEnvironment = (cmsApiTenantUrl: string) =>
    environments.find((environment) => environment.cmsApiTenantUrl === cmsApiTenantUrl);
  // The switches come last and win over fields of the same name. For an address that isn't
  // offered, only the switches remain.
  const override: Override = { ...findEnvironment(address), ...switches };

  return {
    environments,
    address,
    switches,
    isChanged: !isDeepEqual(override, current),
    // Merges into the switches of this render, so two changes before the next render would keep
    // only the second.
    change: (changes: Switches) => setSwitches({ ...switches, ...changes }),
    /** Each environment starts with the theme mode that isn't its chain's default. */
    selectEnvironment: (cmsApiTenantUrl: string) => {
      // A light environment (true) starts with enableAlternativeTheme false, a dark one with true,
      // and one that doesn't say leaves it undefined.
      const isLight = findEnvironment(cmsApiTenantUrl)?.isLightModeSelected;
      setAddress(cmsApiTenantUrl);
      setSwitches({
        allowCmsDataExampleFallbacks: undefined,
        enableAlternativeTheme: isLight === undefined ? undefined : !isLight,
        hideAdvancedBooking: undefined,
      });
    },
    // Stores the edited choices, whereas the two wipes below store those from opening and drop
    // unsaved edits.
    save: () => restart(wipeAllData, override),
    wipeWebStorage: () => restart(wipeWebStorage, current),
    wipeAllData: () => restart(wipeAllData, current),
    clearEverything: () => restart(wipeAllData),
  };
};
