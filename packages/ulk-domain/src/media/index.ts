export { cdnClient } from "./cdnClient.ts";
export type { MediaSizeOptions } from "./mediaOf.ts";
export { ReferenceScheme } from "./mediaTypes.ts";
