import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import type { Plugin } from "vite";

const fileName = "user-agent-parser.js";
const { resolve } = createRequire(import.meta.url);

/** Puts the library beside the app as it is: the check of the web view works without the app. */
export const userAgentParser = (): Plugin => {
  const source = readFileSync(resolve("ua-parser-js/dist/ua-parser.pack.js"));
  return {
    name: "user-agent-parser",
    configureServer: ({ middlewares }) =>
      void middlewares.use(`/${fileName}`, (_request, response) =>
        response.setHeader("content-type", "text/javascript").end(source),
      ),
    generateBundle() {
      this.emitFile({ type: "asset", fileName, source });
    },
  };
};
