/*
 * Tests the seat picker of an order in a browser, against the cinema that startCinema provides. A
 * test finds a showtime, may take seats or make chosen operations fail through the chain, and
 * draws the picker within its order context with open. It then acts as the guest and reads the
 * page, the notifications or the requests that were sent. The chain and the domain stores are
 * shared by all tests, so both are reset before each one.
 */
import { findShowtime } from "demo-chain/server";
import { Activity, createRef } from "react";
import { loadShowtime } from "ulk-domain/browsing";
import { configurationSettings } from "ulk-domain/configuration";
import { getNotifications } from "ulk-domain/notifications";
import { getSavedOrderSeatIds } from "ulk-domain/order/contents";
import { createStandardOrder, getOrderEnd } from "ulk-domain/order/lifecycle";
import type { Seat, Showtime } from "ulk-domain/sales-api/contract";
import { findSeatById, loadSeatAvailability, loadSeatLayoutForShowtime } from "ulk-domain/seats";
import { refreshDomainData } from "ulk-domain/start";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import { WexelStandardOrderContextComponent } from "../../context/StandardOrderContext.tsx";
import { WexelOrderSeatPickerComponent } from "./OrderSeatPicker.tsx";
import type { OrderSeatPickerHandle } from "./OrderSeatPicker.defaults.ts";

const chain = await startCinema();

// The stores live as long as the module, so an order, a choice or a hall from one test would
// otherwise still be there in the next.
beforeEach(async () => {
  await chain.startAfresh();
  resetDomainStores();
});

const off = { enabled: false };
/** Any seats will do. */
const selectionRules = {
  cannotLeaveGapsBetweenSelectedSeats: off,
  cannotLeaveSingleSeatGapFromAisle: off,
  cannotLeaveSingleSeatGapFromUnavailableSeat: off,
};

const open = async ({ id }: Showtime) => {
  // No test here selects tickets first, and in ticket-first mode the picker throws without them.
  // The mode is read while drawing, so it must be set before draw.
  configurationSettings.setConfig({ order: { ticketingMode: "SeatFirst" } });
  const ref = createRef<OrderSeatPickerHandle>();
  const drawPage = (mode: "visible" | "hidden") => (
    <Activity mode={mode}>
      <WexelStandardOrderContextComponent type="Showtime" showtimeId={id}>
        <WexelOrderSeatPickerComponent
          ref={ref}
          config={{ selectionRules, messageActionButton: { show: true } }}
        />
      </WexelStandardOrderContextComponent>
    </Activity>
  );
  const { redraw } = await draw(drawPage("visible"));
  return {
    // The handle is read at the time of the call, so it is the current one. While none is
    // attached, the answer is undefined rather than false.
    proceed: () => ref.current?.handleProceed(),
    refresh: async () => {
      refreshDomainData({ seating: true });
      // Hiding an Activity cleans up its effects and showing it runs them again, while its state
      // is kept. This is how a guest leaves the page and comes back, and it makes the picker load
      // once more.
      await redraw(drawPage("hidden"));
      await redraw(drawPage("visible"));
    },
  };
};

const findSeats = async ({ showtime, freeSeats }: Awaited<ReturnType<typeof findShowtime>>) => {
  // findSeatById needs the layout, so this must finish first. Ids that it can't find and seats of
  // another type are dropped, and the rest keep the order of freeSeats.
  await loadSeatLayoutForShowtime(showtime.id);
  return freeSeats
    .map((id) => findSeatById(showtime.seatLayoutId, id))
    .filter((seat): seat is Seat => seat?.type === "Normal");
};

/**
 * The name matches in part, so that "Normal seat A1" is found by "seat A1". So is "seat A10",
 * which is why the first match is taken.
 */
const tap = ({ rowLabel, label }: Seat) =>
  page
    .getByRole("button", { name: `seat ${rowLabel}${label}`, exact: false })
    .first()
    .click();

test("chosen seats are saved once, and the guest hears that somebody was faster", async () => {
  const found = await findShowtime(chain);
  const { showtime } = found;
  // The cast only tells the compiler that there are two such seats. A showtime with fewer would
  // fail later, at the tap.
  const [first, second] = (await findSeats(found)) as [Seat, Seat];
  const { proceed } = await open(showtime);

  await tap(first);
  expect(await proceed()).toBe(true);
  // Nothing has changed since the first save, so this is a success without a request, which the
  // list of writes at the end confirms.
  expect(await proceed()).toBe(true);
  expect(getSavedOrderSeatIds(showtime.id)).toEqual([first.id]);

  // The seat is taken after the hall was loaded, so the page still offers it and the clash shows
  // only when it is saved.
  await chain.takeSeats(showtime.id, second.id);
  await tap(second);
  expect(await proceed()).toBe(false);
  expect(getNotifications()).toMatchObject([
    { id: "order-seat-picker-warning-seats-unavailable", type: "Warning" },
  ]);
  const requests = await chain.requests();
  const writes = requests.filter(({ method }) => method !== "GET");
  // One PUT saved the first seat and the last one was refused. A save by the second proceed would
  // add a further PUT.
  expect(writes.map(({ method }) => method)).toEqual(["POST", "PUT", "PUT"]);
});

