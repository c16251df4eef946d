import type { IconRecord } from "./buildSymbol.ts";

const builtIn = new WeakSet<IconRecord>();

/** Those are safe to draw as they are. */
export const isBuiltIn = (icon: IconRecord) => builtIn.has(icon);

/** The built-in set, which an app without icons of its own never loads. */
export const loadDefaultIcons = async () => {
  const { defaultIcons } = await import("./defaultIcons.ts");
  for (const icon of defaultIcons) builtIn.add(icon);
  return defaultIcons;
};
