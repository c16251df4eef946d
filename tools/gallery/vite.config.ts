import { resolve } from "node:path";
import react from "@vitejs/plugin-react";
import { defineConfig } from "vite";
// By its path, so that it is bundled into this file: Node 20 runs no TypeScript.
import { demoChainMiddleware } from "../../packages/demo-chain/src/server/index.ts";

const components = ["ulk-ui", "nolvi-mobile"].map((name) =>
  resolve(import.meta.dirname, `../../packages/${name}/src`),
);

export default defineConfig({
  plugins: [
    react(),
    {
      name: "pictures",
      configureServer: ({ middlewares }) => void middlewares.use(demoChainMiddleware()),
    },
    {
      name: "new-examples",
      // Only this folder is watched by itself, and files that were there at the start.
      configureServer: ({ watcher }) => void watcher.add(components),
    },
  ],
  // Apart from the app's: each would throw away the libraries that the other has prepared.
  cacheDir: "../../node_modules/.vite-gallery",
  optimizeDeps: { entries: ["*.html", ...components.map((folder) => `${folder}/**/*.tsx`)] },
});
