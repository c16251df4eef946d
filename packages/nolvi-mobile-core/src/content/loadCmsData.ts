import { mobileCoreLogger } from "../logs/loggers.ts";
import type { CmsData } from "./CmsData.ts";
import { cmsApiClient } from "./createCmsClient.ts";
import type { CmsDocument, LanguageTextDocument, SentConfiguration } from "./documents.ts";
import { getSelectedTheme } from "./getSelectedTheme.ts";
import { getThemeAssets, isLogoMissing } from "./getThemeAssets.ts";
import { readFreshCmsData, receiveCmsData } from "./nextCmsData.ts";
import { readStoredCmsData } from "./storedCmsData.ts";

const isSameDocument = (one: CmsDocument, other: CmsDocument) =>
  Boolean(one.entityTag) && one.entityTag === other.entityTag;

type OnConfiguration = (configuration: SentConfiguration) => Promise<void>;

/**
 * Requests the chain's content. Unchanged documents and their pictures come from the phone. An old phone needs a
 * tenth of a second for the texts of all languages, so the configuration is passed on before they are read.
 */
export const fetchCmsData = async (onConfiguration?: OnConfiguration): Promise<CmsData> => {
  // An outdated copy may be the reason for a failed start, and the pictures stored by an earlier version may not be all
  // that this one needs.
  const { payload: known, isOutdated } = (await readStoredCmsData()) ?? {};
  const compare = <Document extends CmsDocument>(document: Document | undefined) =>
    document && isOutdated ? { ...document, entityTag: undefined } : document;
  const { salesChannel } = cmsApiClient.instance;
  const configuration = await salesChannel.getConfiguration<SentConfiguration>(
    compare(known?.configuration),
  );
  await onConfiguration?.(configuration);
  const languageText = await salesChannel.getLanguageText<LanguageTextDocument>(
    compare(known?.languageText),
  );
  const isKnown =
    known &&
    !isOutdated &&
    isSameDocument(configuration, known.configuration) &&
    isSameDocument(languageText, known.languageText) &&
    !isLogoMissing(known.assets);
  if (isKnown) return known;

  const { assets } = getSelectedTheme(configuration.themes);
  return { configuration, languageText, assets: getThemeAssets(assets) };
};

/**
 * The chain's content: the copy on the phone for half an hour, then the server's. That replaces the copy only when the
 * app has started with it.
 */
export const loadCmsData = async (onConfiguration?: OnConfiguration) => {
  try {
    const fresh = await readFreshCmsData();
    if (fresh) {
      mobileCoreLogger.info("CMS data loaded from cache.");
      return fresh;
    }
    mobileCoreLogger.info("Retrieving CMS data from the API.");
    return await receiveCmsData(await fetchCmsData(onConfiguration));
  } catch (error) {
    mobileCoreLogger.error("Failed to load mobile CMS data", error);
    throw error;
  }
};
