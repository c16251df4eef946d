import type { DeepPartial } from "ulk-domain/records";
import { mobileCoreLogger } from "../logs/loggers.ts";
import type { CmsAssets } from "./CmsData.ts";
import type { ThemeAssets } from "./documents.ts";
import { placeholderLogo } from "./placeholderLogo.ts";

/** Whether a logo is missing or only a placeholder, and has to be loaded again. */
export const isLogoMissing = ({ cinemaLogoDarkDataUrl, cinemaLogoLightDataUrl }: CmsAssets) =>
  [cinemaLogoDarkDataUrl, cinemaLogoLightDataUrl].some(
    (logo) => logo === placeholderLogo || !logo.startsWith("data:"),
  );

/** The assets for the first render: the logos by their addresses. */
export const getThemeAssets = (sent?: DeepPartial<ThemeAssets> | null): CmsAssets => {
  const { shared, livingTicket } = sent ?? {};
  const { dark, light } = shared?.cinemaLogos ?? {};
  return {
    cinemaLogoDarkDataUrl: dark || light || placeholderLogo,
    cinemaLogoLightDataUrl: light || dark || placeholderLogo,
    fonts: shared?.fonts,
    customIcons: shared?.customIcons,
    ...livingTicket,
  };
};

/** The assets with the logos themselves. If the code for this is lost, the next start loads them. */
export const loadMissingLogos = async (assets: CmsAssets) => {
  if (!isLogoMissing(assets)) return assets;
  try {
    const { loadLogos } = await import("./loadLogos.ts");
    return await loadLogos(assets);
  } catch (error) {
    mobileCoreLogger.warn("The logos can't be stored.", error);
    return assets;
  }
};
