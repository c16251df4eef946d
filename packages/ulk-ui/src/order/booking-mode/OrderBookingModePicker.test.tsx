/*
 * Tests the booking mode picker in a browser, against showtimes and booking rules made for it. The
 * setup at the top has to run in order: start the cinema, replace its answer for the showtimes,
 * load them into the stores, then set the cutoff time. Each test draws the picker inside an order
 * context with one of these showtimes and checks the radio buttons and the stored booking mode.
 * The mode, the order and the settings live outside the component, so tests that change them have
 * to put them back.
 */
import { loadShowtimesForBusinessDate } from "ulk-domain/browsing";
import { configurationSettings } from "ulk-domain/configuration";
import {
  abandonOrder,
  createStandardOrder,
  getOrderBookingMode,
  hasOrder,
  setOrderBookingMode,
} from "ulk-domain/order/lifecycle";
import type { BookingMode } from "ulk-domain/sales-api/contract";
import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { createExampleShowtime } from "../../browsing/showtimes/exampleShowtimes.ts";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { StandardOrderComponentContext } from "../context/StandardOrderContextValue.ts";
import { WexelOrderBookingModePickerComponent } from "./OrderBookingModePicker.tsx";

const chain = await startCinema();

/**
 * Times are counted from now, so the showtimes stay in the future whenever the tests run. A
 * negative number gives a time in the past.
 */
const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
/**
 * The same id names the showtime and its rule, which ties it to the entry in the rules below. The
 * start in 10,000 minutes, almost seven days, lies after all the booking periods of these rules
 * have begun.
 */
const underRule = (id: string) => ({
  ...createExampleShowtime({ startsAt: inMinutes(10_000) }),
  id,
  restrictions: ["FilmAdvanceBookingRule" as const],
  filmAdvanceBookingRuleId: id,
});
const showtimes = {
  tonight: createExampleShowtime({ startsAt: inMinutes(180) }),
  soon: createExampleShowtime({ startsAt: inMinutes(20) }),
  preview: underRule("preview"),
  "reservations only": underRule("reservations only"),
};
/**
 * Opens one mode from the given minute on: -60 has been open for an hour, 5000 opens in about
 * three and a half days.
 */
const period = (mode: BookingMode, startsIn: number) => ({
  startsAt: inMinutes(startsIn),
  restriction: "None",
  orderBookingModes: [mode],
});
/**
 * The two rules differ in what they leave out. "preview" has a period for reservations that is
 * still to come, so the guest can wait for it, while "reservations only" has no period for buying
 * at all.
 */
const rules = [
  { id: "preview", bookingPeriods: [period("Paid", -60), period("Unpaid", 5000)] },
  { id: "reservations only", bookingPeriods: [period("Unpaid", -60)] },
];

// Showtimes of the test's own, stored as loading does.
await chain.interfere("GET showtimes/by-business-date/{businessDate}", {
  status: 200,
  body: {
    showtimes: Object.values(showtimes),
    relatedData: { filmAdvanceBookingRules: rules },
  },
});
// Has to come after the answer is replaced above, or the stores would fill with other showtimes
// than the ones the tests draw.
await loadShowtimesForBusinessDate({ siteIds: ["hafenspeicher"] }, "2026-05-01");
// With 30 minutes, "tonight" can be reserved, as it starts in 180, but "soon" can't, as it starts
// in 20.
configurationSettings.setConfig({ order: { unpaidBookingCutoffTime: 30 } });

/**
 * Draws the picker with the showtime already loaded. The loading state and the delivery settings
 * only complete the context value.
 */
const drawPicker = (
  time: keyof typeof showtimes,
  props: Parameters<typeof WexelOrderBookingModePickerComponent>[0] = {},
) => {
  const showtime = showtimes[time];
  return draw(
    <StandardOrderComponentContext
      value={{
        type: "Showtime",
        showtimeId: showtime.id,
        showtime,
        loadingState: "Success",
        itemDeliveries: {
          mode: "Pickup",
          setMode: () => {},
          availableMethods: [],
          enableDeliveryModePreview: false,
        },
      }}
    >
      <WexelOrderBookingModePickerComponent {...props} />
    </StandardOrderComponentContext>,
  );
};

