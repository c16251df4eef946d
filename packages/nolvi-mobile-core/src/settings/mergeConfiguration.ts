import { deepMerge } from "ulk-domain/records";
import { completeSettings } from "../content/completeContent.ts";
import { configurationNeeds } from "../content/contentNeeds.ts";
import type {
  ConfigurationDocument,
  FoodAndBeverageConfiguration,
  SentConfiguration,
} from "../content/documents.ts";
import { leaveOutUnusable } from "../content/leaveOutUnusable.ts";
import { withoutAbsent } from "../content/withoutAbsent.ts";
import { defaultCmsConfiguration } from "../defaults/defaultCmsConfiguration.ts";
import { withTipsOfMandatoryFees } from "./ulk/mapConfiguration.ts";

const { languageVariantConfiguration, ...builtInAreas } = defaultCmsConfiguration.configuration;
const builtInVariant = languageVariantConfiguration.en;

type Areas = Record<string, object | undefined>;

const mapValues = <Value, Result>(
  record: Readonly<Record<string, Value>>,
  map: (value: Value, name: string) => Result,
) => Object.fromEntries(Object.entries(record).map(([name, value]) => [name, map(value, name)]));

const completeAreas = (areas: Areas = {}) => {
  const { foodAndBeverage, ...others } = mapValues(builtInAreas, (builtIn, name) =>
    completeSettings(areas[name], builtIn),
  );
  return {
    ...areas,
    ...others,
    loyalty: { memberDetails: {}, ...areas.loyalty },
    foodAndBeverage: withTipsOfMandatoryFees(foodAndBeverage as FoodAndBeverageConfiguration),
  };
};

type Languages = ConfigurationDocument["languages"];

/**
 * The languages in which the app can be had, and the one whose settings stand in for those of others. The chain's lists
 * may disagree: then a language that has settings is offered as well.
 */
const settleLanguages = (languages: Partial<Languages> = {}, sentVariants: Areas = {}) => {
  const { allLanguageTags = ["en"], primaryLanguageTag = allLanguageTags[0]! } = languages;
  const tags = Object.keys(sentVariants).filter((tag) => sentVariants[tag]);
  const completeTag = tags.includes(primaryLanguageTag)
    ? primaryLanguageTag
    : (tags[0] ?? primaryLanguageTag);
  return {
    completeTag,
    languages: {
      allLanguageTags: allLanguageTags.includes(completeTag)
        ? allLanguageTags
        : [completeTag, ...allLanguageTags],
      primaryLanguageTag: allLanguageTags.includes(primaryLanguageTag)
        ? primaryLanguageTag
        : completeTag,
    },
  };
};

interface Servers {
  nolviBaseUrl?: string;
  wexelOstrel?: { url?: string };
}
interface Variant {
  shared?: {
    initial?: { services?: Servers; localisation?: { currency?: { symbol?: string } } };
  };
}
const getServers = (variant: Variant | undefined) => variant?.shared?.initial?.services ?? {};
const getSymbol = (variant: Variant | undefined) =>
  variant?.shared?.initial?.localisation?.currency?.symbol;

/** The chain sells through the same servers in all languages: an address that one lacks is that of another. */
const withServers = (variant: object | undefined, variants: Areas) => {
  const all = [variant, ...Object.values(variants)].map(getServers);
  const nolviBaseUrl = all.find((servers) => servers.nolviBaseUrl)?.nolviBaseUrl;
  const wexelOstrel = all.find((servers) => servers.wexelOstrel?.url)?.wexelOstrel;
  const services = { ...getServers(variant), nolviBaseUrl, wexelOstrel };
  return deepMerge<object>(variant ?? {}, { shared: { initial: { services } } });
};

/** A currency symbol that one language lacks is that of another: the built-in one may be wrong. */
const withCurrency = (variant: object, languageTag: string, sentVariants: Areas = {}) => {
  const candidates = [sentVariants[languageTag], ...Object.values(sentVariants)];
  const symbol = candidates.map(getSymbol).find(Boolean);
  if (!symbol) return variant;
  return deepMerge(variant, { shared: { initial: { localisation: { currency: { symbol } } } } });
};

const merge = (sent: SentConfiguration) => {
  // Null removes a built-in value.
  const whole = withoutAbsent(deepMerge<object>(defaultCmsConfiguration, sent));
  const merged = leaveOutUnusable(whole, configurationNeeds);
  const { configuration, languages, featureSet, ...others } = merged as SentConfiguration;
  const variants = (configuration?.languageVariantConfiguration ?? {}) as Areas;
  const sentVariants = sent.configuration?.languageVariantConfiguration;
  const settled = settleLanguages(languages as Partial<Languages>, sentVariants as Areas);
  return {
    ...others,
    configuration: {
      ...completeAreas(configuration as Areas),
      languageVariantConfiguration: Object.fromEntries(
        settled.languages.allLanguageTags.map((tag) => {
          // A language that the chain is still working on has the settings of its first one.
          const variant = sentVariants?.[tag] ? variants[tag] : variants[settled.completeTag];
          // The built-in settings of English show what each language has.
          const complete = withCurrency(withServers(variant, variants), tag, sentVariants as Areas);
          return [tag, completeSettings(complete, builtInVariant)];
        }),
      ),
    },
    languages: settled.languages,
    featureSet: { features: featureSet?.features ?? [] },
  } as unknown as ConfigurationDocument;
};

const merged = new WeakMap<SentConfiguration, ConfigurationDocument>();

/** The chain's configuration over the built-in one. Whatever it removes, pages can read all areas. */
export const mergeConfiguration = (sent: SentConfiguration) => {
  const document = merged.get(sent) ?? merge(sent);
  merged.set(sent, document);
  return document;
};