// The first code counts as sold out in the picker, which then draws SoldOutMessage. The second
// leaves the error to the failed message, whose button loads again.
test.each([
  { errorCode: 12_000, message: "this showtime has sold out", button: "View showtimes" },
  { errorCode: 12_001, message: "Sorry, something went wrong", button: "Retry" },
])("a hall that is refused with $errorCode says: $message", async (refusal) => {
  const { errorCode, message, button } = refusal;
  // The context and the picker both load it.
  await chain.interfere("GET seat-layouts/{seatLayoutId}", { errorCode, times: 2 });
  await open((await findShowtime(chain)).showtime);
  await expect.element(page.getByText(message)).toBeVisible();
  await expect.element(page.getByRole("button", { name: button })).toBeVisible();
});

const expectHall = () =>
  expect.element(page.getByRole("button", { name: /^Normal seat/ }).first()).toBeVisible();

test.each([
  { when: "refreshes the hall", operation: "GET showtimes/{showtimeId}/seat-availability" },
  { when: "saves their seats", operation: "PUT orders/{orderId}/showtimes/{showtimeId}" },
] as const)("a guest who $when reads that the showtime was cancelled", async (step) => {
  const found = await findShowtime(chain);
  const [seat] = await findSeats(found);
  const { proceed, refresh } = await open(found.showtime);
  // The hall must be on the page before requests start to fail. Otherwise the first load would
  // meet the 404 and the test would no longer be about a guest who already sees seats.
  await expectHall();
  // The showtime itself is refused too, since the picker asks for it to learn whether a failure
  // means that it was cancelled. Nine times is more than the test needs, so a repeated request
  // fails as well.
  for (const operation of [step.operation, "GET showtimes/{showtimeId}"] as const)
    await chain.interfere(operation, { status: 404, times: 9 });
  if (step.when === "refreshes the hall") await refresh();
  else {
    await tap(seat!);
    expect(await proceed()).toBe(false);
  }
  await expect.element(page.getByText("Showtime unavailable")).toBeVisible();
  expect(getNotifications()).toEqual([]);
});

test("a hall that can't be opened offers to retry until the server says that the showtime was cancelled", async () => {
  const { showtime } = await findShowtime(chain);
  // Loaded while the server still answers, as the requests for the showtime are refused from here
  // on.
  await loadShowtime(showtime.id);
  const refusal = { status: 404, times: 9 };
  await chain.interfere("GET showtimes/{showtimeId}/seat-availability", refusal);
  // The delay holds back the news about the showtime, so that Retry can be seen before it. It
  // relies on the picker not waiting for its checks when it has no hall to show.
  await chain.interfere("GET showtimes/{showtimeId}", { ...refusal, delay: 1000 });
  await open(showtime);
  await expect.element(page.getByRole("button", { name: "Retry" })).toBeVisible();
  await expect.element(page.getByText("Showtime unavailable")).toBeVisible();
});

test("an order that has ended on the server ends when its guest refreshes the hall", async () => {
  const { showtime } = await findShowtime(chain);
  const order = await createStandardOrder({ siteId: showtime.siteId });
  const { refresh } = await open(showtime);
  await expectHall();
  // Sent straight to the server, so the domain still believes in its order until the refresh is
  // answered.
  await chain.send(`DELETE orders/${order.id}`);
  await refresh();
  await expect.poll(getOrderEnd).toMatchObject({ orderId: order.id });
  // Not also that something went wrong.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(getNotifications()).toEqual([]);
});

test("a hall that was sold out opens once a seat is free again", async () => {
  const { showtime, freeSeats } = await findShowtime(chain);
  // The sold-out answer is loaded into the domain while every free seat is taken. Only the chain
  // then starts afresh, not the stores, so the hall can appear only if the picker asks again
  // instead of trusting what is stored.
  await chain.takeSeats(showtime.id, ...freeSeats);
  expect(await loadSeatAvailability(showtime.id)).toMatchObject({ isSoldOut: true });
  await chain.startAfresh();
  await open(showtime);
  await expectHall();
});
