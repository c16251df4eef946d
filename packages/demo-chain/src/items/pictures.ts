import { extras } from "./extras.ts";
import { goodsById } from "./goods.ts";
import { headOfficeCodeOf } from "./menu.ts";

const named = [
  ...Array.from(goodsById, ([id, { picture }]) => ({ id, picture })),
  ...Object.entries<[unknown, string?]>(extras).map(([id, [, picture]]) => ({ id, picture })),
];

/** The picture of each item that has one, by its id and by its head office code. */
export const itemPictures = new Map(
  named.flatMap(({ id, picture }) =>
    picture ? [id, headOfficeCodeOf(id)].map((key) => [key, { picture }] as const) : [],
  ),
);
