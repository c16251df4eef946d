import { build, minifySync } from "vite";
import type { Plugin } from "vite";
import { weigh } from "./firstLoad.ts";

/** A library by its name, our own code by package and folder. */
const getPartName = (file: string) =>
  /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(file)?.[1] ??
  /packages\/([^/]+)\/src\/([^/]+)/.exec(file)?.slice(1).join("/") ??
  "the build's own";

/** In kilobytes, the size of each part of the app in these build files. */
export const weighParts = async (paths: readonly string[]) => {
  // Libraries as guests get them.
  process.env.NODE_ENV = "production";
  // The code of the start comes as scripts.
  const names = paths.map((path) => path.replace(".script.", "."));
  const codes: Record<string, string> = {};
  const collectCodes: Plugin = {
    name: "collect-codes",
    // Before the scripts are made: they don't tell their parts.
    generateBundle(_, bundle) {
      for (const chunk of Object.values(bundle)) {
        if (chunk.type !== "chunk" || !names.includes(`/${chunk.fileName}`)) continue;
        for (const [file, { code }] of Object.entries(chunk.modules))
          codes[getPartName(file)] = `${codes[getPartName(file)] ?? ""}\n${code ?? ""}`;
      }
    },
  };
  await build({
    root: "packages/nolvi-mobile",
    logLevel: "error",
    plugins: [collectCodes],
    build: { write: false },
  });
  return Object.fromEntries(
    Object.entries(codes)
      .map(([name, code]) => [name, weigh(minifySync("part.js", code).code || code)] as const)
      .toSorted(([, one], [, other]) => other - one),
  );
};
