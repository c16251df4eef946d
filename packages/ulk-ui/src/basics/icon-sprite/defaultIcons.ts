import type { IconRecord } from "./IconRecord.ts";

const files = import.meta.glob<string>("./icons/*.svg", {
  query: "?raw",
  import: "default",
  eager: true,
});

/** Each icon is a file with its name. */
export const defaultIcons: readonly IconRecord[] = Object.entries(files).map(([path, content]) => ({
  name: path.slice("./icons/".length, -".svg".length),
  content,
}));
