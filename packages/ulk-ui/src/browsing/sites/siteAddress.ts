import type { Site } from "ulk-domain/sales-api/contract";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";

/** Those ready to print, or the first lines of the plain address. */
export const getSiteAddressLines = ({ contactDetails }: Site, i18n: I18nFormatter) => {
  const { address, addressV2 } = contactDetails;
  if (!addressV2) return { line1: address?.line1, line2: address?.line2, line3: address?.city };
  const { line1, line2, line3, line4 } = addressV2;
  return {
    line1: i18n.translatable(line1),
    line2: i18n.translatable(line2),
    line3: i18n.translatable(line3),
    line4: i18n.translatable(line4),
  };
};

/** The address in one line; empty without any. */
export const formatSiteAddressLine = (site: Site, i18n: I18nFormatter) =>
  Object.values(getSiteAddressLines(site, i18n)).filter(Boolean).join(", ");
