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

/** As a text of CSS: an address or a name must not end it and go on with rules of its own. */
const quote = (text: string) =>
  `'${text.replaceAll(/[\\'\n\r\f]/g, (sign) => `\\${sign.codePointAt(0)?.toString(16)} `)}'`;

const createFontFaceRule = (family: string, face: FontFamily["fontFaces"][number]) => `@font-face {
  font-family: ${quote(family)};
  src: url(${quote(face.source)}) format('${getFormat(face.source)}');
  font-weight: ${face.weight ?? "normal"};
  font-style: ${face.style ?? "normal"};
  font-display: swap;
}`;

let installed: HTMLStyleElement | undefined;

/** Those of the last theme go. */
export const installFontFaces = (families: readonly FontFamily[]) => {
  const style = document.createElement("style");
  style.textContent = families
    .flatMap(({ family, fontFaces }) => fontFaces.map((face) => createFontFaceRule(family, face)))
    .join("\n");
  installed?.remove();
  installed = style;
  document.head.append(style);
};
