/*
 * Lists the extras that guests can add to items, marks those that are sold out, and groups them
 * into choices with limits and prices. An extra has no price of its own: each choice prices the
 * extras it offers, so one that appears in two choices, like `cheese-dip`, is priced in both. The
 * sold-out map works the other way round: it goes by extra, so one entry counts in whichever
 * choice offers it. The tables are checked with `satisfies`, which keeps their keys as literals; a
 * choice or sold-out entry that names an unknown extra therefore doesn't compile.
 */
import type { TranslatableText } from "ulk-domain/sales-api/contract";
import { text } from "../chain/texts.ts";
import type { RewardId } from "../members/rewards.ts";
import type { DiscountId } from "./discounts.ts";

/** Extras for other items, with the name of their picture. */
export const extras = {
  "sea-salt": [text("Sea salt", "Sel marin", "Meersalz"), "salt-shaker"],
  paprika: [text("Smoked paprika", "Paprika fumé"), "paprika"],
  rosemary: [text("Rosmarin und Zitronenabrieb", "Romarin et zeste de citron")],
  "paper-bag": [text("Paper bag", "Sachet en papier", "Papiertüte"), "paper-bag"],
  "tin-bucket": [text("Tin bucket to keep", "Seau en métal à garder"), "tin-bucket"],
  butter: [text("Melted butter", "Beurre fondu", "Geschmolzene Butter"), "butter"],
  napkins: [text("Extra napkins", "Serviettes en plus", "Mehr Servietten"), "napkins"],
  "almonds-on-top": [text("Roasted almonds", "Amandes grillées"), "almonds"],
  "cheese-dip": [text("Warm cheese dip", "Sauce au fromage chaude"), "cheese-dip"],
  "sour-cream": [text("Sour cream with chives", "Crème aigre à la ciboulette")],
  guacamole: [text("Guacamole")],
  mustard: [text("Mustard", "Moutarde", "Senf")],
  "fried-onions": [text("Fried onions", "Oignons frits", "Röstzwiebeln")],
  pickles: [text("Pickled cucumber", "Cornichons", "Gewürzgurke")],
  jalapenos: [text("Jalapeños")],
  "whole-milk": [text("Whole milk", "Lait entier", "Vollmilch")],
  "oat-milk": [text("Oat milk", "Lait d’avoine", "Hafermilch")],
  "caramel-syrup": [text("Caramel syrup", "Sirop de caramel")],
  "hazelnut-syrup": [text("Hazelnut syrup", "Sirop de noisette")],
  vanilla: [text("Vanilla", "Vanille")],
  blackcurrant: [text("Blackcurrant", "Cassis", "Schwarze Johannisbeere")],
  "salted-caramel": [text("Salted caramel", "Caramel au beurre salé")],
  pistachio: [text("Pistachio", "Pistache", "Pistazie")],
  strawberry: [text("Strawberry", "Fraise", "Erdbeere")],
  banana: [text("Banana", "Banane")],
} satisfies Record<string, [name: TranslatableText, picture?: string]>;

/** Until when an item is sold out. */
export type SoldOut = "today" | "for good";

/** An item that requires one of these is sold out too. */
export const extrasSoldOut = new Map<string, SoldOut>(
  Object.entries({
    guacamole: "today",
    pistachio: "for good",
    strawberry: "today",
    banana: "today",
  } satisfies Partial<Record<keyof typeof extras, SoldOut>>),
);

/**
 * A limit of [1, 1] means exactly one, [0, 3] none to three, and [0] has no upper bound. Included
 * extras are the cheapest of those that cost something: a hot dog at 5.8 with cheese dip 1.5,
 * mustard 0, jalapeños 0.8 and fried onions 0.5 gets the onions and jalapeños for nothing and
 * costs 7.3, and the free mustard uses up neither of the two. Without `inherits`, a reward or
 * discount on the item leaves the prices of the extras alone; with it, nachos at 6.9 and two dips
 * at 1.5 are 20% cheaper as a whole, 7.92.
 */
export interface Choice {
  /**
   * A cinema that changes other fields of a choice keeps this question, as `seasoning` and `dips`
   * do.
   */
  prompt: TranslatableText;
  /** How many at least, and at most where there is a limit. */
  limit: [minimum: number, maximum?: number];
  /** How many come with the price of the item. */
  included?: number;
  /** Prices of the extras, in the order in which they are offered. */
  from: Partial<Record<keyof typeof extras, number>>;
  /** What lowers the price of the item lowers these prices too. */
  inherits?: { reward: RewardId } | { discount: DiscountId };
}

/** The choices that guests make for an item. */
export const choices = {
  seasoning: {
    prompt: text("Which seasoning?", "Quel assaisonnement ?"),
    limit: [1, 1],
    from: { "sea-salt": 0, paprika: 0, rosemary: 0.6 },
  },
  bag: {
    prompt: text("In which bag?", "Dans quel sachet ?"),
    limit: [1, 1],
    from: { "paper-bag": 0, "tin-bucket": 3 },
    inherits: { reward: "half-price-snack" },
  },
  "on-top": {
    prompt: text("Something on top?", "Quelque chose dessus ?"),
    limit: [0, 3],
    from: { butter: 0.9, napkins: 0, "almonds-on-top": 1.2 },
  },
  dips: {
    prompt: text("Dips to go with it?", "Des sauces avec ?"),
    limit: [0],
    from: { "cheese-dip": 1.5, "sour-cream": 1.2, guacamole: 1.8 },
    inherits: { discount: "early-nachos" },
  },
  "in-the-bun": {
    prompt: text("What goes in? Two are on us", "Avec quoi ? Deux sont offerts"),
    limit: [1, 5],
    included: 2,
    from: { "fried-onions": 0.5, mustard: 0, pickles: 0.5, jalapenos: 0.8, "cheese-dip": 1.5 },
  },
  milk: {
    prompt: text("Which milk?", "Quel lait ?", "Welche Milch?"),
    limit: [1, 1],
    from: { "whole-milk": 0, "oat-milk": 0.4 },
  },
  syrup: {
    prompt: text("A shot of syrup?", "Un trait de sirop ?"),
    limit: [0, 1],
    from: { "caramel-syrup": 0.5, "hazelnut-syrup": 0.5 },
  },
  fruit: {
    prompt: text("Which fruit?", "Quel fruit ?", "Welches Obst?"),
    limit: [1, 2],
    from: { strawberry: 0, banana: 0 },
  },
  scoops: {
    prompt: text("Which three scoops?", "Quelles trois boules ?", "Welche drei Kugeln?"),
    limit: [3, 3],
    from: { vanilla: 0, blackcurrant: 0, "salted-caramel": 0, pistachio: 0.5 },
  },
} satisfies Record<string, Choice>;
