import { pictureOf } from "../media/pictures.ts";
import type { Brand, Theme } from "./brand.ts";

/** What the app is told about its own build. */
export const appInfo = ({ name, shortName }: Brand) => ({
  version: "6.12.1",
  buildNumber: "1",
  tenant: shortName,
  appName: name,
  secretMenuCode: "DEMOCODE",
  isSecretMenuAccessRestricted: true,
});

/** The part of a theme that a build file may hold: the app refuses the file for any other field. */
const buildFileTheme = ({ radiusStyle, buttons, typography, modes }: Theme) => {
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
          heading: colorScheme.typography.heading,
          supporting: colorScheme.typography.supporting,
        },
        buttons: colorScheme.buttons,
      },
    })),
  };
};

/** Where the chain's servers are, and how the app looks and speaks until it has reached them. */
export const tenantMobileConfig = ({ name, pictures, theme }: Brand, origin: string) => {
  const servers = { authTokenApiDomain: new URL(origin).host, cmsApiTenantUrl: `${origin}/cms` };
  return {
    assets: {
      cinemaLogoLightDataUrl: pictureOf("logo", pictures.logos.light),
      cinemaLogoDarkDataUrl: pictureOf("logo", pictures.logos.dark),
    },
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
      ...servers,
      environmentName: name,
      isLightModeSelected: true,
      platformZavTokenIdentifierEnabled: false,
      additionalEnvironments: [
        {
          ...servers,
          environmentName: `${name}, a token for each platform`,
          isLightModeSelected: true,
          platformZavTokenIdentifierEnabled: true,
        },
      ],
    },
    theme: buildFileTheme(theme),
  };
};
