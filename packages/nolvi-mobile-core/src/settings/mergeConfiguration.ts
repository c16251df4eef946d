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

const merge = (sent: SentConfiguration) => {
  // Null removes a built-in value.
  const whole = withoutAbsent(deepMerge<object>(defaultCmsConfiguration, sent));
  const merged = leaveOutUnusable(whole, configurationNeeds);
  const { configuration, languages, featureSet, ...others } = merged as SentConfiguration;
  const { allLanguageTags = ["en"], primaryLanguageTag = allLanguageTags[0]! } = languages ?? {};
  const variants = (configuration?.languageVariantConfiguration ?? {}) as Areas;
  const sentVariants = sent.configuration?.languageVariantConfiguration;
  return {
    ...others,
    configuration: {
      ...completeAreas(configuration as Areas),
      languageVariantConfiguration: Object.fromEntries(
        allLanguageTags.map((tag) => {
          // A language that the chain is still working on has the settings of its first one.
          const variant = sentVariants?.[tag] ? variants[tag] : variants[primaryLanguageTag];
          // The built-in settings of English show what each language has.
          return [tag, completeSettings(variant, builtInVariant)];
        }),
      ),
    },
    languages: { allLanguageTags, primaryLanguageTag },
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
