import { join } from "node:path";
import type { Plugin } from "vite";

/** With all that they import. */
const parts = ["react-dom/client", join(import.meta.dirname, "../src/start-up/cinemaPart.ts")];

/**
 * Cuts the code that every start needs into files, which browsers compile side by side. No more than these:
 * many servers get only six requests at a time.
 */
export const startInParts = (): Plugin => ({
  name: "start-in-parts",
  apply: "build",
  buildStart() {
    for (const id of parts)
      this.emitFile({ type: "chunk", id, preserveSignature: "allow-extension" });
  },
});
