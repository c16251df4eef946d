/*
 * Works out what each cinema sells by laying its differences over the shared goods, choices and
 * hours. Cinemas with differences get a house of their own once, when the module loads; all others
 * share the usual one.
 */
import { choices } from "./extras.ts";
import type { Choice } from "./extras.ts";
import { goodsById } from "./goods.ts";
import type { Good, GoodId } from "./goods.ts";
import { sellingHours } from "./sellingHours.ts";
import type { SellingHoursId, Week } from "./sellingHours.ts";

type ChoiceId = keyof typeof choices;

/** What a cinema sells, how and when. */
export interface House {
  goods: Map<string, Good>;
  choices: Map<string, Choice>;
  hours: Map<string, Week>;
}

const usualHouse: House = {
  goods: goodsById,
  choices: new Map(Object.entries<Choice>(choices)),
  hours: new Map(Object.entries<Week>(sellingHours)),
};

interface Differences {
  goods: Partial<Record<GoodId, Partial<Good>>>;
  choices: Partial<Record<ChoiceId, Partial<Choice>>>;
  hours: Partial<Record<SellingHoursId, Week>>;
}

/** Cinemas that sell the same things at other prices, with other extras, and at other times. */
const differences = new Map<string, Differences>([
  [
    "schauburg",
    {
      goods: {
        "popcorn-large": { price: 8.2 },
        "popcorn-small": { price: 5.1 },
        "popcorn-sweet": { price: 5.4 },
        cola: { parts: ["cola-small", "cola-large"] },
        "cola-large": { price: 5.9 },
        "pretzel-stick": { from: "shelf" },
      },
      choices: {
        seasoning: { from: { "sea-salt": 0, paprika: 0.4 } },
        dips: { from: { "cheese-dip": 1.9, "sour-cream": 1.2 } },
      },
      hours: {
        evenings: { Friday: ["17:00:00", "01:00:00"], Saturday: ["17:00:00", "01:00:00"] },
        afternoons: { Saturday: ["12:00:00", "17:00:00"], Sunday: ["12:00:00", "17:00:00"] },
      },
    },
  ],
]);

/**
 * Copies each row and puts the changed fields on top. The spread is shallow, so a nested value is
 * replaced as a whole: the `from` of `seasoning` in "schauburg" names no rosemary, hence none is
 * offered there. Spreading undefined adds nothing, which leaves unchanged rows as they were.
 */
const change = <Row extends object>(
  rows: Map<string, Row>,
  changes: Partial<Record<string, Partial<Row>>>,
) => new Map(Array.from(rows, ([id, row]): [string, Row] => [id, { ...row, ...changes[id] }]));

const ownHouses = new Map(
  Array.from(differences, ([siteId, own]): [string, House] => [
    siteId,
    {
      goods: change(usualHouse.goods, own.goods),
      choices: change(usualHouse.choices, own.choices),
      // Days that aren't named are days without sale.
      hours: new Map([...usualHouse.hours, ...Object.entries(own.hours)]),
    },
  ]),
);

/**
 * An unknown id gets the usual house too, so this can't tell whether a cinema exists. The maps are
 * shared between callers and mustn't be modified.
 */
export const houseAt = (siteId: string) => ownHouses.get(siteId) ?? usualHouse;
