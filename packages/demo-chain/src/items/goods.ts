/*
 * Holds everything on sale in one table by item id, along with the ways in which each source can
 * hand things over. Rows point to choices, rewards, discounts and selling hours by id instead of
 * repeating their content, so a change in one of those tables reaches every row that names it.
 * Fields that are left out stand for the usual case, such as the kitchen as the source or an
 * unlimited stock. The table is also the base for cinemas with differences of their own, whose
 * rows are copies with single fields replaced.
 */
import type { ItemDeliveryMethod, ItemType, TranslatableText } from "ulk-domain/sales-api/contract";
import { text } from "../chain/texts.ts";
import type { RewardId } from "../members/rewards.ts";
import type { DiscountId } from "./discounts.ts";
import type { choices, SoldOut } from "./extras.ts";
import type { SellingHoursId } from "./sellingHours.ts";

/** How items can be delivered, by where they come from. */
export const sources = {
  kitchen: ["ServiceAreaPickup", "InSeatDelivery", "CustomLocationDelivery"],
  shelf: ["CounterPickup"],
  "gift shop": ["CounterPickup", "PostalDelivery"],
  "e-mail": ["ElectronicDelivery"],
} satisfies Record<string, ItemDeliveryMethod[]>;

/**
 * The ids in `choices`, `rewards`, `discounts` and `hours` are checked by the compiler, but
 * `parts` takes any string: it names other rows of `goods`, and the type of those ids is itself
 * derived from the table that is checked against this interface. A misspelt part therefore
 * compiles. An item with parts still has its own price: `kids-box` is listed at 8.9, while its
 * contents cost 4.5 + 2.9 + 3.5 = 10.9 one by one.
 */
export interface Good {
  name: TranslatableText;
  /**
   * Fixed text that isn't derived from the other fields. The one of `kids-box` lists popcorn,
   * water and gummy boats, so it has to change together with its `parts`.
   */
  about?: TranslatableText;
  /** With tax; for one unit if it is sold by weight. */
  price: number;
  /** The kitchen's unless another source is given. */
  from?: keyof typeof sources;
  /** Normal unless another type is given. */
  type?: ItemType;
  /** The name of its picture, if it has one. */
  picture?: string;
  /**
   * Whether guests have to pick something depends on the limit of each choice, not on this list:
   * `popcorn-large` needs one seasoning and one bag, but nothing on top. An order that lacks a
   * required extra is refused.
   */
  choices?: (keyof typeof choices)[];
  /**
   * Rewards that members can use on this item. Extras share in one only if their choice inherits
   * the same reward, so with `half-price-snack` the bag of `popcorn-large` gets cheaper, but the
   * extras on top don't.
   */
  rewards?: RewardId[];
  /**
   * Discounts that this item can have. Their hours stand in the row of the discount, not here:
   * `nachos` has no selling hours of its own, yet `early-nachos` is tied to the afternoons.
   */
  discounts?: DiscountId[];
  /** The options, components or package contents, depending on the type. */
  parts?: string[];
  /**
   * Names a week of selling hours; without it the item isn't tied to any. As only the id is kept
   * here, a cinema that replaces its `evenings` moves the waffle, the beer and the wine at once.
   */
  hours?: SellingHoursId;
  /**
   * Either `true` or left out, so no row has to say that it is for everybody. A guest who isn't
   * signed in can't order such an item.
   */
  isForMembers?: true;
  isSundry?: true;
  /**
   * The unit that `price` refers to when the type is "WeightBased": at 16 per kg, a weight of
   * 0.155 costs 2.48.
   */
  unit?: string;
  /**
   * Clients see "today" as "SoldOutForCurrentBusinessDate" and "for good" as
   * "SoldOutIndefinitely". The value is fixed in the table, whereas the number in `left` is what
   * orders draw on.
   */
  soldOut?: SoldOut;
  /** How many each cinema has left; undefined for unlimited. */
  left?: number;
}

