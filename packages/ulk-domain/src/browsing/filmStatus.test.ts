/*
 * Checks a film's status and its picture's tag side by side, as a table of cases. Every case uses
 * the same film id, "ferry", which is stored as sponsored in one part of a page and as promoted
 * but not sponsored in another. The cases differ in categories, booking periods and the component
 * that asks.
 */
import { runInAction } from "mobx";
import { expect, it } from "vitest";
import type { AdvanceBookingPeriod, FilmCategory } from "../sales-api/contract/films.ts";
import { createLoadable } from "../stores/loadable.ts";
import { stores } from "../stores/stores.ts";
import { getFilmPromotedTagType, getFilmStatus } from "./filmStatus.ts";

/**
 * The reward alone decides the restriction: with an id the period is for its holders, without one
 * it is for everybody.
 */
const period = (startsAt: string, rewardId?: string): AdvanceBookingPeriod => ({
  startsAt,
  restriction: rewardId ? "MemberReward" : "None",
  rewardId,
  orderBookingModes: ["Paid"],
});
/**
 * Both dates lie far from the present, so the outcome doesn't hang on the day of the run.
 */
const past = "2020-01-01T00:00:00Z";
const future = "2999-01-01T00:00:00Z";

/**
 * A status or tag left out means that undefined is expected, as for the film that is over.
 */
interface Case {
  film: string;
  categories: FilmCategory[];
  periods?: AdvanceBookingPeriod[];
  status?: string;
  tag?: string;
  componentId?: string;
}

it.each<Case>([
  { film: "showing", categories: ["ComingSoon", "NowShowing"], status: "NowShowing" },
  {
    film: "open to all",
    categories: ["ComingSoon", "AdvanceBooking"],
    periods: [period(past)],
    status: "PreBookNow",
    tag: "PreBookNow",
  },
  {
    film: "open later",
    categories: ["AdvanceBooking"],
    periods: [period(future)],
    status: "AdvanceBooking",
  },
  {
    film: "open to holders of a reward that this guest lacks",
    categories: ["AdvanceBooking"],
    periods: [period(past, "preview")],
    status: "AdvanceBooking",
  },
  { film: "coming", categories: ["ComingSoon"], status: "ComingSoon", tag: "ComingSoon" },
  { film: "over", categories: [] },
  {
    film: "sponsored in this part of the page",
    categories: ["ComingSoon"],
    componentId: "home",
    status: "ComingSoon",
    tag: "Sponsored",
  },
  {
    film: "sponsored elsewhere",
    categories: ["NowShowing"],
    componentId: "films",
    status: "NowShowing",
  },
])("a film $film", ({ categories, periods = [], componentId, status, tag }) => {
  // Promotion by itself gives no tag: the film is in both lists, but only "home" has it sponsored.
  const promoted = (id: string, sponsored: boolean) => createLoadable([{ id, sponsored }], 30);
  runInAction(() => {
    const { fenraFilmsForComponent } = stores.browsingTemporary.data;
    fenraFilmsForComponent.set("home", promoted("ferry", true));
    fenraFilmsForComponent.set("films", promoted("ferry", false));
  });
  const film = {
    filmId: "ferry",
    categories,
    advanceBookingPeriods: periods,
    showtimeAttributeIds: [],
  };
  expect([getFilmStatus(film), getFilmPromotedTagType(film, componentId)]).toEqual([status, tag]);
});
