/*
 * Keeps a developer's changed settings in the device's storage and reads them back merged over the
 * tenant's domain. Both functions use the same storage key.
 */
import { deepMerge, localStorageOrMemory } from "ulk-domain/records";
import type { DeepPartial } from "ulk-domain/records";
import { readJsonStorageEntry } from "../../device/jsonStorageEntry.ts";
import { PersistentStorageKeys } from "../../storageKeys.ts";
import type { TenantDomain } from "./TenantMobileConfig.ts";

const key = PersistentStorageKeys.mobileConfigOverride;

/** The developer menu's overrides on this phone. */
export interface MobileConfigOverride extends TenantDomain {
  hideAdvancedBooking: boolean;
  allowCmsDataExampleFallbacks: boolean;
  /** Uses the theme's other mode. */
  enableAlternativeTheme?: boolean;
}

/**
 * Later layers win: the two flags start as false, then comes the domain, then what is stored. A
 * stored `cmsApiTenantUrl` alone changes the address and leaves the environment's name.
 */
export const getStoredMobileConfigOverride = (domain: TenantDomain) =>
  deepMerge<MobileConfigOverride>(
    { hideAdvancedBooking: false, allowCmsDataExampleFallbacks: false, ...domain },
    readJsonStorageEntry<DeepPartial<MobileConfigOverride>>(localStorageOrMemory, key) ?? {},
  );

/**
 * Replaces the whole stored entry, so a setting left out here goes back to the tenant's own.
 */
export const storeMobileConfigOverride = (override: Partial<MobileConfigOverride>) =>
  localStorageOrMemory.setItem(key, JSON.stringify(override));
