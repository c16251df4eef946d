import { basename, join, resolve } from "node:path";
import type { Plugin } from "vite";

const app = join(import.meta.dirname, "..");
/** With all that it imports. */
const firstPart = join(app, "src/start-up/content/startPart.ts");

/** Of the main file, and then of what it imports. */
const moduleTags =
  /\s*<(?:script type="module"|link rel="modulepreload")[^>]* (?:src|href)="([^"]*)">(?:<\/script>)?/g;

const imports = /import\s*\{([^}]*)\}\s*from\s*"\.\/([^"]*)";/g;
const lateImports = /import\(["`]\.\/([^"`]*)["`]\)/g;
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

/** Takes what the start exports from where its scripts leave it. The linter refuses exports that change later. */
const importFromScripts = (code: string, scripts: readonly string[]) =>
  code
    .replace(imports, (statement, list: string, from: string) => {
      if (!scripts.includes(from)) return statement;
      const names = readNames(list).map(({ name, newName }) => `${name}:${newName}`);
      return `const{${names.join()}}=${getPlace(from)};`;
    })
    .replace(lateImports, (call, from: string) =>
      scripts.includes(from) ? `Promise.resolve(${getPlace(from)})` : call,
    );

const writeScript = (file: string, code: string) => {
  const body = code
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
  // Browsers keep files by their names, so these change with what is written here.
  augmentChunkHash: () => String(writeScript) + String(importFromScripts),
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
      const startFiles = main ? [main.fileName, ...main.imports] : [];
      const scripts = startFiles.map((fileName) => basename(fileName));
      for (const file of files) {
        const { fileName, isEntry } = file;
        file.code = importFromScripts(file.code, scripts);
        if (startFiles.includes(fileName)) {
          const source = writeScript(fileName, file.code);
          this.emitFile({ type: "asset", fileName: getScriptPath(fileName), source });
        }
        // A bad network could lose this module, and with it all later pages.
        if (isEntry || startFiles.includes(fileName)) delete bundle[fileName];
      }
      const removed = files.filter(({ fileName }) => !bundle[fileName]);
      for (const { fileName, code } of files) {
        const isImported = (file: { fileName: string }) =>
          code.includes(`./${basename(file.fileName)}`);
        if (bundle[fileName] && removed.some(isImported))
          this.error(
            `${fileName} imports a module of the start that is no longer there, so no guest could load it. ` +
              "Import from the start only by names, and leave out what is imported only to run: it has run.",
          );
      }
    },
  },
});
