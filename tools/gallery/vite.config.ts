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
      // By default only this folder is watched, and only files that existed at the start.
      configureServer: ({ watcher }) => void watcher.add(components),
    },
  ],
  // Not the app's folder: each server would delete the libraries that the other has bundled.
  cacheDir: "../../node_modules/.vite-gallery",
  optimizeDeps: { entries: ["*.html", ...components.map((folder) => `${folder}/**/*.tsx`)] },
});
