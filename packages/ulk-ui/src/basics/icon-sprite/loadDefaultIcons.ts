import type { IconRecord } from "./IconRecord.ts";

const builtIn = new WeakSet<IconRecord>();

/** Built-in icons don't have to be sanitised. */
export const isBuiltIn = (icon: IconRecord) => builtIn.has(icon);

/** Loaded only by apps that use the built-in icons. */
export const loadDefaultIcons = async () => {
  const { defaultIcons } = await import("./defaultIcons.ts");
  for (const icon of defaultIcons) builtIn.add(icon);
  return defaultIcons;
};
