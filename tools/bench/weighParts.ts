import { build, minifySync } from "vite";
import type { Rolldown } from "vite";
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
  const { output } = (await build({
    root: "packages/nolvi-mobile",
    logLevel: "error",
    build: { write: false },
  })) as Rolldown.RolldownOutput;
  // The code of the start comes as scripts.
  const names = paths.map((path) => path.replace(".script.", "."));
  const codes: Record<string, string> = {};
  for (const chunk of output) {
    if (chunk.type !== "chunk" || !names.includes(`/${chunk.fileName}`)) continue;
    for (const [file, { code }] of Object.entries(chunk.modules))
      codes[getPartName(file)] = `${codes[getPartName(file)] ?? ""}\n${code ?? ""}`;
  }
  return Object.fromEntries(
    Object.entries(codes)
      .map(([name, code]) => [name, weigh(minifySync("part.js", code).code || code)] as const)
      .toSorted(([, one], [, other]) => other - one),
  );
};
