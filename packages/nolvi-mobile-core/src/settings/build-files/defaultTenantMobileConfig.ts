/*
 * Supplies the tenant settings used when the app's own build file can't be loaded or doesn't pass
 * its check. A small helper makes a theme mode from its type and two colours, and runs once for
 * light and once for dark, so both modes share their buttons and accent colours. When a file does
 * pass, `loadBuildFiles` lays it over this object, so the top-level parts here also serve as
 * defaults.
 */
import { placeholderLogo } from "../../content/placeholderLogo.ts";
import { RadiusStyle, ThemeButtonType, ThemeModeType } from "../../defaults/vocabulary.ts";
import type { TenantMobileConfig, TenantTheme } from "./TenantMobileConfig.ts";

const fontFamily = "Roboto, -apple-system, BlinkMacSystemFont, sans-serif, Arial, Helvetica";
const blue = "#0091ff";

/**
 * Light is the default mode, so one of the two modes below has `isDefault` set. `heading` also
 * colours the supporting text: `mode(ThemeModeType.Dark, "#0e0e0f", "#ffffff")` gives white for
 * both on a near-black screen, while the header stays `#1e2129` in either mode.
 */
const mode = (
  type: ThemeModeType,
  ground: string,
  heading: string,
): TenantTheme["modes"][number] => ({
  type,
  isDefault: type === ThemeModeType.Light,
  colorScheme: {
    buttons: [{ type: ThemeButtonType.Primary, colorPalette: "Primary", text: "#ffffff" }],
    primary: blue,
    secondary: blue,
    background: { screen: ground, header: "#1e2129" },
    typography: { heading, supporting: heading },
  },
});

/**
 * Replaces a missing or invalid build file, so that the app can at least show an error. It points
 * to the page's own server, where `npm start` runs a demo chain.
 */
export const defaultTenantMobileConfig: TenantMobileConfig = {
  assets: { cinemaLogoDarkDataUrl: placeholderLogo, cinemaLogoLightDataUrl: placeholderLogo },
  displayText: {
    common: {
      label: { retry: "Retry" },
      error: {
        title: "Sorry, something went wrong",
        message: "An error has occurred. Please try again.",
      },
    },
  },
  domain: {
    environmentName: "Mobile Cinemas Dev",
    cmsApiTenantUrl: `${globalThis.location?.origin ?? "http://localhost"}/cms`,
    authTokenApiDomain: globalThis.location?.host ?? "localhost",
    isLightModeSelected: true,
    platformZavTokenIdentifierEnabled: false,
  },
  theme: {
    radiusStyle: RadiusStyle.Rounded,
    buttons: [{ type: ThemeButtonType.Primary, isFilled: true, borderWidth: 1 }],
    typography: {
      fontFamilyGroups: { heading: fontFamily, body: fontFamily },
      fontWeights: { button: 400, heading: 500, supporting: 400 },
    },
    modes: [
      mode(ThemeModeType.Light, "#ffffff", "#0e0e0f"),
      mode(ThemeModeType.Dark, "#0e0e0f", "#ffffff"),
    ],
  },
};
