import { match } from "@formatjs/intl-localematcher";
import { getSessionLanguageTag } from "ulk-domain/order/lifecycle";

interface CmsLanguages {
  allLanguageTags: readonly string[];
  primaryLanguageTag: string;
}

/** The chain's language for this guest: the one of the session, else the nearest to the phone's. */
export const chooseLanguageTag = (
  { languages }: { languages: CmsLanguages },
  deviceLanguageTag: string,
) => {
  const { allLanguageTags, primaryLanguageTag } = languages;
  const sessionTag = getSessionLanguageTag();
  if (sessionTag && allLanguageTags.includes(sessionTag)) return sessionTag;
  const [canonicalTag = deviceLanguageTag] = Intl.getCanonicalLocales(deviceLanguageTag);
  return match([canonicalTag], allLanguageTags, primaryLanguageTag, { algorithm: "best fit" });
};
