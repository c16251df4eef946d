import { logger } from "ulk-domain/logger";
import { buildSymbol, getSymbolId } from "./buildSymbol.ts";
import type { IconRecord } from "./buildSymbol.ts";
import { isBuiltIn } from "./loadDefaultIcons.ts";

/** Icons come from the chain's content, and must not run scripts. */
const sanitizeOptions = {
  USE_PROFILES: { svg: true, svgFilters: true },
  // An animated link could lead to a script: the library removes an `attributeName` that is a link's.
  ADD_TAGS: ["use", "animate"],
  ADD_ATTR: ["calcmode", "from", "to"],
  FORBID_TAGS: ["title", "desc", "style"],
  KEEP_CONTENT: false,
  // Not needed: with their prefix, ids can't hide properties of the document.
  SANITIZE_DOM: false,
  RETURN_DOM_FRAGMENT: true as const,
};

const symbols = new WeakMap<IconRecord, string>();

/** All at once, as one by one takes four times as long. */
const sanitizeSymbols = async (elements: readonly Element[]) => {
  const { default: DOMPurify } = await import("dompurify");
  // In a task of its own: an old phone has just run the library.
  await new Promise((resolve) => setTimeout(resolve));
  const sheet = document.createElementNS("http://www.w3.org/2000/svg", "svg");
  sheet.append(...elements);
  return Array.from(DOMPurify.sanitize(sheet, sanitizeOptions)?.firstElementChild?.children ?? []);
};

/** Parsing a hundred icons is slow on a phone, and the built-in ones only need prefixed ids. */
const createBuiltInSymbol = (icon: IconRecord) => {
  const id = getSymbolId(icon);
  return icon.content
    .trim()
    .replaceAll(/ id="|url\(#/g, `$&${id}_`)
    .replace(/^<svg[^>]*/, (tag) => tag.replace(/ (xmlns|width|height)="[^"]*"/g, ""))
    .replace("<svg", `<symbol id="${id}"`)
    .replace(/svg>$/, "symbol>");
};

const parseIcons = async (icons: readonly IconRecord[]) => {
  const customSymbols = icons
    .filter((icon) => !isBuiltIn(icon))
    .flatMap((icon) => buildSymbol(icon) ?? []);
  const elements = customSymbols.length > 0 ? await sanitizeSymbols(customSymbols) : [];
  const markupById = new Map(elements.map(({ id, outerHTML }) => [id, outerHTML]));
  for (const icon of icons)
    symbols.set(
      icon,
      isBuiltIn(icon) ? createBuiltInSymbol(icon) : (markupById.get(getSymbolId(icon)) ?? ""),
    );
};

/** The markup of a sprite's symbols. Each icon is parsed only once. */
export const getSymbols = async (icons: readonly IconRecord[]): Promise<string> => {
  // The later of two icons with the same name replaces the earlier.
  const uniqueIcons = Array.from(new Map(icons.map((icon) => [icon.name, icon])).values());
  const newIcons = uniqueIcons.filter((icon) => !symbols.has(icon));
  try {
    if (newIcons.length > 0) await parseIcons(newIcons);
  } catch (error) {
    const builtInIcons = icons.filter(isBuiltIn);
    if (builtInIcons.length === icons.length) throw error;
    // The library that sanitises the others may have failed to load.
    logger.error("Cannot draw icons that aren't built in.", error);
    return getSymbols(builtInIcons);
  }
  return uniqueIcons.map((icon) => symbols.get(icon)).join("");
};
