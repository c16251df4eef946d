import type { Plugin } from "vite";

/**
 * Has Chromium compile the functions of the app's main file beside its download. One by one, when they are
 * first called, that would take a quarter of the time that an old phone needs for its start.
 */
export const compileWhileLoading = (): Plugin => ({
  name: "compile-while-loading",
  apply: "build",
  generateBundle: {
    // The comment only counts at the very beginning, where the build writes something of its own last.
    order: "post",
    handler: (_, bundle) => {
      for (const file of Object.values(bundle))
        if (file.type === "chunk" && file.isEntry)
          file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
    },
  },
});
