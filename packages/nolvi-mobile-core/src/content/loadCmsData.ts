import { mobileCoreLogger } from "../logs/loggers.ts";
import type { CmsData } from "./CmsData.ts";
import { cmsApiClient } from "./createCmsClient.ts";
import type { CmsDocument, LanguageTextDocument, SentConfiguration } from "./documents.ts";
import { getThemeAssets, isLogoMissing } from "./getThemeAssets.ts";
import {
  isCmsDataFresh,
  readOfflineCmsData,
  readStoredCmsData,
  storeOfflineCmsData,
} from "./storedCmsData.ts";

const isSameDocument = (one: CmsDocument, other: CmsDocument) =>
  Boolean(one.entityTag) && one.entityTag === other.entityTag;

type OnConfiguration = (configuration: SentConfiguration) => Promise<void>;

/**
 * Requests the chain's content. Unchanged documents and their pictures come from the phone. An old phone needs a
 * tenth of a second for the texts of all languages, so the configuration is passed on before they are read.
 */
export const fetchCmsData = async (
  checkConfigETagOnly = false,
  onConfiguration?: OnConfiguration,
): Promise<CmsData> => {
  const known = await readOfflineCmsData();
  // The copy may be the reason for a failed start, and the pictures stored by an earlier version may not be all that
  // this one needs.
  const isOutdated = (await readStoredCmsData())?.isOutdated;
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
    (checkConfigETagOnly ||
      (isSameDocument(languageText, known.languageText) && !isLogoMissing(known.assets)));
  if (isKnown) return known;

  const { themes } = configuration;
  const theme = themes?.allAssetsAndThemes?.[themes.selectedThemeName];
  if (!theme)
    throw new Error(`The CMS data lacks the selected theme '${themes?.selectedThemeName}'.`);
  return { configuration, languageText, assets: getThemeAssets(theme.assets) };
};

/** Their code isn't needed for the first page. If it is lost, the next start loads them. */
const loadLogosLate = async (assets: CmsData["assets"]) => {
  try {
    const { loadLogos } = await import("./loadLogos.ts");
    return await loadLogos(assets);
  } catch (error) {
    mobileCoreLogger.warn("The logos can't be stored.", error);
    return assets;
  }
};

/** The chain's content: the copy on the phone for half an hour, then the server's. */
export const loadCmsData = async (
  checkConfigETagOnly = false,
  onConfiguration?: OnConfiguration,
) => {
  try {
    const copy = await readStoredCmsData();
    if (copy?.payload && isCmsDataFresh(copy)) {
      mobileCoreLogger.info("CMS data loaded from cache.");
      return copy.payload;
    }
    mobileCoreLogger.info(
      `Retrieving CMS data from the API. checkConfigETagOnly: ${checkConfigETagOnly}`,
    );
    const data = await fetchCmsData(checkConfigETagOnly, onConfiguration);
    const { assets } = data;
    void storeOfflineCmsData(data, isLogoMissing(assets) ? () => loadLogosLate(assets) : undefined);
    return data;
  } catch (error) {
    mobileCoreLogger.error("Failed to load mobile CMS data", error);
    throw error;
  }
};
