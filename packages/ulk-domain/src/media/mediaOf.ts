export interface MediaSizeOptions {
  /** In pixels, as the height. */
  width?: number;
  height?: number;
  /** Which picture of a gallery, from 1. */
  sequenceNumber?: number;
}

/** Gives the address of one medium; none for a kind that the server never has. */
export type GetMediaUrl = (size?: MediaSizeOptions) => string | undefined;

/** The media of an entity, ready to be asked for in any size. */
export const mediaOf = <Name extends string, MediaType>(
  types: Record<Name, MediaType>,
  getUrl: (type: MediaType, size: MediaSizeOptions) => string | undefined,
) =>
  Object.fromEntries(
    Object.entries<MediaType>(types).map(([name, type]): [string, GetMediaUrl] => [
      name,
      (size = {}) => getUrl(type, size),
    ]),
  ) as Record<Name, GetMediaUrl>;
