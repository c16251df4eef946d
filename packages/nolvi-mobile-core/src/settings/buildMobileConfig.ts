/*
 * Turns the chain's content and the tenant's build file into the settings that the app runs on.
 * The tenant's base comes first, the chain's configuration, texts and theme are laid over it, and
 * the component library's settings are derived from the merged result. A developer's override is
 * applied last, and then the few values that the app can't do without are checked. What the
 * chain's content lacks is reported separately, without holding up the build.
 */
import { deepMerge, isEmptyObject } from "ulk-domain/records";
import { whenFirstPageIsShown } from "ulk-ui/frame";
import type { CmsData } from "../content/CmsData.ts";
import { completeTexts } from "../content/completeContent.ts";
import { assetNeeds } from "../content/contentNeeds.ts";
import { convertDisplayTextParts } from "../content/convertDisplayTextParts.ts";
import type {
  LanguageTextDocument,
  LanguageTexts,
  SentConfiguration,
} from "../content/documents.ts";
import { getSelectedTheme } from "../content/getSelectedTheme.ts";
import { leaveOutUnusable } from "../content/leaveOutUnusable.ts";
import { withoutAbsent, withoutEmptyRecords } from "../content/withoutAbsent.ts";
import { defaultLanguageText } from "../defaults/defaultLanguageText.ts";
import { getDeviceLanguageTag } from "../device/languageTags.ts";
import { mobileCoreLogger } from "../logs/loggers.ts";
import { withThemeDefaults } from "../theme/withThemeDefaults.ts";
import { applyMobileConfigOverride } from "./applyMobileConfigOverride.ts";
import type { TenantMobileConfig } from "./build-files/TenantMobileConfig.ts";
import { buildTenantBase } from "./buildTenantFallbackConfig.ts";
import { chooseLanguageTag } from "./chooseLanguageTag.ts";
import { getLanguageVariantConfiguration } from "./contentAccessors.ts";
import { mergeConfiguration } from "./mergeConfiguration.ts";
import type { MobileConfig } from "./MobileConfig.ts";
import { buildUlkContextSettings, mapConfiguration } from "./ulk/buildUlkContextSettings.ts";
import { defaultUlkContextSettings } from "./ulk/defaultUlkContextSettings.ts";
import { mergeSettings } from "./ulk/UlkContextSettings.ts";

/** The cinema layer's settings. It can start with them while the texts are still arriving. */
export const buildDomainSettings = (document: SentConfiguration) =>
  mergeSettings(defaultUlkContextSettings, mapConfiguration(mergeConfiguration(document))).domain;

/**
 * Throws when a language other than English has no texts, since filling everything from the
 * defaults would show English to guests who expect another language. For `en` an empty or missing
 * entry is fine, and the defaults supply it all.
 */
const mergeTexts = ({ languageText }: LanguageTextDocument, languageTag: string) => {
  const texts = languageText[languageTag];
  // The built-in ones are English.
  if (languageTag !== "en" && (!texts || isEmptyObject(texts)))
    throw new Error(`The CMS data lacks the texts of the language ${languageTag}.`);
  // Absent entries go first, so that they count as gaps. `completeTexts` then fills these from the
  // defaults.
  const given = convertDisplayTextParts(withoutAbsent(texts));
  return completeTexts(given, defaultLanguageText) as LanguageTexts;
};

/** The app can't work without these. */
const checkCriticalContent = (config: MobileConfig) => {
  const { theme, tenantDomain, configuration, systemLanguageTag } = config;
  const shared = getLanguageVariantConfiguration(configuration, systemLanguageTag)?.shared;
  // Each line yields either its message or a falsy value, and the filter leaves the messages. With
  // no theme and no CMS address, for example, two remain and both are logged together.
  const missing = [
    !theme && "No theme",
    !tenantDomain.authTokenApiDomain && "No auth token api domain",
    !shared?.initial.services.nolviBaseUrl && "No base zurezu rezudu URL",
    !tenantDomain.cmsApiTenantUrl && "No CMS API tenant URL",
  ].filter(Boolean);
  if (missing.length === 0) return;
  mobileCoreLogger.error(`Missing critical CMS data:\n${missing.join("\n  ")}`);
  // The thrown message is short because the names of what is missing have just been logged.
  throw new Error("Missing critical CMS data, check logs for details");
};

/** Tells the chain what its content lacks. The app has something in its place, so guests needn't know. */
const reportMissingContent = async (data: CmsData, deviceLanguageTag: string) => {
  // The check is not urgent, so both its code and its work wait until the guest sees a page. The
  // import is dynamic for the same reason.
  await whenFirstPageIsShown();
  const { checkRequiredContent } = await import("./checkRequiredContent.ts");
  // Looks at the content as the chain sent it. In the merged settings the defaults would hide the
  // gaps.
  const check = checkRequiredContent(data, deviceLanguageTag);
  if (!check.success) mobileCoreLogger.error("Missing CMS data", check.errors);
};

/** Merges the chain's content over the built-in one. */
export const buildMobileConfig = (data: CmsData, tenant: TenantMobileConfig) => {
  // Read once, so that the report, the texts and the finished settings all go by the same tag.
  const systemLanguageTag = getDeviceLanguageTag();
  // Deliberately not awaited: this function returns its settings directly, and the report has to
  // wait for a page that needs them.
  void reportMissingContent(data, systemLanguageTag);
  const base = buildTenantBase(tenant);
  // Comes before the texts and the theme, because both the choice of language and the selected
  // theme are read from the merged configuration.
  const configuration = mergeConfiguration(data.configuration);
  const texts = mergeTexts(data.languageText, chooseLanguageTag(configuration, systemLanguageTag));
  // A chain without a selected theme gets an empty one, so the build's theme holds throughout.
  const { theme: chosenTheme = {} } = getSelectedTheme(configuration.themes);
  // Absent values and empty records are removed before the merge, or they would cover the build's
  // own. With `fontWeights: null` from the chain, the build's button weight of 400 stays. What
  // neither of them has is filled in afterwards.
  const theme = withThemeDefaults(
    deepMerge(base.theme, withoutEmptyRecords(withoutAbsent(chosenTheme))),
  );
  // Needs the finished texts and theme, as the component library gets its share of both.
  const settings = buildUlkContextSettings(configuration, texts, theme, tenant.domain);
  const config: MobileConfig = {
    ...base,
    configuration,
    texts,
    assets: leaveOutUnusable(withoutAbsent(deepMerge(base.assets, data.assets)), assetNeeds),
    theme,
    ulkContext: mergeSettings(base.ulkContext, settings),
    systemLanguageTag,
  };
  // The override goes on before the check, so that the check sees the addresses the app will
  // really use.
  const overridden = applyMobileConfigOverride(config, tenant);
  checkCriticalContent(overridden);
  return overridden;
};
