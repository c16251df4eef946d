import type { match } from "@formatjs/intl-localematcher";
import { getSessionLanguageTag } from "ulk-domain/language";
import { mobileCoreLogger } from "../logs/loggers.ts";

interface CmsLanguages {
  allLanguageTags: readonly string[];
  primaryLanguageTag: string;
}
interface CmsDocument {
  languages: CmsLanguages;
}

const getCanonicalTag = (tag: string) => Intl.getCanonicalLocales(tag)[0] ?? tag;

/** Language and script, such as "zh Hant" of Taiwan. A chain may name a language as no phone reads it. */
const getWritten = (tag: string) => {
  try {
    const { language, script } = new Intl.Locale(tag).maximize();
    return `${language} ${script}`;
  } catch {
    return tag;
  }
};

/** Languages with several scripts. Only these need the platform's language data, which are slow. */
const languagesOfSeveralScripts = /^(az|kk|ku|mn|pa|sr|ug|uz|zh)\b/;
const areWrittenAlike = (one: string, other: string) =>
  !languagesOfSeveralScripts.test(one) || getWritten(one) === getWritten(other);

/** Plain is the phone's very tag, or the only one in its language. */
const findPlainMatch = (tag: string, { allLanguageTags }: CmsLanguages) => {
  if (allLanguageTags.includes(tag)) return tag;
  const [language] = tag.split("-");
  const [match, another] = allLanguageTags.filter((one) => one.split("-")[0] === language);
  return match && !another && areWrittenAlike(match, tag) ? match : undefined;
};

let matcher: { match: typeof match } | undefined;

/**
 * Fetches the world's languages where it takes them to find the nearest. To be called with the chain's
 * content before a language is chosen; without them that is the chain's first.
 */
export const prepareLanguageChoice = async (
  { languages }: CmsDocument,
  deviceLanguageTag: string,
) => {
  if (findPlainMatch(getCanonicalTag(deviceLanguageTag), languages)) return;
  try {
    matcher = await import("@formatjs/intl-localematcher");
  } catch (error) {
    // On a bad network the chain's first language is better than no start.
    mobileCoreLogger.warn("The world's languages can't be loaded.", error);
  }
};

/** The chain's language that is nearest to the phone's. */
export const getNearestLanguageTag = ({ languages }: CmsDocument, deviceLanguageTag: string) => {
  const { allLanguageTags, primaryLanguageTag } = languages;
  const tag = getCanonicalTag(deviceLanguageTag);
  return (
    findPlainMatch(tag, languages) ??
    matcher?.match([tag], allLanguageTags, primaryLanguageTag, { algorithm: "best fit" }) ??
    primaryLanguageTag
  );
};

/** The chain's language for this guest: the session's, else the nearest to the phone's. */
export const chooseLanguageTag = (document: CmsDocument, deviceLanguageTag: string) => {
  const sessionTag = getSessionLanguageTag();
  return sessionTag && document.languages.allLanguageTags.includes(sessionTag)
    ? sessionTag
    : getNearestLanguageTag(document, deviceLanguageTag);
};
