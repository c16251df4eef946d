import type { CmsAssets } from "./CmsData.ts";
import type { ThemeAssets } from "./documents.ts";
import { placeholderLogo } from "./placeholderLogo.ts";

/** Whether a logo is missing or only a placeholder, and has to be loaded again. */
export const isLogoMissing = ({ cinemaLogoDarkDataUrl, cinemaLogoLightDataUrl }: CmsAssets) =>
  [cinemaLogoDarkDataUrl, cinemaLogoLightDataUrl].some(
    (logo) => logo === placeholderLogo || !logo.startsWith("data:"),
  );

/** The assets for the first render: the logos by their addresses. */
export const getThemeAssets = ({ shared, livingTicket }: ThemeAssets): CmsAssets => {
  const { dark, light } = shared.cinemaLogos;
  if (!dark || !light) throw new Error("Some asset URLs are null or undefined");
  return {
    cinemaLogoDarkDataUrl: dark,
    cinemaLogoLightDataUrl: light,
    fonts: shared.fonts,
    customIcons: shared.customIcons,
    ...livingTicket,
  };
};
