import { now } from "ulk-domain/records";
import { mobileCoreLogger } from "../logs/loggers.ts";
import type { CmsData } from "./CmsData.ts";
import { cmsApiClient } from "./createCmsClient.ts";
import type { CmsDocument, LanguageTextDocument, SentConfiguration } from "./documents.ts";
import { hasFailedTrial } from "./contentTrial.ts";
import { getSelectedTheme } from "./getSelectedTheme.ts";
import { getLogoLoader, getThemeAssets, isLogoMissing } from "./getThemeAssets.ts";
import {
  CacheDurationMinutes,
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

  const { assets } = getSelectedTheme(configuration.themes);
  return { configuration, languageText, assets: getThemeAssets(assets) };
};

/** What the server has sent last: guests often return to an app that goes on with other content for now. */
let latest: { data: CmsData; loadedAt: number } | undefined;

const loadFromServer = async (...how: Parameters<typeof fetchCmsData>) => {
  const [checkConfigETagOnly = false] = how;
  const longestUse = CacheDurationMinutes.CmsData * 60_000;
  if (checkConfigETagOnly && latest && Math.abs(now() - latest.loadedAt) < longestUse)
    return latest.data;
  mobileCoreLogger.info(
    `Retrieving CMS data from the API. checkConfigETagOnly: ${checkConfigETagOnly}`,
  );
  const data = await fetchCmsData(...how);
  latest = { data, loadedAt: now() };
  return data;
};

/**
 * The chain's content: the copy on the phone for half an hour, then the server's. That replaces the copy only when the
 * app has started with it.
 */
export const loadCmsData = async (...how: Parameters<typeof fetchCmsData>) => {
  try {
    const copy = await readStoredCmsData();
    if (copy?.payload && isCmsDataFresh(copy)) {
      mobileCoreLogger.info("CMS data loaded from cache.");
      return copy.payload;
    }
    const data = await loadFromServer(...how);
    // Good for another half an hour.
    if (data === copy?.payload) void storeOfflineCmsData(data, getLogoLoader(data.assets));
    else if (copy?.payload && hasFailedTrial(data)) {
      mobileCoreLogger.warn("The app has failed with this CMS data, going on with the copy.");
      return copy.payload;
    }
    return data;
  } catch (error) {
    mobileCoreLogger.error("Failed to load mobile CMS data", error);
    throw error;
  }
};
