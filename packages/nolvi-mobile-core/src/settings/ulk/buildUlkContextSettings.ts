import { dropInvalidSettings } from "ulk-domain/configuration";
import type { ConfigurationDocument, LanguageTexts } from "../../content/documents.ts";
import type { Theme } from "../../content/Theme.ts";
import { withoutAbsent } from "../../content/withoutAbsent.ts";
import { getDeviceLanguageTag } from "../../device/languageTags.ts";
import { getStoredMobileConfigOverride } from "../build-files/mobileConfigOverride.ts";
import type { TenantDomain } from "../build-files/TenantMobileConfig.ts";
import { chooseLanguageTag } from "../chooseLanguageTag.ts";
import {
  mapBrowsing,
  mapFoodAndBeverage,
  mapLivingTicket,
  mapLoyalty,
  mapSharedConfiguration,
  mapThemeMode,
  mapTickets,
  mapTransaction,
} from "./mapConfiguration.ts";
import { mapSeatMap } from "./mapSeatMap.ts";
import { mapTexts } from "./mapTexts.ts";
import { mergeAreas, mergeSettings } from "./UlkContextSettings.ts";
import type { UlkContextSettings } from "./UlkContextSettings.ts";

type Settings = Partial<UlkContextSettings>;

const isAnythingSet = (value: unknown): boolean =>
  typeof value === "object" && value !== null
    ? Object.values(value).some(isAnythingSet)
    : value !== undefined;

/** What the chain leaves out, or a whole area that it removes, has the library's defaults. */
const mapArea = <Area extends object>(area: Area | undefined, map: (area: Area) => Settings) =>
  area && isAnythingSet(area) ? withoutAbsent(map(area)) : {};

/** The settings that need neither texts nor theme. All of the cinema layer are among them. */
export const mapConfiguration = (document: ConfigurationDocument) => {
  const { browsing, foodAndBeverage, livingTicket, loyalty, tickets, transaction } =
    document.configuration;
  const languageTag = chooseLanguageTag(document, getDeviceLanguageTag());
  const variant = document.configuration.languageVariantConfiguration[languageTag];
  if (!variant) throw new Error(`The CMS data lacks the settings of the language ${languageTag}.`);
  const settings = mergeAreas(
    withoutAbsent(mapSharedConfiguration(variant.shared, browsing)),
    mapArea(browsing, mapBrowsing),
    mapArea(foodAndBeverage, mapFoodAndBeverage),
    mapArea(loyalty, mapLoyalty),
    mapArea(livingTicket, mapLivingTicket),
    mapArea(tickets, mapTickets),
    mapArea(transaction, mapTransaction),
  );
  return { ...settings, domain: dropInvalidSettings(settings.domain ?? {}) };
};

/** The colours of the other mode are no use while a developer looks at one that isn't there. */
const mapTheme = ({ modes }: Theme, tenantDomain: TenantDomain) => {
  const { enableAlternativeTheme = false } = getStoredMobileConfigOverride(tenantDomain);
  return mapThemeMode(modes.find(({ isDefault }) => isDefault === !enableAlternativeTheme));
};

/** Creates the component library's settings from the chain's content. */
export const buildUlkContextSettings = (
  configuration: ConfigurationDocument,
  texts: LanguageTexts,
  theme: Theme,
  tenantDomain: TenantDomain,
) => {
  return mergeSettings(
    mapConfiguration(configuration),
    mergeAreas(
      withoutAbsent(mapSeatMap(configuration.configuration.seatMap, texts.seatMap, theme)),
    ),
    mapTheme(theme, tenantDomain),
    mapTexts(texts),
  );
};
