export type { IconRecord } from "./buildSymbol.ts";
export { IconSpriteSheet } from "./IconSpriteSheet.tsx";
export { loadDefaultIcons } from "./loadDefaultIcons.ts";
