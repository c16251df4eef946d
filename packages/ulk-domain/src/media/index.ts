export { cdnClient } from "./cdnClient.ts";
export type { MediaSizeOptions } from "./createMediaGetters.ts";
export { ReferenceScheme } from "./mediaTypes.ts";
