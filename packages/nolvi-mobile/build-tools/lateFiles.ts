import type { Plugin } from "vite";

/** What few guests ever need, or what its only user fetches anyway. */
const rarelyUsed =
  /@datadog|capacitor|capawesome|localematcher|hls\.js|youtube-video|developer-menu\/SecretSettings/;

/** Lists the files of late code beside the build: the app fetches them when the first page is there. */
export const lateFiles = (): Plugin => ({
  name: "late-files",
  apply: "build",
  generateBundle: {
    // When the page is written, too.
    order: "post",
    handler(_, bundle) {
      const page = bundle["index.html"];
      if (page?.type !== "asset") return;
      const late = Object.values(bundle).filter(
        (file) => file.type === "chunk" && !file.moduleIds.some((id) => rarelyUsed.test(id)),
      );
      const paths = late.map(({ fileName }) => `/${fileName}`);
      const list = this.emitFile({
        type: "asset",
        name: "late-files.json",
        source: JSON.stringify(paths),
      });
      page.source = String(page.source).replace(
        /(?<=name="late-files" content=")/,
        () => `/${this.getFileName(list)}`,
      );
    },
  },
});
