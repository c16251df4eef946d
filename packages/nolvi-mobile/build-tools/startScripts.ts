import { basename, join, resolve } from "node:path";
import type { Plugin } from "vite";

const app = join(import.meta.dirname, "..");
/** With all that it imports. */
const firstPart = join(app, "src/start-up/content/startPart.ts");

/** Of the main file, and then of what it imports. */
const moduleTags =
  /\s*<(?:script type="module"|link rel="modulepreload")[^>]* (?:src|href)="([^"]*)">(?:<\/script>)?/g;

const imports = /import\s*\{([^}]*)\}\s*from\s*"\.\/([^"]*)";/g;
const exports = /export\s*\{([^}]*)\};\s*$/;

const getScriptPath = (path: string) => path.replace(/\.js$/, ".script.js");

/** The names in a list of imports or exports, each with the one that it gets. */
const readNames = (list = "") =>
  list.split(",").map((entry) => {
    const [name = "", newName = name] = entry.trim().split(" as ");
    return { name, newName };
  });

/** Where a script leaves what it exports. */
const getPlace = (file: string) => `startCode[${JSON.stringify(basename(file))}]`;

const writeScript = (file: string, code: string) => {
  const body = code
    .replace(imports, (_, list: string, from: string) => {
      const names = readNames(list).map(({ name, newName }) => `${name}:${newName}`);
      return `const{${names.join()}}=${getPlace(from)};`;
    })
    .replace(exports, (_, list: string) => {
      const names = readNames(list).map(({ name, newName }) => `${newName}:${name}`);
      return `return{${names.join()}};`;
    })
    .replaceAll("import.meta", "({url:location.href})");
  // The comment has Chromium compile the functions beside the download. One by one, when they are first called, that
  // would take a quarter of the time that an old phone needs for its first start.
  return `//# allFunctionsCalledOnLoad
var startCode=window.startCode||{};${getPlace(file)}=(function(){"use strict";${body}
})();`;
};

/** What later code imports in place of the script. The linter refuses exports that change after the start. */
const writeModule = (file: string, code: string) => {
  const names = readNames(exports.exec(code)?.[1]).map(({ newName }) => newName);
  const taken = names.map((name) => `${name}:_${name}`);
  const exported = names.map((name) => `_${name} as ${name}`);
  return `const{${taken.join()}}=${getPlace(file)};export{${exported.join()}};`;
};

/**
 * Makes scripts of the code that every start needs: Chromium keeps what it has compiled of a script, but compiles a
 * module anew at each start, which takes an old phone a quarter of it. There are two scripts. The first begins the start
 * while the other is still being loaded; a third would cost more than it gains.
 */
export const startScripts = (): Plugin => ({
  name: "start-scripts",
  // The benchmark's bare page has ordinary code.
  apply: ({ root = "" }, { command }) => command === "build" && resolve(root) === app,
  buildStart() {
    this.emitFile({ type: "chunk", id: firstPart, preserveSignature: "allow-extension" });
  },
  // Browsers keep files by their names: an older one in place of the module would start the app a second time.
  augmentChunkHash: () => String(writeScript) + String(writeModule),
  transformIndexHtml: {
    order: "post",
    handler: (html) => {
      const paths = Array.from(html.matchAll(moduleTags), ([, path = ""]) => getScriptPath(path));
      const tags = paths
        .toReversed()
        .map((path) => `<script defer fetchpriority="high" src="${path}"></script>`);
      return html
        .replace(moduleTags, "")
        .replace("\n  </head>", `\n    ${tags.join("\n    ")}\n  </head>`);
    },
  },
  generateBundle: {
    // When the build has written all code.
    order: "post",
    handler(_, bundle) {
      const files = Object.values(bundle).filter((file) => file.type === "chunk");
      const main = files.find(({ facadeModuleId }) => facadeModuleId?.endsWith("index.html"));
      for (const file of files) {
        const { fileName, code } = file;
        if (file !== main && !main?.imports.includes(fileName)) continue;
        const source = writeScript(fileName, code);
        this.emitFile({ type: "asset", fileName: getScriptPath(fileName), source });
        file.code = writeModule(fileName, code);
      }
    },
  },
});
