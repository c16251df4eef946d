import { resolve } from "node:path";
import type { Plugin } from "vite";

/** The same folders as in the file that brings their styles. */
const lateFolders =
  /packages\/(ulk-ui\/src\/(order|payments|completed-orders)|nolvi-mobile\/src\/(ordering|developer-menu))\//;
const lateStylesFile = resolve(import.meta.dirname, "../src/start-up/lateStyles.ts");

/** Keeps the styles of late pages out of the first load. */
export const lateStyles = (): Plugin => ({
  name: "late-styles",
  apply: "build",
  enforce: "pre",
  resolveId: {
    filter: { id: /\.css$/ },
    handler: (source, importer = "") =>
      source.startsWith(".") && lateFolders.test(resolve(importer, "..", source))
        ? { id: lateStylesFile, moduleSideEffects: true }
        : undefined,
  },
});
