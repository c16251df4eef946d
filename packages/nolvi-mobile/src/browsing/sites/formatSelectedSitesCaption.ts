import type { Site } from "ulk-domain/sales-api/contract";
import { sortByTranslatedName } from "ulk-ui/browsing/sites";
import type { I18nFormatter } from "ulk-ui/texts";

/** The names of the cinemas in one text; undefined without any. */
export const formatSelectedSitesCaption = (sites: readonly Site[], i18n: I18nFormatter) =>
  sortByTranslatedName(sites, i18n)
    .map(({ name }) => i18n.translatable(name))
    .join(", ") || undefined;
