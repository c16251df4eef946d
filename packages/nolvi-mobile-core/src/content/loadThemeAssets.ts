import { withTimeout } from "ulk-domain/http";
import { mobileCoreLogger } from "../logs/loggers.ts";
import type { CmsAssets } from "./CmsData.ts";
import type { ThemeAssets } from "./documents.ts";
import { placeholderLogo } from "./placeholderLogo.ts";

const readAsDataUrl = (content: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.addEventListener("load", () => resolve(reader.result as string));
    reader.addEventListener("error", () => reject(reader.error ?? new Error("Unreadable.")));
    reader.readAsDataURL(content);
  });

/** In milliseconds: no guest waits longer for a picture. */
const longestLoad = 10_000;

const fetchAsDataUrl = async (address: string) => {
  const answer = await fetch(address);
  const type = answer.headers.get("content-type");
  // The page of an error is no picture.
  if (!answer.ok || !type) return undefined;
  return type.toLowerCase().startsWith("image/svg")
    ? `data:${type};utf8,${encodeURIComponent(await answer.text())}`
    : readAsDataUrl(await answer.blob());
};

/** Makes a picture part of the stored content, so that it is there without a network. */
const toDataUrl = async (address: string) => {
  try {
    return await withTimeout(() => fetchAsDataUrl(address), longestLoad);
  } catch (error) {
    mobileCoreLogger.warn("A logo can't be loaded.", error);
    return undefined;
  }
};

/** Whether a placeholder stands in for a logo, which may be there the next time. */
export const isLogoMissing = ({ cinemaLogoDarkDataUrl, cinemaLogoLightDataUrl }: CmsAssets) =>
  [cinemaLogoDarkDataUrl, cinemaLogoLightDataUrl].includes(placeholderLogo);

export const loadThemeAssets = async ({
  shared,
  livingTicket,
}: ThemeAssets): Promise<CmsAssets> => {
  const { dark, light } = shared.cinemaLogos;
  if (!dark || !light) throw new Error("Some asset URLs are null or undefined");
  const [darkLogo, lightLogo] = await Promise.all([toDataUrl(dark), toDataUrl(light)]);
  return {
    cinemaLogoDarkDataUrl: darkLogo ?? placeholderLogo,
    cinemaLogoLightDataUrl: lightLogo ?? placeholderLogo,
    fonts: shared.fonts,
    customIcons: shared.customIcons,
    ...livingTicket,
  };
};
