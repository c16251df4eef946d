import type { Plugin } from "vite";

const stylesheet = /\s*<link rel="stylesheet"[^>]*>/g;

/** Puts the app's css below the loading indicator, which browsers then draw without waiting for it. */
export const firstFrame = (): Plugin => ({
  name: "first-frame",
  apply: "build",
  transformIndexHtml: {
    order: "post",
    handler: (html) => {
      if (!html.includes("start-indicator")) return html;
      const links = html.match(stylesheet) ?? [];
      return html.replace(stylesheet, "").replace("</body>", () => `${links.join("")}\n  </body>`);
    },
  },
});
