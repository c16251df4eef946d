import { extras } from "./extras.ts";
import { goodsById } from "./goods.ts";

const named = [
  ...Array.from(goodsById, ([id, { picture }]) => ({ id, picture })),
  ...Object.entries<[unknown, string?]>(extras).map(([id, [, picture]]) => ({ id, picture })),
];

/** The drawing of each item that has one. */
export const itemPictures = new Map(
  named.flatMap(({ id, picture }) => (picture ? [[id, { picture }]] : [])),
);
