/*
 * Turns the fixed cinema table into the cinemas and auditoriums of one chain. cinemasOf fills in
 * the defaults of each row and, unless the chain's size is "normal", adds copies of the first
 * eight rows in other towns. hallsByCinemaOf builds on that result and expands each row's list of
 * plans into numbered halls, and hallsOf flattens those into one lookup by hall id. Ids are made
 * from table positions, so the order of cinemas, towns and plans decides what an id refers to.
 */
import type { Screen } from "ulk-domain/sales-api/contract";
import { byId } from "../chain/byId.ts";
import { perChain } from "../chain/chain.ts";
import { text } from "../chain/texts.ts";
import type { PlanName } from "../seats/plans.ts";
import { cinemas } from "./cinemas.ts";
import type { CinemaRow } from "./cinemas.ts";

/**
 * A row whose zone has been settled: optional in CinemaRow, it is required here, so code that
 * works with dates need not repeat the default.
 */
export interface Cinema extends CinemaRow {
  zone: string;
  /** The colour variant of its picture. */
  variant: number;
}

/**
 * The zone of rows that name none, and of every copied cinema. The chain's opening date is
 * reckoned in it too, so changing it can move day 0 of the programme.
 */
export const homeZone = "Europe/Berlin";

/**
 * The position of a town goes into the data of its copies. Altwarder, at index 0, gets
 * "hafenspeicher-2", postcode 25001 and variant 1; Brunsbrook, at index 1, gets "hafenspeicher-3",
 * 25018 and variant 2. Add new towns at the end, or the ids of all later ones shift.
 */
const towns = [
  ..."Altwarder Brunsbrook Dornumsand Eversand Fahrenhorn Grömsbüttel Hohenkoog Isenwarft".split(
    " ",
  ),
  ..."Kattwinkel Lüttensiel Morsumdeich Nebelförde Oldenwisch Querfurtsand".split(" "),
  ..."Rantzaubrück Süderquell Tarnewarder".split(" "),
];

/** Copies of the first cinemas in another town, for the large chain. */
const cinemasInTown = (town: string, index: number): Cinema[] =>
  cinemas.slice(0, 8).map((cinema) => ({
    ...cinema,
    id: `${cinema.id}-${index + 2}`,
    name: `${cinema.name.split(" ")[0]} ${town}`,
    address: [...cinema.address.slice(0, 1), `${25001 + index * 17} ${town}`],
    at: [cinema.at[0] - 0.3 * (index + 1), cinema.at[1] + 0.1 * (index % 5)],
    zone: homeZone,
    variant: index + 1,
  }));

export const cinemasOf = perChain(({ size }) => {
  // The row is spread last so that its own zone wins over the default: "vesturhofn" keeps
  // Atlantic/Reykjavik. A row must leave zone out rather than set it to undefined, which would
  // overwrite the default. Variant 0 marks the originals, as copies start at 1.
  const first = cinemas.map((cinema): Cinema => ({ zone: homeZone, variant: 0, ...cinema }));
  // The 17 towns with 8 copies each add 136 cinemas to the 14 of the table, 150 in all.
  const all = size === "normal" ? first : [...first, ...towns.flatMap(cinemasInTown)];
  return byId(all);
});

/**
 * One auditorium, numbered from 1 within its cinema. The number appears in the name only if the
 * cinema has several halls: "Saal 1" to "Saal 6" at the Hafenspeicher, but plain "Wiese" at the
 * open-air cinema.
 */
export interface Hall extends Screen {
  siteId: string;
  plan: PlanName;
  /**
   * Derived from the hall and not from the plan, so two halls with the same plan still have
   * layouts of their own, such as "hafenspeicher-3-seats" and "hafenspeicher-6-seats".
   */
  seatLayoutId: string;
}

/** The auditoriums by cinema. */
export const hallsByCinemaOf = perChain(
  (chain) =>
    new Map(
      [...cinemasOf(chain).values()].map(({ id: siteId, hall = "Saal", halls }) => [
        siteId,
        halls.map((plan, index): Hall => ({
          id: `${siteId}-${index + 1}`,
          name: text(halls.length > 1 ? `${hall} ${index + 1}` : hall),
          siteId,
          plan,
          seatLayoutId: `${siteId}-${index + 1}-seats`,
        })),
      ]),
    ),
);

/**
 * For finding a hall without knowing its cinema. Keep this lookup apart from the one for cinemas:
 * "hafenspeicher-2" is both the second hall of the original and the id of its first copy.
 */
export const hallsOf = perChain((chain) => byId([...hallsByCinemaOf(chain).values()].flat()));
