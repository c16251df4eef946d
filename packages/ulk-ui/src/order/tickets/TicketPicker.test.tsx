/*
 * Tests the ticket picker in a browser against a demo cinema server. open prepares a showtime,
 * with or without chosen seats, and draws the picker inside its order context. The tests then
 * click like a guest, proceed through the component's ref, and look at the page, the notifications
 * or the requests the server received. Server answers are altered per test to bring about refusals
 * and changed discounts.
 */
import { findShowtime, mira } from "demo-chain/server";
import { createRef } from "react";
import { configurationSettings } from "ulk-domain/configuration";
import { signInMember } from "ulk-domain/member/session";
import { clearNotifications, getNotifications } from "ulk-domain/notifications";
import { getOrderShowtimeTicketCount } from "ulk-domain/order/contents";
import { setOrderSeats, toOrderSeat } from "ulk-domain/order/seats-and-tickets";
import { findSeatById, loadSeatLayoutForShowtime } from "ulk-domain/seats";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelStandardOrderContextComponent } from "../context/StandardOrderContext.tsx";
import { WexelTicketPickerComponent } from "./TicketPicker.tsx";
import type { TicketPickerHandle } from "./TicketPicker.defaults.ts";

/**
 * One server is started for the whole module; the hook below starts it afresh and empties the
 * client's stores, so no order carries over to the next test.
 */
const chain = await startCinema();

beforeEach(async () => {
  await chain.startAfresh();
  resetDomainStores();
});

/** Opens the picker for some seats of a hall, or with none before any seats. */
const open = async (seatCount: number) => {
  // Two seats give SeatFirst, none gives TicketFirst. The mode is set before anything is drawn.
  const ticketingMode = seatCount > 0 ? "SeatFirst" : "TicketFirst";
  configurationSettings.setConfig({ order: { ticketingMode } });
  const { showtime, freeSeats } = await findShowtime(chain);
  // Loaded before the seats are looked up, and its areas are needed to turn them into order seats.
  const { areas } = await loadSeatLayoutForShowtime(showtime.id);
  const seats = freeSeats.slice(0, seatCount).map((id) => {
    const seat = findSeatById(showtime.seatLayoutId, id);
    if (!seat) throw new Error(`There is no seat ${id}.`);
    return toOrderSeat(seat, areas);
  });
  if (seatCount > 0) setOrderSeats(showtime.id, seats);
  const ref = createRef<TicketPickerHandle>();
  await draw(
    <WexelStandardOrderContextComponent type="Showtime" showtimeId={showtime.id}>
      <WexelTicketPickerComponent ref={ref} />
    </WexelStandardOrderContextComponent>,
  );
  // Before the picker has set its ref, proceed gives undefined instead of a boolean.
  return { proceed: () => ref.current?.handleProceed(), showtime };
};

/**
 * The exact match keeps one ticket's name from also finding another that contains it.
 */
const add = (ticket: string) =>
  page.getByRole("button", { name: `Increase quantity, ${ticket}`, exact: true });

/**
 * Keeps only requests that can change something, in the order they were made; each GET becomes an
 * empty list, which flatMap drops.
 */
const getWrites = async () =>
  (await chain.requests()).flatMap(({ method, operation = "" }) =>
    method === "GET" ? [] : operation,
  );

test("tickets for two seats are saved once, in an order that is made for them", async () => {
  const { proceed } = await open(2);
  await expect.element(page.getByText("0/2")).toBeVisible();
  await add("Adult").click();
  // One ticket for two seats is refused before anything is sent.
  expect(await proceed()).toBe(false);
  await expect.element(page.getByText("less than the seats count")).toBeVisible();
  await add("Child up to 12").click();
  // The second ticket clears the message at once, without another attempt to proceed.
  await expect.element(page.getByText("less than the seats count")).not.toBeInTheDocument();
  // Two tickets for two seats reach the limit, so no more can be added.
  await expect.element(add("Adult")).toBeDisabled();

  expect(await proceed()).toBe(true);
  // The second call succeeds as well but sends nothing, which is why the list below has a single
  // POST and a single PUT.
  expect(await proceed()).toBe(true);
  expect(await getWrites()).toEqual([
    "POST orders/standard/booking",
    "PUT orders/{orderId}/showtimes/{showtimeId}",
  ]);
});

test("the reasons for which the server refuses tickets are told", async () => {
  const { proceed } = await open(0);
  await add("Adult").click();
  // Proceeds once and reports the result with the first notification. Clearing afterwards makes
  // sure the next call reads its own message and not this one.
  const getNotice = async () => {
    const result = await proceed();
    const { id, messages } = getNotifications()[0] ?? {};
    clearNotifications();
    return [result, id, messages?.[0]];
  };
  // Has to be called before each attempt, as it sets the answer to the save that follows.
  const refuse = (errorCode: number, body = {}) =>
    chain.interfere("PUT orders/{orderId}/showtimes/{showtimeId}", { errorCode, body });
  const filmUnavailable = (startsAt?: string, endsAt?: string) => ({
    discountAvailabilityErrors: [
      { discountId: "early-bird", filmUnavailableDateTimeRange: { startsAt, endsAt } },
    ],
  });
  const [first, last] = ["2026-03-01T00:00:00+01:00", "2026-03-05T23:59:00+01:00"];

  await refuse(10_000);
  expect(await getNotice()).toEqual([
    false,
    "ticket-picker-warning-seats-unavailable",
    expect.stringContaining("we don't have enough seats left"),
  ]);
  await refuse(10_102, filmUnavailable(first, last));
  // Looks only for the day numbers, 1 after "from" and 5 after "until", and so doesn't depend on
  // the exact date format.
  expect(await getNotice()).toEqual([
    false,
    "ticket-picker-error-discount-invalid-for-film",
    expect.stringMatching(/from .*1.* until .*5/),
  ]);
  // This refusal ends in the general message about a failed save.
  await refuse(10_107);
  expect(await getNotice()).toEqual([
    false,
    "ticket-picker-error-failed-to-save",
    "Refresh your browser to try saving again.",
  ]);
});

test("a member who signs in beside the tickets sees their own discounts at once", async () => {
  const operation = "GET showtimes/{showtimeId}/discount-availability";
  // Two answers are prepared: the first, for the guest, has no discount, and the second, after
  // signing in, offers it.
  for (const isAvailable of [false, true]) {
    const discountAvailabilities = [{ discountId: "early-bird", isAvailable }];
    await chain.interfere(operation, { status: 200, body: { discountAvailabilities } });
  }
  const { showtime } = await open(0);
  await add("Adult").click();
  await expect.element(page.getByText("Save $2.00")).not.toBeInTheDocument();
  await signInMember(mira);
  await expect.element(page.getByText("Save $2.00")).toBeVisible();
  // The ticket chosen before signing in is still there; only its price information has changed.
  expect(getOrderShowtimeTicketCount(showtime.id)).toBe(1);
});
