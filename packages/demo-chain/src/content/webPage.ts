import { Answer } from "../chain/operations.ts";
import type { Brand } from "./brand.ts";

/** A page of the chain's own website, in its colours. */
export const webPage = ({ name, tenant, languages }: Brand, [heading, ...paragraphs]: string[]) => {
  const scheme = tenant.theme.modes.find((mode) => mode.isDefault)?.colorScheme;
  const html = `<!doctype html>
<html lang="${languages[0].tag}">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>${heading} – ${name}</title>
  <body style="margin: 24px; font: 16px/1.5 sans-serif; background: ${scheme?.background.screen}; color: ${scheme?.typography.paragraph}">
    <h1 style="color: ${scheme?.primary}">${heading}</h1>
    ${paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join("\n    ")}
  </body>
</html>
`;
  return new Answer(html, { "Content-Type": "text/html; charset=utf-8" });
};
