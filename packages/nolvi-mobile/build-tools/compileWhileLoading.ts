import type { Plugin } from "vite";

/**
 * Has Chromium compile the functions that a start needs beside their download. One by one, when they are
 * first called, that would take a quarter of the time that an old phone needs for its start.
 */
export const compileWhileLoading = (): Plugin => ({
  name: "compile-while-loading",
  apply: "build",
  generateBundle: {
    // The comment only counts at the very beginning, where the build writes something of its own last.
    order: "post",
    handler: (_, bundle) => {
      const files = Object.values(bundle).filter((file) => file.type === "chunk");
      const main = files.find(({ facadeModuleId }) => facadeModuleId?.endsWith("index.html"));
      for (const file of files)
        if (file === main || main?.imports.includes(file.fileName))
          file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
    },
  },
});
