/** The language in lower and the country in upper case, as tables have them: "FR-ca" is "fr-CA". */
const parseLanguageTag = (tag: string) => {
  const [language = "", country] = tag.split("-");
  const parts = { language: language.toLowerCase(), country: country?.toUpperCase() };
  return { ...parts, full: [parts.language, parts.country].filter(Boolean).join("-") };
};

/** What a table has for a language tag, or else for its language. */
export const resolveLocaleAsset = <Asset>(
  table: Readonly<Record<string, Asset>>,
  tag: string | undefined,
  fallback: Asset,
) => {
  if (!tag) return fallback;
  const { full, language } = parseLanguageTag(tag);
  return table[full] ?? table[language] ?? fallback;
};
