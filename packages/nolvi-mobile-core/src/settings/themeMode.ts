import type { Theme } from "../content/Theme.ts";
import { ThemeModeType } from "../defaults/vocabulary.ts";
import { getStoredMobileConfigOverride } from "./build-files/mobileConfigOverride.ts";
import type { TenantDomain } from "./build-files/TenantMobileConfig.ts";
import type { MobileConfig } from "./MobileConfig.ts";
import { useMobileConfig } from "./MobileConfig.ts";

const findMode = ({ modes }: Pick<Theme, "modes">, isDefault: boolean) =>
  modes.find((mode) => mode.isDefault === isDefault);

/** The current mode: the default one, unless a developer has switched to the other. */
export const getThemeMode = (theme: Pick<Theme, "modes">, tenantDomain: TenantDomain) => {
  const { enableAlternativeTheme } = getStoredMobileConfigOverride(tenantDomain);
  return (enableAlternativeTheme && findMode(theme, false)) || findMode(theme, true);
};

/** The chain's logo for light or dark backgrounds. */
export const getCinemaLogo = ({ theme, tenantDomain, assets }: MobileConfig) =>
  getThemeMode(theme, tenantDomain)?.type === ThemeModeType.Light
    ? assets.cinemaLogoLightDataUrl
    : assets.cinemaLogoDarkDataUrl;

export const useCinemaLogo = () => getCinemaLogo(useMobileConfig());
