import { deepMerge } from "ulk-domain/records";
import { completeSettings } from "../content/completeContent.ts";
import type {
  ConfigurationDocument,
  FoodAndBeverageConfiguration,
  SentConfiguration,
} from "../content/documents.ts";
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
    foodAndBeverage: withTipsOfMandatoryFees(foodAndBeverage as FoodAndBeverageConfiguration),
    // The built-in ones of English show what each language has.
    languageVariantConfiguration: mapValues(
      (areas.languageVariantConfiguration ?? {}) as Areas,
      (variant) => completeSettings(variant, builtInVariant),
    ),
  };
};

const merge = (sent: SentConfiguration) => {
  // Null removes a built-in value.
  const merged = withoutAbsent(deepMerge<object>(defaultCmsConfiguration, sent));
  const { configuration, languages, featureSet, ...others } = merged as SentConfiguration;
  const { allLanguageTags = ["en"], primaryLanguageTag = allLanguageTags[0] } = languages ?? {};
  return {
    ...others,
    configuration: completeAreas(configuration as Areas),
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
