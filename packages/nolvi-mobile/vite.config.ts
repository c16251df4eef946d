import react from "@vitejs/plugin-react";
import { defineConfig } from "vite";
// By its path, so that it is bundled into this file: Node 20 runs no TypeScript.
import { handle } from "../demo-chain/src/server/index.ts";

/** The toolkit registers every part it has at import; this lets the build drop the unused ones. */
const unusedToolkitParts = {
  test: /node_modules\/(@ionic\/(core|react)|ionicons)\/(?!.*\.css)/,
  sideEffects: false,
};

export default defineConfig({
  plugins: [
    react(),
    {
      name: "demo-chain",
      configureServer: (server) => void server.middlewares.use(handle),
      configurePreviewServer: (server) => void server.middlewares.use(handle),
    },
  ],
  build: {
    target: ["chrome79", "safari14"],
    rolldownOptions: { treeshake: { moduleSideEffects: [unusedToolkitParts] } },
  },
});
