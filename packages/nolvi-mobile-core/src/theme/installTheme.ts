import { logger } from "ulk-domain/logger";
import type { FontFamily } from "../content/Theme.ts";
import type { Variables } from "./buildThemeVariables.ts";

export const setCssVariables = (variables: Variables) => {
  for (const [name, value] of Object.entries(variables))
    document.documentElement.style.setProperty(`--wx-${name}`, value);
};

const formats = new Map([
  ["ttf", "truetype"],
  ["otf", "opentype"],
  ["woff", "woff"],
  ["woff2", "woff2"],
]);

const getFormat = (source: string) => {
  const format = formats.get(source.slice(source.lastIndexOf(".") + 1));
  if (!format) throw new Error("Unsupported font source extension");
  return format;
};

/** Quoted for CSS, so that a URL or a name can't add rules of its own. */
const quote = (text: string) =>
  `'${text.replaceAll(/[\\'\n\r\f]/g, (character) => `\\${character.codePointAt(0)?.toString(16)} `)}'`;

/** Words and numbers such as "oblique 10deg", which CSS needs without quotes. */
const toKeywords = (value: string | number = "normal") => String(value).replaceAll(/[^\w .-]/g, "");

type FontFace = FontFamily["fontFaces"][number];

const createFontFaceRule = (family: string, { source, weight, style }: FontFace) => `@font-face {
  font-family: ${quote(family)};
  src: url(${quote(source)}) format('${getFormat(source)}');
  font-weight: ${toKeywords(weight)};
  font-style: ${toKeywords(style)};
  font-display: swap;
}`;

/** A missing font is no reason to fail. */
const tryCreateFontFaceRule = (family: string, face: FontFace) => {
  try {
    return createFontFaceRule(family, face);
  } catch (error) {
    logger.error(`Cannot install a file of the font '${family}'.`, error);
    return "";
  }
};

let installed: HTMLStyleElement | undefined;

/** Removes the previous theme's fonts. */
export const installFontFaces = (families: readonly FontFamily[]) => {
  const style = document.createElement("style");
  style.textContent = families
    .flatMap(({ family, fontFaces }) =>
      fontFaces.map((face) => tryCreateFontFaceRule(family, face)),
    )
    .join("\n");
  installed?.remove();
  installed = style;
  document.head.append(style);
};
