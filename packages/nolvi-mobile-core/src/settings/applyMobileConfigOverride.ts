/*
 * Lays the overrides stored for a tenant's domain over a finished config and returns a new object.
 * Server addresses replace those in `tenantDomain`, while hiding advance bookings takes their
 * category out of the film filter. An override that is missing or empty leaves the config's own
 * value.
 */
import { deepMerge } from "ulk-domain/records";
import { FilmCategory } from "ulk-domain/sales-api/contract";
import { getStoredMobileConfigOverride } from "./build-files/mobileConfigOverride.ts";
import type { TenantMobileConfig } from "./build-files/TenantMobileConfig.ts";
import type { MobileConfig } from "./MobileConfig.ts";

/** Applies the developer menu's overrides. */
export const applyMobileConfigOverride = (
  config: MobileConfig,
  { domain }: TenantMobileConfig,
): MobileConfig => {
  const override = getStoredMobileConfigOverride(domain);
  const { authTokenApiDomain, cmsApiTenantUrl, hideAdvancedBooking } = override;
  // May be undefined at either step. Without a list of film categories, `hideAdvancedBooking`
  // changes nothing, and `ulkContext` stays the same object.
  const filter = config.ulkContext.config?.filter;
  return {
    ...config,
    tenantDomain: {
      ...config.tenantDomain,
      ...(authTokenApiDomain && { authTokenApiDomain }),
      ...(cmsApiTenantUrl && { cmsApiTenantUrl }),
    },
    ...(hideAdvancedBooking &&
      filter?.filmCategories && {
        ulkContext: deepMerge(config.ulkContext, {
          config: {
            filter: {
              filmCategories: filter.filmCategories.filter(
                (category) => category !== FilmCategory.AdvanceBooking,
              ),
            },
          },
        }),
      }),
  };
};
