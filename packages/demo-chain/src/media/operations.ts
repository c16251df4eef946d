/*
 * Serves pictures and trailers at the addresses of the chain's own server and of the film
 * distributors' server. A media type says what to draw from and how to cut it, and the record's id
 * says which picture and colours; both end in sendMedium. Plain files can also be requested
 * directly, without a record.
 */
import { HttpResponse, found, notFound, operations } from "../chain/operations.ts";
import type { Call } from "../chain/operations.ts";
import { numberText, optional } from "../chain/shapes.ts";
import { brandOf } from "../content/brandOf.ts";
import { mediaTypes, releaseMediaTypes } from "./mediaTypes.ts";
import type { Medium, Owner } from "./mediaTypes.ts";
import { pictureFor } from "./pictureFor.ts";
import { pictureOf, resize, animatePoster } from "./pictures.ts";
import type { PictureKind } from "./pictures.ts";
import { sendTrailer } from "./trailers.ts";

const galleryLength = 3;

const sendPicture = (svg: string) =>
  new HttpResponse(svg, { "Content-Type": "image/svg+xml", "Cache-Control": "max-age=300" });

const sendMedium = (
  { from, cut, isGallery, isAnimated }: Medium,
  owner: Owner,
  id: string,
  { chain, query, headers }: Pick<Call, "chain" | "query" | "headers">,
) => {
  // Looked up before the trailer is sent, so that an unknown record is not found there either.
  const { picture: name, variant = 0 } = found(pictureFor(chain, owner, id), `${owner} ${id}`);
  // The chain has only one clip: it stands for every trailer.
  if (from === "trailer") return sendTrailer("ferry.mp4", headers);

  const numberIn = (key: string) => optional(numberText)(query.get(key), key);
  // The sequence number starts at 1 and is ignored for media that aren't galleries.
  const place = isGallery ? (numberIn("sequenceNumber") ?? 1) : 1;
  if (place < 1 || place > galleryLength) throw notFound(`picture ${place}`);
  // A picture can be recoloured for other films, but not the lettering of its title.
  if (from === "film-title" && variant) throw notFound(`title of ${id}`);

  // Further gallery pictures are the same drawing in other colours: variant 2 with sequence number
  // 3 is drawn as variant 2 + 3 - 1 = 4.
  const drawn = found(pictureOf(from, name, variant + place - 1), `picture ${name}`);
  const picture = isAnimated ? animatePoster(drawn) : drawn;
  return sendPicture(
    resize(picture, { width: numberIn("width"), height: numberIn("height") }, cut),
  );
};

export const mediaOperations = operations({
  "GET /media/entity/get/{type}/{id}": ({ path: { type, id }, ...call }) => {
    // The owner is taken out, as it comes from the table here but is fixed to "release" for the
    // distributors' media.
    const { of, ...medium } = found(mediaTypes[type], `media type ${type}`);
    return sendMedium(medium, of, id, call);
  },

  "GET /release/{id}/media/{type}": ({ path: { type, id }, ...call }) =>
    sendMedium(found(releaseMediaTypes[type], `media type ${type}`), "release", id, call),

  /** Any picture by its file, such as "logo/dark.svg", for those without a record. */
  "GET /media/pictures/{kind}/{file}": ({ chain, path: { kind, file } }) => {
    const name = file.replace(/\.svg$/, "");
    const { logos } = brandOf(chain).tenant;
    // A Map finds only the listed logos, whereas indexing the object would also find inherited
    // names such as "constructor". For other kinds the cast checks nothing: pictureOf returns
    // undefined for a folder that doesn't exist.
    const picture =
      kind === "logo"
        ? new Map(Object.entries(logos)).get(name)
        : pictureOf(kind as PictureKind, name);
    return sendPicture(found(picture, `picture ${kind}/${file}`));
  },

  "GET /media/trailers/{file}": ({ path: { file }, headers }) => sendTrailer(file, headers),
});
