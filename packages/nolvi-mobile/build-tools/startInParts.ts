import { join } from "node:path";
import type { Plugin } from "vite";

/** With all that they import. */
const parts = ["content/startPart.ts", "first-frame/drawingPart.ts"].map((file) =>
  join(import.meta.dirname, "../src/start-up", file),
);

const [first, last] = [' fetchpriority="high"', ' fetchpriority="low"'];

const preloadLink = /\s*<link rel="modulepreload"([^>]*) href=("[^"]*")>/g;

/**
 * Cuts the code that every start needs into files, which browsers compile side by side. No more than these:
 * many servers get only six requests at a time. Each is a script of the page, so that it runs as soon as it
 * is there, while the page is still being read and the app's main file, which imports it, still being loaded. The
 * one that begins the start is fetched first, and the main file last.
 */
export const startInParts = (): Plugin => ({
  name: "start-in-parts",
  apply: "build",
  buildStart() {
    for (const id of parts)
      this.emitFile({ type: "chunk", id, preserveSignature: "allow-extension" });
  },
  transformIndexHtml: {
    order: "post",
    handler: (html) => {
      const scripts = Array.from(
        html.matchAll(preloadLink),
        ([, attributes = "", path = ""]) =>
          `<script type="module" async${path.includes("startPart") ? first : ""}${attributes} src=${path}></script>\n    `,
      );
      return html
        .replace(preloadLink, "")
        .replace('<script type="module"', (main) => `${scripts.join("")}${main}${last}`);
    },
  },
});
