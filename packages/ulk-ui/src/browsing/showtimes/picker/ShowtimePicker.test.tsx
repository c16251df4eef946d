/*
 * Tests the picker in a browser with showtimes, films and cinemas that a stubbed response puts
 * into the stores. This setup runs once for all tests, and the order matters: the cinema is
 * started, the response is set, then it is loaded. Each test draws the picker with its own props
 * and reads the page. The click mock is shared and cleared before each test.
 */
import { loadShowtimesForBusinessDate } from "ulk-domain/browsing";
import {
  buildShowtimeFilter,
  countSelectedFilterOptions,
  FilterType,
  setFilterValue,
} from "ulk-domain/filters";
import { getNotifications } from "ulk-domain/notifications";
import type { Showtime } from "ulk-domain/sales-api/contract";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { exampleAttributes } from "../../../basics/attributes/exampleAttributes.ts";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import { exampleFilms } from "../../films/exampleFilms.ts";
import { exampleSites } from "../../sites/exampleSites.ts";
import { createExampleShowtime } from "../exampleShowtimes.ts";
import { showtimePickerDefaults } from "./ShowtimePicker.defaults.ts";
import { ShowtimePicker } from "./ShowtimePicker.tsx";
import type { ShowtimePickerProps } from "./ShowtimePickerContext.ts";

const chain = await startCinema();
const onShowtimeClicked = vi.fn();
const { config } = showtimePickerDefaults;

/**
 * 172,800,000 milliseconds are 48 hours, so booking is still closed on whatever day the tests run.
 */
const inTwoDays = new Date(Date.now() + 172_800_000).toISOString();
/**
 * Both rules open in two days. They differ in the restriction: "None" leads to a notice of when
 * tickets go on sale, "MemberReward" to a disabled button.
 */
const rule = (id: string, restriction: string) => ({
  id,
  bookingPeriods: [
    { startsAt: inTwoDays, restriction, rewardId: "r", orderBookingModes: ["Paid"] },
  ],
});
/**
 * Sydney is ten hours ahead of universal time in May, so 09:30 must be shown as 7:30PM. A fixed
 * zone keeps the expected times independent of the machine.
 */
const relatedData = {
  films: Object.values(exampleFilms),
  sites: exampleSites.map((site) => ({ ...site, ianaTimeZoneName: "Australia/Sydney" })),
  attributes: exampleAttributes,
  filmAdvanceBookingRules: [rule("later", "None"), rule("reward", "MemberReward")],
};

/**
 * The showtime names its rule by id, so the rule has to be among the loaded related data.
 */
const underRule = (ruleId: string, showtime: Showtime): Showtime => ({
  ...showtime,
  restrictions: ["FilmAdvanceBookingRule"],
  filmAdvanceBookingRuleId: ruleId,
});
const at = (time: string, fields: object = {}) =>
  createExampleShowtime({ startsAt: `2026-05-01T${time}:00Z`, ...fields });

/**
 * The first two are out of order to show that the picker sorts. Every "ferry" showtime at
 * "hafenspeicher" has "ov", which makes it common there, and the only one at "kurhaus" can't be
 * booked yet. "signal" has none at "hafenspeicher", which gives the empty label.
 */
const showtimes = [
  at("10:30", { attributeIds: ["ad", "ov"], isSoldOut: true }),
  at("09:30", { attributeIds: ["ov", "premiere"] }),
  underRule("later", at("11:00", { attributeIds: ["ov"] })),
  underRule("reward", at("12:00", { attributeIds: ["ov"] })),
  underRule("later", at("09:30", { siteId: "kurhaus" })),
  at("09:30", { filmId: "signal", siteId: "kurhaus" }),
];

const drawPicker = (props: Partial<ShowtimePickerProps> = {}) =>
  draw(
    <ShowtimePicker
      {...showtimePickerDefaults}
      showtimes={showtimes}
      filmIds={["ferry", "signal"]}
      siteIds={["hafenspeicher", "kurhaus"]}
      filmsLoadingState="Success"
      events={{ onShowtimeClicked }}
      {...props}
    />,
  );

const button = (name: string | RegExp) => page.getByRole("button", { name });
/**
 * Reads the page at once without waiting, so a test first awaits an element or a click that shows
 * the picker is drawn.
 */
const getTexts = (selector: string) =>
  [...document.querySelectorAll(selector)].map(({ textContent }) => textContent);

// Films, cinemas and showtimes of the test's own, stored as loading does.
await chain.interfere("GET showtimes/by-business-date/{businessDate}", {
  status: 200,
  body: { showtimes, relatedData },
});
// Must follow the stubbed response, which it takes in. The date is the one that all showtimes
// above start on.
await loadShowtimesForBusinessDate({ siteIds: ["hafenspeicher"] }, "2026-05-01");

