import { existsSync, readFileSync } from "node:fs";
import { pathTo } from "./folder.ts";
import { recolour } from "./recolour.ts";

/** The folders of `pictures`. */
export type PictureKind =
  | "attribute"
  | "cinema"
  | "club"
  | "club-wide"
  | "event"
  | "film"
  | "film-title"
  | "film-wide"
  | "item"
  | "member"
  | "payment"
  | "program"
  | "promotion"
  | "rating"
  | "reward"
  | "subscription"
  | "ticket";

const kept = new Map<string, string>();

const draw = (file: string, variant: number) => {
  const path = pathTo("pictures", `${file}.svg`);
  // Kind and name may come from a request.
  if (!/^[\w-]+\/[\w-]+$/.test(file) || !existsSync(path)) return undefined;
  const picture = readFileSync(path, "utf8");
  return variant ? recolour(picture, variant) : picture;
};

/** The picture as svg, or undefined. Variant 0 has the original colours; 1, 2, 3... have others. */
export const pictureOf = (kind: PictureKind, name: string, variant = 0) => {
  const key = `${kind}/${name}/${variant}`;
  const picture = kept.get(key) ?? draw(`${kind}/${name}`, variant);
  if (picture) kept.set(key, picture);
  return picture;
};

/** Sets the picture's size; a missing width or height follows from the picture's or the cut's ratio. */
export const resize = (
  picture: string,
  requested: { width?: number; height?: number },
  cut?: [number, number],
) =>
  picture.replace(/viewBox="0 0 (\d+) (\d+)"/, (viewBox, across: string, down: string) => {
    const [fullWidth, fullHeight] = cut ?? [Number(across), Number(down)];
    const width = requested.width ?? ((requested.height ?? fullHeight) * fullWidth) / fullHeight;
    const height = requested.height ?? (width * fullHeight) / fullWidth;
    return `width="${width}" height="${height}" ${viewBox}`;
  });

/** Zooms slowly into a film poster and out again. */
export const animatePoster = (poster: string) =>
  poster.replace(
    ">",
    '><animate attributeName="viewBox" values="0 0 400 600;40 60 320 480;0 0 400 600" dur="16s" repeatCount="indefinite"/>',
  );
