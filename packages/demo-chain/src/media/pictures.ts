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
  // Kind and name may come out of an address.
  if (!/^[\w-]+\/[\w-]+$/.test(file) || !existsSync(path)) return undefined;
  const picture = readFileSync(path, "utf8");
  return variant ? recolour(picture, variant) : picture;
};

/** The picture as svg, or undefined. Variant 0 is as drawn; 1, 2, 3... have other colours. */
export const pictureOf = (kind: PictureKind, name: string, variant = 0) => {
  const key = `${kind}/${name}/${variant}`;
  const picture = kept.get(key) ?? draw(`${kind}/${name}`, variant);
  if (picture) kept.set(key, picture);
  return picture;
};

/** Gives the picture a size; what isn't asked follows from the shape of the drawing, or the cut. */
export const resize = (
  picture: string,
  asked: { width?: number; height?: number },
  cut?: [number, number],
) =>
  picture.replace(/viewBox="0 0 (\d+) (\d+)"/, (viewBox, across: string, down: string) => {
    const [fullWidth, fullHeight] = cut ?? [Number(across), Number(down)];
    const width = asked.width ?? ((asked.height ?? fullHeight) * fullWidth) / fullHeight;
    const height = asked.height ?? (width * fullHeight) / fullWidth;
    return `width="${width}" height="${height}" ${viewBox}`;
  });

/** Lets a film poster come slowly nearer and go back again. */
export const animatePoster = (poster: string) =>
  poster.replace(
    ">",
    '><animate attributeName="viewBox" values="0 0 400 600;40 60 320 480;0 0 400 600" dur="16s" repeatCount="indefinite"/>',
  );
