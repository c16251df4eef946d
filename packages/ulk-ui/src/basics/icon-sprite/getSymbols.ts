import DOMPurify from "dompurify";
import { buildSymbol, getSymbolId } from "./buildSymbol.ts";
import type { IconRecord } from "./IconRecord.ts";

/** Icons come from the chain's content: they may paint, and run nothing. */
const paintOnly = {
  USE_PROFILES: { svg: true, svgFilters: true },
  ADD_TAGS: ["use"],
  FORBID_TAGS: ["title", "desc"],
  KEEP_CONTENT: false,
  // Ids begin with the icon's and hide no property of the document.
  SANITIZE_DOM: false,
  RETURN_DOM_FRAGMENT: true as const,
};

const symbols = new WeakMap<IconRecord, string>();

/** All in one go: cleaned one by one they take four times as long. */
const parseIcons = (icons: readonly IconRecord[]) => {
  const sheet = document.createElementNS("http://www.w3.org/2000/svg", "svg");
  sheet.append(...icons.flatMap((icon) => buildSymbol(icon) ?? []));
  const cleanSheet = DOMPurify.sanitize(sheet, paintOnly)?.firstElementChild;
  const markupById = new Map(
    Array.from(cleanSheet?.children ?? [], ({ id, outerHTML }) => [id, outerHTML]),
  );
  for (const icon of icons) symbols.set(icon, markupById.get(getSymbolId(icon)) ?? "");
};

/** The markup of the symbols of a sprite. Each icon is parsed once, however often it is drawn. */
export const getSymbols = (icons: readonly IconRecord[]) => {
  // Of two with one name the later stands in the place of the earlier.
  const uniqueIcons = Array.from(new Map(icons.map((icon) => [icon.name, icon])).values());
  const newIcons = uniqueIcons.filter((icon) => !symbols.has(icon));
  if (newIcons.length > 0) parseIcons(newIcons);
  return uniqueIcons.map((icon) => symbols.get(icon)).join("");
};
