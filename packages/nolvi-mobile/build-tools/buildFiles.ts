import type { AppInfo, TenantMobileConfig } from "nolvi-mobile-core/settings";
import type { Tenant } from "./tenants.ts";

/** What the app knows about its own build. */
export const createAppInfo = ({ id, appInfo }: Tenant): AppInfo => ({ ...appInfo, tenant: id });

/** The part of a theme that a build file may hold: the app refuses the file for any other field. */
const createTheme = ({
  radiusStyle,
  buttons,
  typography,
  modes,
}: Tenant["theme"]): TenantMobileConfig["theme"] => {
  const { button, heading, supporting } = typography.fontWeights;
  return {
    radiusStyle,
    buttons,
    typography: {
      fontFamilyGroups: typography.fontFamilyGroups,
      fontWeights: { button, heading, supporting },
    },
    modes: modes.map(({ type, isDefault, colorScheme }) => ({
      type,
      isDefault,
      colorScheme: {
        primary: colorScheme.primary,
        secondary: colorScheme.secondary,
        background: {
          screen: colorScheme.background.screen,
          header: colorScheme.background.header,
        },
        typography: {
          header: colorScheme.typography.header,
          heading: colorScheme.typography.heading,
          supporting: colorScheme.typography.supporting,
        },
        buttons: colorScheme.buttons,
      },
    })),
  };
};

/**
 * Where the chain's servers are, and how the app looks and speaks until it has reached them. Another
 * server, such as the demo chain, can stand in for all of them.
 */
export const createTenantMobileConfig = (
  { logos, displayText, languageTag, translations, domain, theme, datadogConfig }: Tenant,
  standIn?: string,
): TenantMobileConfig => {
  const { additionalEnvironments: _, ...own } = domain;
  return {
    assets: { cinemaLogoLightDataUrl: logos.light, cinemaLogoDarkDataUrl: logos.dark },
    displayText,
    languageTag,
    translations,
    // A stand-in is one server: there is no other environment to choose.
    domain: standIn
      ? {
          ...own,
          authTokenApiDomain: new URL(standIn).host,
          cmsApiTenantUrl: `${standIn}/cms`,
        }
      : domain,
    theme: createTheme(theme),
    ...(datadogConfig && { datadogConfig }),
  };
};

/** The page names the chain's servers too: its first requests are sent before the app has read its files. */
export const domainInPage = /(?<= data-domain=")[^"]*/;

export const writeDomain = ({ domain }: TenantMobileConfig) => {
  const { environmentName: _, additionalEnvironments: __, ...servers } = domain;
  return JSON.stringify(servers).replaceAll("&", "&amp;").replaceAll('"', "&quot;");
};
