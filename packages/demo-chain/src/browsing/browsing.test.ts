/*
 * Tests what a demo chain answers about showtimes, dates, film availability and its large size.
 * Each test starts a chain of its own through `start`, which also records it in `chains` to be
 * stopped afterwards. Time passes only as far as a test needs it to: `moveClock` takes the chain
 * days ahead, and the same requests are then made again and compared.
 */
import type {
  FilmAvailabilityResponse,
  FilmsResponse,
  FilmScreeningDatesResponse,
  ShowtimeResponse,
  ShowtimesResponse,
  SitesResponse,
} from "ulk-domain/sales-api/contract";
import { afterEach, expect, it } from "vitest";
import { startDemoChain } from "../server/index.ts";

type DemoChain = Awaited<ReturnType<typeof startDemoChain>>;
const chains: DemoChain[] = [];

const start = async (options?: Parameters<typeof startDemoChain>[0]) => {
  const chain = await startDemoChain(options);
  chains.push(chain);
  const get = async <T>(path: string) => (await chain.send<T>(`GET ${path}`)).body;
  return {
    ...chain,
    get,
    datesAt: async (siteIds: string) =>
      (
        await get<FilmScreeningDatesResponse>(`film-screening-dates?siteIds=${siteIds}`)
      ).filmScreeningDates.map(({ businessDate }) => businessDate),
    showtimesAt: async (siteIds: string, date = "") =>
      (await get<ShowtimesResponse>(`showtimes/by-business-date/${date}?siteIds=${siteIds}`))
        .showtimes,
  };
};

// `splice(0)` empties the list while handing over its chains, so none is stopped a second time
// after the next test.
afterEach(() => chains.splice(0).forEach((chain) => chain.stop()));

it("keeps showtimes as they are while the clock moves, until they are over", async () => {
  const chain = await start();
  const dates = await chain.datesAt("hafenspeicher");
  // The third date is far enough off to be untouched after one day, and over after 1 + 3 = 4 days.
  const date = dates[2];
  const showtimes = await chain.showtimesAt("hafenspeicher", date);
  expect(showtimes.length).toBeGreaterThan(10);

  await chain.moveClock({ days: 1 });
  expect(await chain.showtimesAt("hafenspeicher", date)).toEqual(showtimes);

  await chain.moveClock({ days: 3 });
  expect(await chain.showtimesAt("hafenspeicher", date)).toEqual([]);
  const datesNow = await chain.datesAt("hafenspeicher");
  expect(datesNow).not.toContain(date);
  // The range of dates moves along with the clock: its last date now wasn't on offer at the start.
  expect(dates).not.toContain(datesNow.at(-1));
  // A showtime that is over leaves the lists, but can still be fetched by its id, unchanged.
  const old = await chain.get<ShowtimeResponse>(`showtimes/${showtimes[0]?.id}`);
  expect(old.showtime).toEqual(showtimes[0]);
});

it.each([
  { siteId: "hafenspeicher", zone: "Europe/Berlin" },
  { siteId: "ferry-street", zone: "America/New_York" },
  { siteId: "lantern-point", zone: "Australia/Sydney" },
])("counts late shows at $siteId to the evening before, by its own clock", async (site) => {
  const chain = await start();
  const [, ...dates] = await chain.datesAt(site.siteId);
  const days = await Promise.all(dates.map((date) => chain.showtimesAt(site.siteId, date)));
  // Swedish writes a time as year-month-day, a space, then 19:30:00. With "T" for the space, that
  // is the local part of an ISO text, so the check below fails if `startsAt` is written in another
  // zone's time.
  const clock = new Intl.DateTimeFormat("sv", {
    timeZone: site.zone,
    dateStyle: "short",
    timeStyle: "medium",
  });
  const schedules = days.flat().map(({ schedule }) => schedule);
  for (const { businessDate, startsAt } of schedules) {
    expect(startsAt).toContain(businessDate);
    expect(startsAt).toContain(clock.format(new Date(startsAt)).replace(" ", "T"));
  }
  // A show that ends after midnight has an end date later than its business date. There must be at
  // least one, or the checks above would say nothing about late shows.
  const late = schedules.filter(({ businessDate, endsAt }) => !endsAt.startsWith(businessDate));
  expect(late.length).toBeGreaterThan(0);
});

it("sells a film to some members first, then to all, and shows it from its release", async () => {
  const chain = await start();
  const getAvailability = async () =>
    (await chain.get<FilmAvailabilityResponse>("films/umbrella/availability")).filmAvailability;
  const { categories, advanceBookingPeriods } = await getAvailability();
  const { now } = await chain.clock();
  expect(categories).toEqual(["ComingSoon", "AdvanceBooking"]);
  // The periods begin 10, 8 and 6 days before the release. With the first begun and the second
  // not, the release is at most ten days off, so moving the clock by ten days reaches it.
  expect(
    advanceBookingPeriods.map(({ restriction, startsAt }) => ({
      restriction,
      hasBegun: Date.parse(startsAt) < Date.parse(now),
    })),
  ).toEqual([
    { restriction: "MemberReward", hasBegun: true },
    { restriction: "None", hasBegun: false },
    { restriction: "None", hasBegun: false },
  ]);

  await chain.moveClock({ days: 10 });
  expect((await getAvailability()).categories).toEqual(["NowShowing"]);
});

it("has 150 cinemas, 150 films and 60 days in the large size", async () => {
  const chain = await start({ size: "large" });
  const { sites } = await chain.get<SitesResponse>("sites");
  const siteIds = sites.map(({ id }) => id);
  expect(new Set(siteIds).size).toBe(150);
  expect((await chain.get<FilmsResponse>("films")).films).toHaveLength(150);
  const dates = await chain.datesAt(siteIds.slice(0, 5).join());
  // Late at night the shows of the first are over.
  expect(dates.length).toBeGreaterThanOrEqual(59);
  // A date in the middle of the range, on which every one of the 150 cinemas must have a show.
  const showtimes = await chain.showtimesAt(siteIds.join(), dates[30]);
  expect(new Set(showtimes.map(({ siteId }) => siteId)).size).toBe(150);
});
