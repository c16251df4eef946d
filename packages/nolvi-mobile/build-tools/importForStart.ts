import type { Plugin } from "vite";

/**
 * What every start imports late, one small file after the other: what the phone's plugins do in a
 * browser, the toolkit's handling of taps, keys and gestures, and the built-in icons. When the toolkit
 * names its files anew, the test of the first load names those that are missing here.
 */
const startModules = [
  /@capacitor\/(app|network|preferences)\/dist\/esm\/web\.js/,
  /capacitor-secure-storage-plugin\/dist\/esm\/web\.js/,
  /@ionic\/core\/components\/p-(BmVRXR1y|CcOl6jEv|D0YpjgON|D7-vHX0A|S-gGoI4A)\.js/,
  /icon-sprite\/defaultIcons\.ts/,
];

const lateImport = /\bimport\((["'])([^"']+)\1\)/g;

/** Puts these modules into the app's main file: each would cost an old phone a request of its own. */
export const importForStart = (): Plugin => ({
  name: "import-for-start",
  apply: "build",
  enforce: "pre",
  transform: {
    filter: { id: /@capacitor|capacitor-|@ionic\/core|icon-sprite/, code: /\bimport\(/ },
    async handler(code, id) {
      const imports: string[] = [];
      let changed = code;
      for (const [late, , path = ""] of code.matchAll(lateImport)) {
        const file = await this.resolve(path, id);
        if (!startModules.some((module) => module.test(file?.id ?? ""))) continue;
        const name = `startModule${imports.length}`;
        imports.push(`import * as ${name} from "${path}";`);
        changed = changed.replace(late, `Promise.resolve(${name})`);
      }
      return imports.length > 0 ? `${imports.join("\n")}\n${changed}` : undefined;
    },
  },
});
