import { logger } from "ulk-domain/logger";
import { buildSymbol, getSymbolId } from "./buildSymbol.ts";
import type { IconRecord } from "./buildSymbol.ts";
import { isBuiltIn } from "./loadDefaultIcons.ts";

/** Icons come from the chain's content: they may paint, and run nothing. */
const paintOnly = {
  USE_PROFILES: { svg: true, svgFilters: true },
  ADD_TAGS: ["use"],
  FORBID_TAGS: ["title", "desc", "style"],
  KEEP_CONTENT: false,
  // Ids begin with the icon's and hide no property of the document.
  SANITIZE_DOM: false,
  RETURN_DOM_FRAGMENT: true as const,
};

const symbols = new WeakMap<IconRecord, string>();

/** All in one go: cleaned one by one they take four times as long. */
const cleanSymbols = async (elements: readonly Element[]) => {
  const { default: DOMPurify } = await import("dompurify");
  const sheet = document.createElementNS("http://www.w3.org/2000/svg", "svg");
  sheet.append(...elements);
  return Array.from(DOMPurify.sanitize(sheet, paintOnly)?.firstElementChild?.children ?? []);
};

/** A phone takes a while to read a hundred icons, and those that are built in only need other names. */
const writeBuiltInSymbol = (icon: IconRecord) => {
  const id = getSymbolId(icon);
  return icon.content
    .trim()
    .replaceAll(/ id="|url\(#/g, `$&${id}_`)
    .replace(/^<svg[^>]*/, (tag) => tag.replace(/ (xmlns|width|height)="[^"]*"/g, ""))
    .replace("<svg", `<symbol id="${id}"`)
    .replace(/svg>$/, "symbol>");
};

const parseIcons = async (icons: readonly IconRecord[]) => {
  const fromElsewhere = icons
    .filter((icon) => !isBuiltIn(icon))
    .flatMap((icon) => buildSymbol(icon) ?? []);
  const elements = fromElsewhere.length > 0 ? await cleanSymbols(fromElsewhere) : [];
  const markupById = new Map(elements.map(({ id, outerHTML }) => [id, outerHTML]));
  for (const icon of icons)
    symbols.set(
      icon,
      isBuiltIn(icon) ? writeBuiltInSymbol(icon) : (markupById.get(getSymbolId(icon)) ?? ""),
    );
};

/** The markup of the symbols of a sprite. Each icon is parsed once, however often it is drawn. */
export const getSymbols = async (icons: readonly IconRecord[]): Promise<string> => {
  // Of two with one name the later stands in the place of the earlier.
  const uniqueIcons = Array.from(new Map(icons.map((icon) => [icon.name, icon])).values());
  const newIcons = uniqueIcons.filter((icon) => !symbols.has(icon));
  try {
    if (newIcons.length > 0) await parseIcons(newIcons);
  } catch (error) {
    const builtInIcons = icons.filter(isBuiltIn);
    if (builtInIcons.length === icons.length) throw error;
    // A bad network may have lost the library that cleans the others.
    logger.error("Cannot draw icons that aren't built in.", error);
    return getSymbols(builtInIcons);
  }
  return uniqueIcons.map((icon) => symbols.get(icon)).join("");
};
