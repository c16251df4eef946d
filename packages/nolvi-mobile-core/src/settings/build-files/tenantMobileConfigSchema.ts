/*
 * Describes what a tenant's build file may contain, as one validator put together from smaller
 * ones for assets, theme, texts and domain. `loadBuildFiles` runs it on the loaded content before
 * use, and takes the built-in file when it refuses. A field unknown to it is a reason to refuse,
 * so a new setting has to be added here as well as to the type. The vocabulary's own values serve
 * as the permitted choices.
 */
import { validators } from "ulk-domain/validation";
import {
  ColorPalette,
  RadiusStyle,
  ThemeButtonType,
  ThemeModeType,
} from "../../defaults/vocabulary.ts";

const { array, boolean, nonEmptyString, number, object, oneOf, optional, string } = validators;

const environment = {
  // A host, not an address: the app adds what comes before and after.
  authTokenApiDomain: string({ minLength: 1, format: /^(?!https:\/\/)/ }),
  cmsApiTenantUrl: nonEmptyString,
  environmentName: nonEmptyString,
  isLightModeSelected: boolean(),
  platformZavTokenIdentifierEnabled: optional(boolean()),
};

/**
 * Both logos may be left out, but one that is given must not be empty. The same holds for the
 * optional style of a font face.
 */
const assets = object({
  cinemaLogoDarkDataUrl: optional(nonEmptyString),
  cinemaLogoLightDataUrl: optional(nonEmptyString),
  fonts: optional(
    array({
      items: object({
        family: nonEmptyString,
        fontFaces: array({
          items: object({
            source: nonEmptyString,
            style: optional(nonEmptyString),
            weight: optional(number()),
          }),
        }),
      }),
    }),
  ),
  customIcons: optional(
    array({ items: object({ content: nonEmptyString, name: nonEmptyString }) }),
  ),
});

/**
 * Colours are checked as non-empty text only, so a misspelt colour passes here. The palette,
 * button type and mode type must each be a value of their vocabulary.
 */
const mode = object({
  colorScheme: object({
    background: object({ screen: nonEmptyString, header: nonEmptyString }),
    buttons: array({
      items: object({
        colorPalette: oneOf(ColorPalette),
        text: nonEmptyString,
        type: oneOf(ThemeButtonType),
      }),
    }),
    primary: nonEmptyString,
    secondary: nonEmptyString,
    typography: object({
      header: optional(nonEmptyString),
      heading: nonEmptyString,
      supporting: nonEmptyString,
    }),
  }),
  type: oneOf(ThemeModeType),
  isDefault: boolean(),
});

/**
 * The body font has no `optional` around it, unlike the heading font.
 */
const theme = object({
  buttons: array({
    items: object({
      borderWidth: number(),
      isFilled: boolean(),
      type: oneOf(ThemeButtonType),
    }),
  }),
  modes: array({ items: mode }),
  typography: object({
    fontFamilyGroups: object({ heading: optional(nonEmptyString), body: nonEmptyString }),
    fontWeights: object({ button: number(), heading: number(), supporting: number() }),
  }),
  radiusStyle: oneOf(RadiusStyle),
});

/**
 * Used for the main texts and again for each translation, so a change here applies to both.
 */
const displayText = object({
  common: object({
    label: object({ retry: nonEmptyString, viewOfflineOrders: optional(nonEmptyString) }),
    error: object({ title: nonEmptyString, message: nonEmptyString }),
    warning: optional(nonEmptyString),
  }),
});

export const tenantMobileConfigSchema = object({
  assets,
  displayText,
  languageTag: optional(nonEmptyString),
  translations: optional(array({ items: object({ languageTag: nonEmptyString, displayText }) })),
  domain: object({
    ...environment,
    additionalEnvironments: optional(array({ items: object(environment) })),
  }),
  theme,
  datadogConfig: optional(
    object({
      trackingEnabled: boolean(),
      clientToken: nonEmptyString,
      applicationId: nonEmptyString,
      version: nonEmptyString,
      service: nonEmptyString,
      env: optional(nonEmptyString),
      sessionReplaySampleRate: optional(number()),
      sessionSampleRate: optional(number()),
    }),
  ),
});
