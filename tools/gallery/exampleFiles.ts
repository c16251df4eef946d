import type { ReactNode } from "react";

/** From an example's name to the example. */
export type Examples = Record<string, ReactNode>;

const files = import.meta.glob<Record<string, Examples>>(
  "../../packages/{ulk-ui,nolvi-mobile}/src/**/*.examples.tsx",
);

const getTitle = (path: string) => path.slice(path.lastIndexOf("/") + 1, -".examples.tsx".length);

/** The examples beside the components: each file exports one record of them. */
export const exampleFiles = Object.entries(files)
  .map(([path, load]) => ({
    path: path.slice("../../".length),
    title: getTitle(path),
    load: async (): Promise<Examples> => Object.values(await load())[0] ?? {},
  }))
  .sort((one, other) => one.title.localeCompare(other.title));
