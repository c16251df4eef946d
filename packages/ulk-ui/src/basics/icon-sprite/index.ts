export type { IconRecord } from "./IconRecord.ts";
export { IconSpriteSheet } from "./IconSpriteSheet.tsx";
export { loadDefaultIcons } from "./loadDefaultIcons.ts";
