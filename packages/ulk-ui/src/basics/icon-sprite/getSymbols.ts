import { logger } from "ulk-domain/logger";
import { getSymbolId } from "./IconRecord.ts";
import type { IconRecord } from "./IconRecord.ts";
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

/** The chain's own icons, by the ids of their symbols. All at once, as one by one takes four times as long. */
const buildCustomSymbols = async (icons: readonly IconRecord[]) => {
  if (icons.length === 0) return new Map<string, string>();
  const [{ default: DOMPurify }, { buildSymbol }] = await Promise.all([
    import("dompurify"),
    import("./buildSymbol.ts"),
  ]);
  // In a task of its own: an old phone has just run the library.
  await new Promise((resolve) => setTimeout(resolve));
  const sheet = document.createElementNS("http://www.w3.org/2000/svg", "svg");
  sheet.append(...icons.flatMap((icon) => buildSymbol(icon) ?? []));
  const clean = DOMPurify.sanitize(sheet, sanitizeOptions)?.firstElementChild?.children ?? [];
  return new Map(Array.from(clean, ({ id, outerHTML }) => [id, outerHTML]));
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
  const customSymbols = await buildCustomSymbols(icons.filter((icon) => !isBuiltIn(icon)));
  for (const icon of icons)
    symbols.set(
      icon,
      isBuiltIn(icon) ? createBuiltInSymbol(icon) : (customSymbols.get(getSymbolId(icon)) ?? ""),
    );
};

/** The markup of a sprite's symbols. Each icon is parsed only once. */
export const getSymbols = async (icons: readonly IconRecord[]): Promise<readonly string[]> => {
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
  return uniqueIcons.map((icon) => symbols.get(icon) ?? "");
};
