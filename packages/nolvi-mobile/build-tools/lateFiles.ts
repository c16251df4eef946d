import type { Plugin } from "vite";

/** What few guests ever need, or what its only user fetches anyway. */
const rarelyUsed =
  /@datadog|capacitor|capawesome|localematcher|hls\.js|youtube-video|developer-menu\/SecretSettings/;

/** Lists the files of late code in the page: the app fetches them when the first page is there. */
export const lateFiles = (): Plugin => ({
  name: "late-files",
  transformIndexHtml: {
    order: "post",
    handler: (html, { bundle = {} }) => {
      const chunks = Object.values(bundle).filter((file) => file.type === "chunk");
      const late = chunks.filter(
        ({ fileName, moduleIds, isEntry }) =>
          !isEntry && !html.includes(fileName) && !moduleIds.some((id) => rarelyUsed.test(id)),
      );
      const files = late.flatMap(({ fileName, viteMetadata }) => [
        ...(viteMetadata?.importedCss ?? []),
        fileName,
      ]);
      const paths = [...new Set(files)].map((file) => `/${file}`);
      return html.replace("<!-- lateFiles -->", () => JSON.stringify(paths));
    },
  },
});
