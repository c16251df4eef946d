import { readdirSync } from "node:fs";
import { join, resolve } from "node:path";
import type { Plugin } from "vite";

const packages = resolve(import.meta.dirname, "../..");

/** Of what isn't there at the start. */
const lateFolders = [
  "ulk-ui/src/completed-orders",
  "ulk-ui/src/order",
  "ulk-ui/src/payments",
  "nolvi-mobile/src/developer-menu",
  "nolvi-mobile/src/ordering",
].map((folder) => join(packages, folder, "/"));

const listStyles = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: "utf8" })
    .filter((file) => file.endsWith(".css"))
    .toSorted()
    .map((file) => join(folder, file));

/** All late styles, as one module. */
const writeModule = () => {
  const imports = lateFolders
    .flatMap(listStyles)
    .map((file, index) => `import style${index} from ${JSON.stringify(`${file}?inline`)};`);
  const adder = join(packages, "nolvi-mobile/src/start-up/late-code/addLateStyles.ts");
  return `import { addLateStyles } from ${JSON.stringify(adder)};
${imports.join("\n")}
addLateStyles([${imports.map((_, index) => `style${index}`).join()}]);`;
};

const moduleId = "\0late-styles";

/** Keeps the styles of late pages out of the first load: each of their imports leads to all of them. */
export const lateStyles = (): Plugin => ({
  name: "late-styles",
  apply: "build",
  enforce: "pre",
  resolveId: {
    filter: { id: /\.css$/ },
    handler: (source, importer = "") => {
      const file = resolve(importer, "..", source);
      const isLate =
        source.startsWith(".") && lateFolders.some((folder) => file.startsWith(folder));
      return isLate ? { id: moduleId, moduleSideEffects: true } : undefined;
    },
  },
  load: {
    filter: { id: new RegExp(`^${moduleId}$`) },
    handler: writeModule,
  },
});
