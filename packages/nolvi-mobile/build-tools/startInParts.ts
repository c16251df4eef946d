import { join } from "node:path";
import type { Plugin } from "vite";

/** With all that it imports. */
const firstPart = join(import.meta.dirname, "../src/start-up/content/startPart.ts");

/** Of the main file, and then of the first. */
const tags = /(<script type="module")([^]*)<link rel="modulepreload"([^>]*) href=("[^"]*")>/;

/**
 * Cuts the code that every start needs into two files. The first begins the start: it is a script of the page, so that
 * it is fetched before the app's main file, which imports it, and runs while that is still being loaded. A third would
 * cost an old phone more than it gains by compiling them side by side.
 */
export const startInParts = (): Plugin => ({
  name: "start-in-parts",
  apply: "build",
  buildStart() {
    this.emitFile({ type: "chunk", id: firstPart, preserveSignature: "allow-extension" });
  },
  transformIndexHtml: {
    order: "post",
    handler: (html) =>
      html.replace(
        tags,
        '$1 async fetchpriority="high"$3 src=$4></script>\n    $1 fetchpriority="low"$2',
      ),
  },
});
