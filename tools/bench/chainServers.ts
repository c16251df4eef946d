import { gzipSync } from "node:zlib";
import type { OutgoingHttpHeaders, ServerResponse } from "node:http";
import type { Plugin } from "vite";
import type { LanguageTextDocument } from "../../packages/nolvi-mobile-core/src/content/documents.ts";
import { photographs } from "./photographs.ts";

const furtherLanguages = ["de", "es", "it", "ja", "nl", "pl", "pt", "sv"];

/** The demo chain writes in two languages; the others say what its second does. */
const addLanguages = (body: string) => {
  const { languageText } = JSON.parse(body) as LanguageTextDocument;
  for (const tag of furtherLanguages) languageText[tag] = languageText.fr!;
  return JSON.stringify({ languageText });
};

/** The preview server compresses only its own files, not what the demo chain answers. */
const compress = (response: ServerResponse, change = (body: string) => body) => {
  const writeHead = response.writeHead.bind(response);
  const end = response.end.bind(response);
  response.writeHead = (status: number, headers?: unknown) => {
    const own = headers as OutgoingHttpHeaders | undefined;
    if (own?.["Content-Type"] !== "application/json") return writeHead(status, own);
    response.end = (body?: unknown) =>
      typeof body === "string" ? end(gzipSync(change(body))) : end();
    return writeHead(status, { ...own, "Content-Encoding": "gzip" });
  };
};

/**
 * Has the demo chain answer as the servers of a real one do: compressed, with texts in ten languages, and with
 * photographs of its films. Its own pictures are drawings, each of which browsers open as a page.
 */
export const chainServers = (): Plugin => ({
  name: "chain-servers",
  enforce: "pre",
  configurePreviewServer: ({ middlewares }) =>
    void middlewares.use((request, response, next) => {
      const photograph = photographs.get(request.url?.split("?")[1] ?? "");
      if (photograph) {
        response.setHeader("Cache-Control", "max-age=300");
        response.setHeader("Content-Type", "image/png");
        response.end(photograph);
        return;
      }
      compress(response, request.url?.endsWith("/language-text") ? addLanguages : undefined);
      next();
    }),
});
