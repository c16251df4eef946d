/*
 * Builds showtimes for examples and tests and stores the films, cinemas, screen and attributes
 * that they refer to by id. The records have to be stored before anything looks up those ids.
 */
import type { Showtime } from "ulk-domain/sales-api/contract";
import { mergeBrowsingRelatedData } from "ulk-domain/stores";
import { exampleAttributes } from "../../basics/attributes/exampleAttributes.ts";
import { exampleFilms, storeExampleFilms } from "../films/exampleFilms.ts";
import { exampleSites } from "../sites/exampleSites.ts";

const screen = { id: "4", name: { text: "Saal 4", translations: [] } };

const trailers = [{ provider: "External" as const, uri: "/media/trailers/ferry.mp4" }];

/** Adds what showtimes refer to, as loading them does. */
export const storeExampleRecords = () => {
  storeExampleFilms();
  const films = Object.values(exampleFilms).map((film) => ({ ...film, trailers }));
  mergeBrowsingRelatedData(
    { attributes: exampleAttributes, films, screens: [screen], sites: [...exampleSites] },
    3_600_000,
  );
};

interface ExampleShowtime {
  /** In universal time. */
  startsAt: string;
  siteId?: string;
  filmId?: string;
  attributeIds?: string[];
  isSoldOut?: boolean;
}

export const createExampleShowtime = (fields: ExampleShowtime): Showtime => {
  const { startsAt, siteId = "hafenspeicher", filmId = "ferry", ...others } = fields;
  // The day is cut from the universal time: "2026-12-22T21:05:00Z" belongs to "2026-12-22",
  // whatever the time zone of the cinema.
  const schedule = { businessDate: startsAt.slice(0, 10), startsAt };
  // The same film, cinema and start give the same id, so such showtimes can't stand in one list.
  // Fields that are given come last and replace the defaults, such as the empty attributeIds.
  return {
    id: `${filmId}-${siteId}-${startsAt}`,
    filmId,
    siteId,
    screenId: screen.id,
    schedule: { ...schedule, endsAt: startsAt, filmStartsAt: startsAt, filmEndsAt: startsAt },
    seatLayoutId: "1",
    attributeIds: [],
    areaCategories: [],
    restrictions: [],
    isSoldOut: false,
    isAllocatedSeating: true,
    ...others,
  };
};