/** Everything that has a price of its own, page by page. */
export const goods = {
  "popcorn-large": {
    name: text("Popcorn, large, salted", "Grand pop-corn salé"),
    about: text(
      "Popped every 20 minutes. May contain traces of nuts.",
      "Préparé toutes les 20 minutes. Peut contenir des traces de noix.",
    ),
    price: 7.5,
    picture: "popcorn",
    choices: ["seasoning", "bag", "on-top"],
    rewards: ["half-price-snack"],
  },
  "popcorn-small": {
    name: text("Popcorn, small, salted", "Petit pop-corn salé"),
    about: text("Popped every 20 minutes", "Préparé toutes les 20 minutes"),
    price: 4.5,
    picture: "popcorn",
    rewards: ["free-popcorn", "half-price-snack"],
  },
  "popcorn-sweet": {
    name: text("Popcorn, small, sweet", "Petit pop-corn sucré"),
    about: text("With vanilla sugar", "Au sucre vanillé"),
    price: 4.9,
    picture: "popcorn-sweet",
    rewards: ["half-price-snack"],
  },
  "popcorn-and-drink": {
    name: text("Popcorn and a drink", "Pop-corn et boisson"),
    about: text("Small popcorn, 0.4 l drink", "Petit pop-corn, boisson de 0,4 l"),
    price: 11.4,
    type: "Recipe",
    picture: "combo",
    parts: ["popcorn-small", "lemonade"],
    discounts: ["popcorn-and-drink"],
  },
  nachos: {
    name: text("Nachos with salsa", "Nachos et salsa"),
    about: text("Warm cheese dip at €1.50", "Sauce au fromage chaude à 1,50 €"),
    price: 6.9,
    picture: "nachos",
    choices: ["dips"],
    discounts: ["early-nachos"],
  },
  "hot-dog": {
    name: text("Hot dog, Nordhaven style", "Hot-dog à la Nordhaven"),
    about: text("Pork and beef, or the carrot one", "Porc et bœuf, ou à la carotte"),
    price: 5.8,
    picture: "hotdog",
    choices: ["in-the-bun"],
  },
  "pretzel-stick": {
    name: text("Käselaugenstange, ofenwarm", "Bretzel au fromage, tout chaud"),
    about: text("Baked on site", "Cuit sur place"),
    price: 4.2,
    picture: "pretzel-stick",
  },
  fries: {
    name: text("Fries, twice fried", "Frites, cuites deux fois"),
    about: text("Until the potatoes are gone", "Jusqu’à la dernière pomme de terre"),
    price: 4.8,
    picture: "fries",
    soldOut: "today",
  },
  waffle: {
    name: text("Waffel mit Sauerkirschen", "Gaufre aux griottes"),
    about: text("With whipped cream", "À la crème fouettée"),
    price: 5.6,
    picture: "waffle",
    hours: "evenings",
  },
  "popcorn-refill": {
    name: text("Refill for your tin bucket", "Recharge pour votre seau"),
    about: text("For members of the Lichtkreis", "Pour les membres du Lichtkreis"),
    price: 3.5,
    picture: "tin-bucket",
    isForMembers: true,
  },
  "tub-for-a-row": {
    name: text("Popcorn for a whole row", "Pop-corn pour toute une rangée"),
    about: text("Six litres, six bags to share it", "Six litres, six sachets à partager"),
    price: 20,
    picture: "popcorn",
  },

  lemonade: {
    name: text("Rhabarberschorle, naturtrüb", "Rhubarbe pétillante"),
    about: text("0.4 l, pressed in Elmschenhagen", "0,4 l, pressé à Elmschenhagen"),
    price: 4.5,
    picture: "lemonade",
    rewards: ["spritzer-saving"],
  },
  cola: {
    name: text("Hafencola"),
    about: text("From the tap, with ice", "À la pression, avec des glaçons"),
    price: 3.4,
    type: "ParentSales",
    picture: "cola",
    parts: ["cola-small", "cola-medium", "cola-large"],
  },
  "cola-small": { name: text("Hafencola 0.3 l", "Hafencola 0,3 l"), price: 3.4, picture: "cola" },
  "cola-medium": { name: text("Hafencola 0.5 l", "Hafencola 0,5 l"), price: 4.3, picture: "cola" },
  "cola-large": { name: text("Hafencola 0.8 l", "Hafencola 0,8 l"), price: 5.5, picture: "cola" },
  coffee: {
    name: text("Coffee", "Café", "Kaffee"),
    about: text("Roasted at the harbour", "Torréfié au port"),
    price: 3.2,
    picture: "coffee",
    choices: ["milk", "syrup"],
  },
  breakfast: {
    name: text("Matinee breakfast", "Petit-déjeuner de matinée"),
    about: text("Coffee your way and a pretzel", "Café à votre goût et bretzel"),
    price: 6.5,
    type: "Recipe",
    picture: "coffee",
    parts: ["coffee", "pretzel-stick"],
    hours: "weekend",
  },
  milkshake: {
    name: text("Milkshake with fruit", "Milk-shake aux fruits"),
    about: text("As long as there is fruit", "Tant qu’il y a des fruits"),
    price: 4.9,
    picture: "ice-cream",
    choices: ["fruit"],
  },
  beer: {
    name: text("Pils vom Fass, 0,5 l", "Bière pression, 0,5 l"),
    price: 5.2,
    picture: "beer",
    hours: "evenings",
  },
  wine: {
    name: text("Grauburgunder, 0,2 l", "Pinot gris, 0,2 l"),
    price: 6.5,
    picture: "wine",
    hours: "evenings",
  },
  slush: {
    name: text("Blue slush", "Granité bleu"),
    about: text("The machine has retired", "La machine a pris sa retraite"),
    price: 4,
    picture: "slush",
    soldOut: "for good",
  },
  water: { name: text("Water, 0.5 l", "Eau, 0,5 l"), price: 2.9, from: "shelf", picture: "water" },

  "ice-cream": {
    name: text("Three scoops in a cup", "Trois boules en coupe"),
    price: 5.5,
    picture: "ice-cream",
    choices: ["scoops"],
  },
  cookies: {
    name: text("Ice cream between two cookies", "Glace entre deux biscuits"),
    price: 3.9,
    from: "shelf",
    picture: "cookies",
  },
  lolly: { name: text("Ice lolly", "Bâtonnet glacé"), price: 1.8, from: "shelf", picture: "lolly" },

  gummies: {
    name: text("Sour gummy boats", "Bateaux gélifiés acides"),
    price: 3.5,
    from: "shelf",
    picture: "gummies",
  },
  chocolate: {
    name: text("Chocolate with sea salt", "Chocolat au sel marin"),
    price: 3.9,
    from: "shelf",
    picture: "chocolate",
  },
  "pick-and-mix": {
    name: text("Pick and mix", "Bonbons au poids", "Lose Süßigkeiten"),
    price: 16,
    from: "shelf",
    type: "WeightBased",
    picture: "gummies",
    unit: "kg",
  },
  "kids-box": {
    name: text("Box for small captains", "Boîte du petit capitaine"),
    about: text("Popcorn, water and gummy boats", "Pop-corn, eau et bateaux gélifiés"),
    price: 8.9,
    type: "Package",
    picture: "kids-box",
    parts: ["popcorn-small", "water", "gummies"],
  },
  "salt-shaker": {
    name: text("Lighthouse salt shaker", "Salière phare", "Leuchtturm-Salzstreuer"),
    about: text("The last of their kind", "Les dernières du genre"),
    price: 8,
    from: "shelf",
    picture: "salt-shaker",
    left: 2,
  },
  "3d-glasses": {
    name: text("3D glasses", "Lunettes 3D", "3D-Brille"),
    price: 1,
    from: "shelf",
    isSundry: true,
  },
  mug: {
    name: text("Mug with the house's tower", "Tasse avec la tour de la maison"),
    price: 12,
    from: "gift shop",
    picture: "mug",
  },
  "tote-bag": {
    name: text("Bag made from a film poster", "Sac fait d’une affiche"),
    about: text("No two are alike", "Chaque pièce est unique"),
    price: 19,
    from: "gift shop",
    picture: "tote-bag",
  },
  "gift-card": {
    name: text("Gift card over €25", "Carte cadeau de 25 €"),
    about: text("Comes by e-mail", "Envoyée par e-mail"),
    price: 25,
    from: "e-mail",
    picture: "gift-card",
  },
} satisfies Record<string, Good>;

/**
 * A union of the literal ids, which `satisfies` preserves. It keeps the differences of a cinema
 * from naming an item that isn't in the table.
 */
export type GoodId = keyof typeof goods;

/**
 * Lookup for ids that come as plain strings, for example from requests; an unknown one gives
 * undefined. The values are typed as `Good`, so optional fields can be read on every row, even
 * where the literal leaves them out.
 */
export const goodsById = new Map<string, Good>(Object.entries(goods));