/**
 * Matched by the beginning only, because the name of a radio button also takes in the description
 * below its heading.
 */
const buying = page.getByRole("radio", { name: /^Buy tickets/ });
const reserving = page.getByRole("radio", { name: /^Make a reservation/ });

// An order left over would make the next test see the message instead of the options.
afterEach(() => abandonOrder());

test("the guest can reserve seats, and is told until when", async () => {
  await drawPicker("tonight");
  await expect.element(buying).toBeChecked();
  // Clicks the description, not the radio button, so this also checks that the whole text belongs
  // to the label.
  await page.getByText("up to 30 minutes before").click();
  await expect.element(reserving).toBeChecked();
  expect(getOrderBookingMode()).toBe("Unpaid");
});

test("a guest who can reserve until the film starts reads no limit", async () => {
  // Without a cutoff, "soon" can be reserved even 20 minutes before it starts, and the sentence
  // with the limit is dropped. The pattern below therefore expects the name to end with the
  // sentence before it.
  configurationSettings.setConfig({ order: { unpaidBookingCutoffTime: 0 } });
  await drawPicker("soon");
  await expect
    .element(page.getByRole("radio", { name: /pay for tickets when you arrive at the cinema\.$/ }))
    .toBeEnabled();
  // The tests below count on the 30 minutes again.
  configurationSettings.setConfig({ order: { unpaidBookingCutoffTime: 30 } });
});

test("a way to book that isn't open yet says when it will be", async () => {
  await drawPicker("preview");
  await expect.element(page.getByText(/^Reservations available from /)).toBeVisible();
  await expect.element(reserving).toBeDisabled();
  await expect.element(buying).toBeEnabled();
});

test("a way to book that never opens says so, and the other one is chosen", async () => {
  await drawPicker("reservations only");
  // The whole name is given here, to show that the notice replaces the description and isn't added
  // to it.
  await expect
    .element(page.getByRole("radio", { name: "Buy tickets Not available for this showtime" }))
    .toBeDisabled();
  // Nothing was clicked: the picker itself moved from buying to the only mode that is open.
  await expect.element(reserving).toBeChecked();
});

// Each row breaks one condition only. In the first the predicate agrees but 20 minutes are less
// than the cutoff of 30; in the second 180 minutes are enough but the predicate refuses.
test.each([
  { reason: "the time for it is over", time: "soon", isAllowed: true },
  { reason: "the app refuses this showtime", time: "tonight", isAllowed: false },
] as const)("a chosen reservation becomes a purchase if $reason", async ({ time, isAllowed }) => {
  // Set before drawing, so that the picker starts with a mode it can't keep.
  setOrderBookingMode("Unpaid");
  await drawPicker(time, {
    config: { unpaidBookingModeAvailabilityPredicate: () => isAllowed },
  });
  await expect.element(buying).toBeChecked();
  await expect.element(reserving).toBeDisabled();
});

test("an order in progress keeps its mode until the guest starts a new one", async () => {
  // The order is a reservation, though "soon" is past the cutoff for new ones. The picker must not
  // turn it into a purchase.
  await createStandardOrder({ siteId: "hafenspeicher", bookingMode: "Unpaid" });
  // The check inside the handler fixes the order of steps: the old order is gone by the time the
  // app hears of it.
  const onOrderAlreadyExistsActionButtonClicked = vi.fn(() => expect(hasOrder()).toBe(false));
  await drawPicker("soon", { events: { onOrderAlreadyExistsActionButtonClicked } });
  await expect.element(page.getByText("Order already in progress")).toBeVisible();
  await page.getByRole("button", { name: "Start new order" }).click();
  // Once the order is gone the options are back, and 20 minutes before the start only buying is
  // left.
  await expect.element(buying).toBeChecked();
  expect(onOrderAlreadyExistsActionButtonClicked).toHaveBeenCalledOnce();
});
