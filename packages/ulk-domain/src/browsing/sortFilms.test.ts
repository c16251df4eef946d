/*
 * Checks the order that sortFilms returns, with each expected result written as a string of ids.
 * Every row of the table goes through one helper, which turns short descriptions into film
 * records, stores availabilities for them and then sorts. The availabilities must be stored before
 * the sort, because sortFilms looks them up by film id instead of receiving them.
 */
import { describe, expect, it } from "vitest";
import type { FilmCategory } from "../sales-api/contract/films.ts";
import { storeBrowsingRecords } from "./browsing.fixture.ts";
import { sortFilms } from "./sortFilms.ts";

/**
 * With localeCompare "brook" falls between "Alba" and "Cove"; a plain comparison with < would put
 * it last for its small letter.
 */
const i18n = {
  compareTranslatable: (one: { text: string }, other: { text: string }) =>
    one.text.localeCompare(other.text),
};

/**
 * Only the id is required: a film listed without the rest has no display priority, is released on
 * 2026-05-01 and is now showing.
 */
interface Listed {
  id: string;
  priority?: number;
  released?: string;
  categories?: FilmCategory[];
}

const order = (films: Listed[], options?: Parameters<typeof sortFilms>[2]) => {
  const records = films.map(({ id, priority, released = "2026-05-01" }) => ({
    id,
    title: { text: id, translations: [] },
    displayPriority: priority,
    releaseDate: released,
  }));
  // Each film also gets an entry for the site "closed" that is only coming soon, so with that
  // siteId none counts as now showing.
  storeBrowsingRecords({
    filmAvailabilities: films.flatMap(({ id, categories = ["NowShowing"] }) => [
      { filmId: id, categories },
      { filmId: id, siteId: "closed", categories: ["ComingSoon"] },
    ]),
  });
  const sorted = sortFilms(records as never[], i18n, options);
  return sorted.map(({ id }) => id).join(" ");
};

describe("films come", () => {
  const dated = [
    { id: "Alba", released: "2026-02-01" },
    { id: "Cove", released: "2026-01-01" },
    { id: "brook", released: "2026-03-01" },
  ];
  const soon = dated.map((film) => ({ ...film, categories: ["ComingSoon" as const] }));
  const promote = (...ids: string[]) => ({
    promotedFilms: ids.map((id) => ({ id, sponsored: false })),
  });

  // In the row with promoted films, "gone" matches no film and Brook is listed twice: Brook takes
  // position 0, Alba 2, and Cove and Dune share 4, so their priorities 1 and 2 decide.
  it.each([
    ["by title", dated, {}, "Alba brook Cove"],
    ["latest first", dated, { sortingMethod: "ReleaseDate" }, "brook Alba Cove"],
    ["earliest first while none is showing", soon, {}, "Cove Alba brook"],
    [
      "earliest first while none is showing at this cinema",
      dated,
      { siteId: "closed", sortingMethod: "ReleaseDate" },
      "Cove Alba brook",
    ],
    [
      "by display priority before all else",
      [
        { id: "Alba", priority: 2 },
        { id: "Cove", priority: 1 },
        { id: "Brook", priority: 2 },
      ],
      {},
      "Cove Alba Brook",
    ],
    [
      "by title when one has no display priority",
      [{ id: "Brook", priority: 1 }, { id: "Alba" }],
      {},
      "Alba Brook",
    ],
    [
      "in the promoted order, then the others",
      [{ id: "Alba" }, { id: "Cove", priority: 1 }, { id: "Brook" }, { id: "Dune", priority: 2 }],
      promote("Brook", "gone", "Alba", "Brook"),
      "Brook Alba Cove Dune",
    ],
    ["by title when none is promoted", dated, promote(), "Alba brook Cove"],
    ["up to a maximum", dated, { maximumFilms: 2 }, "Alba brook"],
    [
      "as they were when released together",
      [{ id: "Cove" }, { id: "Alba" }],
      { sortingMethod: "ReleaseDate" },
      "Cove Alba",
    ],
  ] as const)("%s", (_, films, options, expected) =>
    expect(order(films as never, options as never)).toBe(expected),
  );
});
