export { cdnClient } from "./cdnClient.ts";
export type { GetMediaUrl, MediaSizeOptions } from "./mediaOf.ts";
export { CdnMediaType, ReferenceScheme, ReleaseMediaType } from "./mediaTypes.ts";
