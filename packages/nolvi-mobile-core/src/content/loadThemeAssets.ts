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

/** Makes a picture part of the stored content, so that it is there without a network. */
export const toDataUrl = async (address: string) => {
  const answer = await fetch(address);
  const type = answer.headers.get("content-type");
  // The page of an error is no picture.
  if (!answer.ok || !type) return undefined;
  return type.toLowerCase().startsWith("image/svg")
    ? `data:${type};utf8,${encodeURIComponent(await answer.text())}`
    : readAsDataUrl(await answer.blob());
};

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
