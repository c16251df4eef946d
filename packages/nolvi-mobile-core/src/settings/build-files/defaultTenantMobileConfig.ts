import { RadiusStyle, ThemeButtonType, ThemeModeType } from "../../content/vocabulary.ts";
import type { TenantMobileConfig, TenantTheme } from "./TenantMobileConfig.ts";

const fontFamily = "Roboto, -apple-system, BlinkMacSystemFont, sans-serif, Arial, Helvetica";
const blue = "#0091ff";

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

/** A wordmark that no chain has, so that a missing one is noticed. */
const wordmark = `data:image/svg+xml;utf8,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 912 97"><text y="80" font-family="sans-serif" font-size="88" fill="#0091ff">CINEMA</text></svg>',
)}`;

/**
 * Stands in for a build file that is missing or wrong, so that the app can at least say so. It names
 * the page's own server: the one that `npm start` has a chain on.
 */
export const defaultTenantMobileConfig: TenantMobileConfig = {
  assets: { cinemaLogoDarkDataUrl: wordmark, cinemaLogoLightDataUrl: wordmark },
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