// mockClear returns the mock, and Vitest calls a function returned from beforeEach as cleanup.
// With void nothing is returned.
beforeEach(() => void onShowtimeClicked.mockClear());

test("each film names all cinemas, with its times there in order and in the cinema's time zone", async () => {
  await drawPicker();
  await expect.element(button(/SOLD OUT/)).toBeDisabled();
  expect(getTexts("h2, h3, .wx-showtime-button__detail-start-time-wrapper").join()).toBe(
    [
      "Last Ferry to Sandholm,Hafenspeicher,7:30PM,8:30PM,9:00PM,10:00PM",
      "Kurhaus-Lichtspiele Bad Elmenhorst,7:30PM",
      "Deep Signal,Hafenspeicher,Kurhaus-Lichtspiele Bad Elmenhorst,7:30PM",
    ].join(),
  );
  expect(getTexts(".wx-showtime-picker-site__empty-list-label")).toEqual([
    "No showtimes available.",
  ]);
});

// All four showtimes have "ov", so it stands above them once. The buttons keep only the rest in
// order of start: "premiere" at 09:30, then "ad" at 10:30.
test("what all showtimes of a cinema have in common is shown once, above them", async () => {
  await drawPicker({ filmIds: ["ferry"], siteIds: ["hafenspeicher"] });
  const getIcons = (selector: string) =>
    [...document.querySelectorAll(`${selector} img`)].map((image) => image.getAttribute("alt"));
  await expect.element(page.getByText("All showtimes:")).toBeVisible();
  expect(getIcons(".wx-showtime-picker-site__common-attributes")).toEqual(["Original version"]);
  expect(getIcons(".wx-showtime-button")).toEqual(["Premiere", "Audio description"]);

  await button("What do these mean?").click();
  const dialog = page.getByRole("dialog", { name: "Showtime attributes" });
  await expect.element(dialog.getByText("The box office tells you more.").first()).toBeVisible();
  await dialog.getByRole("button").click();
  await expect.element(dialog).not.toBeInTheDocument();
});

test("a showtime that isn't on sale yet says when it will be, and the others open", async () => {
  await drawPicker({ filmIds: ["ferry"] });
  // Only where no showtime of the cinema can be booked.
  await expect
    .element(page.getByRole("alert"))
    .toHaveTextContent(/^Tickets on sale at Kurhaus-Lichtspiele Bad Elmenhorst from /);
  // 11:00 in universal time, under the rule "later": the click gives a notification instead of the
  // event.
  await button(/9:00/).click();
  expect(onShowtimeClicked).not.toHaveBeenCalled();
  expect(getNotifications()).toMatchObject([
    {
      id: "showtime-picker-error-booking-period-ferry-hafenspeicher",
      messages: [expect.stringMatching(/^Coming soon. Tickets on sale at Hafenspeicher from /)],
    },
  ]);
  // Both cinemas have a showtime at 7:30PM. The first is the one at "hafenspeicher", which has no
  // rule and opens.
  await button(/7:30/).first().click();
  const opened = onShowtimeClicked.mock.calls.map(([{ schedule }]) => schedule.startsAt);
  expect(opened).toEqual(["2026-05-01T09:30:00Z"]);
  // Only for members with a reward.
  await expect.element(button(/10:00.*Not available for this showtime/)).toBeDisabled();
});

// The action button has a label here but is not expected, since showOnMessage is false by default.
// No film heading may be there either, as the message replaces the list.
test("a message stands instead of the films, and can clear the filter", async () => {
  const filter = { id: "times", type: FilterType.Showtime };
  // The filter is built from the showtimes before "ov" is selected in it. The count then goes from
  // 1 to 0 by the click.
  buildShowtimeFilter(filter.id, showtimes);
  setFilterValue({ ...filter, key: "attribute", value: "ov", selected: true });
  const countSelected = () => countSelectedFilterOptions({ ...filter, keys: ["attribute"] });
  expect(countSelected()).toBe(1);

  await drawPicker({
    config: { ...config, filter: { filterId: filter.id } },
    displayText: { ...showtimePickerDefaults.displayText, actionButtonLabel: "Add cinemas" },
    invalidStateMessage: { messageType: "NoShowtimesForFilter" },
  });
  await button("Clear filters").click();
  expect(countSelected()).toBe(0);
  expect(button("Add cinemas").elements()).toEqual([]);
  expect(getTexts("h2")).toEqual([]);
});
