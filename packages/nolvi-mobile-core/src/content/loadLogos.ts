import { withTimeout } from "ulk-domain/http";
import { mobileCoreLogger } from "../logs/loggers.ts";
import type { CmsAssets } from "./CmsData.ts";
import { placeholderLogo } from "./placeholderLogo.ts";

const readAsDataUrl = (content: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.addEventListener("load", () => resolve(reader.result as string));
    reader.addEventListener("error", () => reject(reader.error ?? new Error("Unreadable.")));
    reader.readAsDataURL(content);
  });

/** In milliseconds, for each picture. */
const longestLoad = 10_000;

const fetchAsDataUrl = async (address: string) => {
  const answer = await fetch(address);
  // An error page isn't a picture.
  if (!answer.ok) throw new Error(`The answer has status ${answer.status}.`);
  const type = answer.headers.get("content-type");
  if (!type) return placeholderLogo;
  return type.toLowerCase().startsWith("image/svg")
    ? `data:${type};utf8,${encodeURIComponent(await answer.text())}`
    : readAsDataUrl(await answer.blob());
};

/** A picture as part of the stored content, so that it can be shown offline. If it fails, its address. */
const toDataUrl = async (address: string) => {
  if (address.startsWith("data:")) return address;
  try {
    return await withTimeout(() => fetchAsDataUrl(address), longestLoad);
  } catch (error) {
    mobileCoreLogger.warn("A logo can't be loaded.", error);
    return address;
  }
};

/** The assets with the logos themselves, for offline starts. */
export const loadLogos = async (assets: CmsAssets): Promise<CmsAssets> => {
  const [cinemaLogoDarkDataUrl, cinemaLogoLightDataUrl] = await Promise.all([
    toDataUrl(assets.cinemaLogoDarkDataUrl),
    toDataUrl(assets.cinemaLogoLightDataUrl),
  ]);
  return { ...assets, cinemaLogoDarkDataUrl, cinemaLogoLightDataUrl };
};
