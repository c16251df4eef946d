import { findShowtime } from "demo-chain/server";
import { createRef } from "react";
import { configurationSettings } from "ulk-domain/configuration";
import { getNotifications } from "ulk-domain/notifications";
import { getSavedOrderSeatIds } from "ulk-domain/order/contents";
import type { Seat } from "ulk-domain/sales-api/contract";
import { findSeatById, loadSeatAvailability, loadSeatLayoutForShowtime } from "ulk-domain/seats";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import { WexelStandardOrderContextComponent } from "../../context/StandardOrderContext.tsx";
import { WexelOrderSeatPickerComponent } from "./OrderSeatPicker.tsx";
import type { OrderSeatPickerHandle } from "./OrderSeatPicker.defaults.ts";

const chain = await startCinema();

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

const open = async (ticketingMode: "SeatFirst" | "TicketFirst" = "SeatFirst") => {
  configurationSettings.setConfig({ order: { ticketingMode } });
  const { showtime, freeSeats } = await findShowtime(chain);
  const ref = createRef<OrderSeatPickerHandle>();
  await draw(
    <WexelStandardOrderContextComponent type="Showtime" showtimeId={showtime.id}>
      <WexelOrderSeatPickerComponent
        ref={ref}
        config={{ selectionRules, messageActionButton: { show: true } }}
      />
    </WexelStandardOrderContextComponent>,
  );
  return { showtime, freeSeats, proceed: () => ref.current?.handleProceed() };
};

test("chosen seats are saved once, and the guest hears that somebody was faster", async () => {
  const { showtime, freeSeats, proceed } = await open();
  await loadSeatLayoutForShowtime(showtime.id);
  const seats = freeSeats
    .map((id) => findSeatById(showtime.seatLayoutId, id))
    .filter((seat): seat is Seat => seat?.type === "Normal");
  const tap = ({ rowLabel, label }: Seat) =>
    page
      .getByRole("button", { name: `seat ${rowLabel}${label}`, exact: false })
      .first()
      .click();
  const [first, second] = seats as [Seat, Seat];

  await tap(first);
  expect(await proceed()).toBe(true);
  expect(await proceed()).toBe(true);
  expect(getSavedOrderSeatIds(showtime.id)).toEqual([first.id]);

  await chain.takeSeats(showtime.id, second.id);
  await tap(second);
  expect(await proceed()).toBe(false);
  expect(getNotifications()).toMatchObject([
    { id: "order-seat-picker-warning-seats-unavailable", type: "Warning" },
  ]);
  const requests = await chain.requests();
  const writes = requests.filter(({ method }) => method !== "GET");
  expect(writes.map(({ method }) => method)).toEqual(["POST", "PUT", "PUT"]);
});

test.each([
  { errorCode: 12_000, message: "this showtime has sold out", button: "View showtimes" },
  { errorCode: 12_001, message: "Sorry, something went wrong", button: "Retry" },
])("a hall that is refused with $errorCode says: $message", async (refusal) => {
  const { errorCode, message, button } = refusal;
  // The context and the picker both load it.
  await chain.interfere("GET seat-layouts/{seatLayoutId}", { errorCode, times: 2 });
  await open();
  await expect.element(page.getByText(message)).toBeVisible();
  await expect.element(page.getByRole("button", { name: button })).toBeVisible();
});

test("a hall that was sold out opens once a seat is free again", async () => {
  const { showtime, freeSeats } = await findShowtime(chain);
  await chain.takeSeats(showtime.id, ...freeSeats);
  expect(await loadSeatAvailability(showtime.id)).toMatchObject({ isSoldOut: true });
  await chain.startAfresh();
  await open();
  await expect.element(page.getByRole("button", { name: /^Normal seat/ }).first()).toBeVisible();
});
