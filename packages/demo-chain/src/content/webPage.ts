/*
 * Builds a small HTML page from translatable texts, with the brand's name and colours and in one
 * of its languages, and returns it as a response.
 */
import type { TranslatableText } from "ulk-domain/sales-api/contract";
import { HttpResponse } from "../chain/operations.ts";
import { inLanguage } from "../chain/texts.ts";
import type { Brand } from "./brand.ts";

/** A page of the chain's own website, in its colours. */
export const webPage = (
  { name, tenant, languages }: Brand,
  texts: TranslatableText[],
  languageTag: string | null,
) => {
  const scheme = tenant.theme.modes.find((mode) => mode.isDefault)?.colorScheme;
  // An unknown tag, or null, falls back to the brand's first language; the texts and the lang
  // attribute then use the same tag.
  const { tag } = languages.find((language) => language.tag === languageTag) ?? languages[0];
  // The first text becomes title and heading, the others one paragraph each.
  const [heading, ...paragraphs] = texts.map((text) => inLanguage(text, tag));
  const html = `<!doctype html>
<html lang="${tag}">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>${heading} – ${name}</title>
  <body style="margin: 24px; font: 16px/1.5 sans-serif; background: ${scheme?.background.screen}; color: ${scheme?.typography.paragraph}">
    <h1 style="color: ${scheme?.primary}">${heading}</h1>
    ${paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join("\n    ")}
  </body>
</html>
`;
  return new HttpResponse(html, { "Content-Type": "text/html; charset=utf-8" });
};
