export interface MediaSizeOptions {
  /** In pixels, as the height. */
  width?: number;
  height?: number;
  /** Which picture of a gallery, from 1. */
  sequenceNumber?: number;
}

/** Returns the URL of a picture or clip; undefined for a type or id that the server can't have. */
type GetMediaUrl = (size?: MediaSizeOptions) => string | undefined;

/** A function for each type of media of an entity, which returns its URL in any size. */
export const createMediaGetters = <Name extends string, MediaType>(
  types: Record<Name, MediaType>,
  getUrl: (type: MediaType, size: MediaSizeOptions) => string | undefined,
) =>
  Object.fromEntries(
    Object.entries<MediaType>(types).map(([name, type]): [string, GetMediaUrl] => [
      name,
      (size = {}) => {
        try {
          return getUrl(type, size);
        } catch {
          // An id such as "..". A page would rather lack a picture than fail.
          return undefined;
        }
      },
    ]),
  ) as Record<Name, GetMediaUrl>;
