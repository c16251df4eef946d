import react from "@vitejs/plugin-react";
import { defineConfig } from "vite";

export default defineConfig({
  plugins: [react()],
  // Apart from the app's: each would throw away the libraries that the other has prepared.
  cacheDir: "../../node_modules/.vite-gallery",
  optimizeDeps: { entries: ["*.html", "../../packages/ulk-ui/src/**/*.tsx"] },
});
