/*
 * Tests the change of seats on a drawn ticket, against a demo cinema that records requests and can
 * delay or fail them. `openTicket` books three seats, draws the ticket and hands back what the
 * tests need to find and press; they go on from there and check the page, the requests or both.
 * The cinema, the query client and the online manager are shared by the tests, so the hooks around
 * them put these back to a known state.
 */
import { findShowtime } from "demo-chain/server";
import type { CompletedOrderRecord, Seat } from "ulk-domain/sales-api/contract";
import { findSeatById, loadSeatLayoutForShowtime } from "ulk-domain/seats";
import { afterEach, beforeEach, expect, onTestFinished, test } from "vitest";
import { WexelNotificationListComponent } from "../../basics/notification/NotificationList.tsx";
import { onlineManager, queryClient } from "../../frame/queries/index.ts";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelCompletedOrderContextComponent } from "../context/CompletedOrderContext.tsx";
import { completedOrderQuery, watchLoadedCompletedOrders } from "../query/completedOrderQuery.ts";
import { WexelCompletedOrderComponent } from "../root/CompletedOrder.tsx";

const chain = await startCinema();
const swap = "PUT orders/completed/{orderId}/showtimes/{showtimeId}/seats";

// Orders and showtimes cached by one test would otherwise be shown in the next, where the cinema
// has started afresh.
beforeEach(async () => {
  await chain.startAfresh();
  queryClient.clear();
});
// A test that cuts the network would otherwise leave it cut for those that follow.
afterEach(() => onlineManager.setOnline(true));

const off = { enabled: false };
/** Any free seats will do. */
const selectionRules = {
  cannotLeaveGapsBetweenSelectedSeats: off,
  cannotLeaveSingleSeatGapFromAisle: off,
  cannotLeaveSingleSeatGapFromUnavailableSeat: off,
};

const labelOf = ({ rowLabel, label }: Seat) => `${rowLabel}${label}`;

/** A ticket for two seats in the stalls and, between them, one on the balcony. */
const openTicket = async () => {
  // Two kinds of area are needed, so that a balcony seat can stand between two from the stalls.
  const { showtime, freeSeats } = await findShowtime(chain, (one) => one.areaCategories.length > 1);
  // The seats are looked up without waiting, so the layout has to be loaded first.
  await loadSeatLayoutForShowtime(showtime.id);
  const seats = freeSeats
    .map((id) => findSeatById(showtime.seatLayoutId, id))
    .filter((seat): seat is Seat => seat?.type === "Normal");
  /** One in each row, so that none are named together. */
  const seatsIn = (area: string) => [
    ...new Map(
      seats.filter((one) => one.areaCategoryId === area).map((seat) => [seat.rowLabel, seat]),
    ).values(),
  ];
  // The casts aren't checked when the test runs: the demo hall must have free normal seats in at
  // least three rows of the stalls and two of the balcony. For a row with several, the Map keeps
  // the last.
  const stalls = seatsIn("stalls") as [Seat, Seat, Seat];
  const balcony = seatsIn("balcony") as [Seat, Seat];
  // `stalls[2]` is left free, as the seat that the tests move to.
  const reserved = [stalls[0], balcony[0], stalls[1]];
  const { orderId } = await chain.takeSeats(showtime.id, ...reserved.map(({ id }) => id));
  const page = await draw(
    <>
      <WexelNotificationListComponent />
      <WexelCompletedOrderContextComponent orderId={orderId}>
        <WexelCompletedOrderComponent />
      </WexelCompletedOrderContextComponent>
    </>,
    { excludeDomainConfig: true, config: { seating: { selectionRules } } },
  );
  const button = page.getByRole("button", { name: "Change seats" });
  const dialog = page.getByRole("dialog");
  return {
    orderId,
    showtime,
    stalls,
    balcony,
    page,
    button,
    dialog,
    confirm: dialog.getByRole("button", { name: "Confirm" }),
    // The label is matched as part of the name, since other words can stand before it, as in
    // "Unavailable seat".
    tap: (seat: Seat) =>
      dialog
        .getByRole("button", { name: `seat ${labelOf(seat)}`, exact: false })
        .first()
        .click({ force: true }),
  };
};

/**
 * Operations are recorded as templates such as `{orderId}`, so one name finds the requests for
 * whichever order was booked.
 */
const findRequests = async (name: string) =>
  (await chain.requests()).filter(({ operation }) => operation === name);

test("moves to a free seat of the same area, and shows it on the ticket at once", async () => {
  const { stalls, balcony, page, button, dialog, confirm, tap } = await openTicket();
  const arrived: CompletedOrderRecord[] = [];
  onTestFinished(watchLoadedCompletedOrders(({ record }) => void arrived.push(record)));
  await button.click();
  await tap(stalls[2]);
  // With two stalls seats already chosen, tapping a third pushes out the earlier one, `stalls[0]`,
  // and adds the new one at the end. The balcony seat is of another area and stays.
  const chosen = [stalls[1], balcony[0], stalls[2]];
  for (const seat of chosen)
    await expect
      .element(dialog.getByText(new RegExp(`\\b${labelOf(seat)}\\b`)).first())
      .toBeVisible();
  await confirm.click();
  await expect.element(page.getByText(/^Your seats have been changed/)).toBeVisible();
  await expect.element(dialog).not.toBeInTheDocument();
  for (const seat of chosen)
    await expect.element(page.getByText(new RegExp(`\\b${labelOf(seat)}\\b`))).toBeVisible();

  const seatIds = chosen.map(({ id }) => id);
  const [request] = await findRequests(swap);
  // The order of the ids counts here, as `toEqual` compares arrays place by place.
  expect(request?.body).toEqual({ seats: seatIds });
  // For the phone's copy
  const seats = arrived.at(-1)?.order.showtimes[0]?.seats;
  expect(seats?.map(({ seatId }) => seatId)).toEqual(seatIds);
  // The one load is from the first drawing. The new seats came with the answer to the swap, so the
  // ticket didn't have to be fetched again.
  expect(await findRequests("GET orders/completed/{orderId}")).toHaveLength(1);
});

test("the seats stay changed when an older answer arrives late", async () => {
  const { orderId, stalls, page, button, dialog, confirm, tap } = await openTicket();
  await button.click();
  await tap(stalls[2]);
  const load = "GET orders/completed/{orderId}";
  // Set only now, when the ticket has loaded, so that the delay meets the refetch and not the
  // first load.
  await chain.interfere(load, { answerDelay: 2000 });
  const late = queryClient.refetchQueries(completedOrderQuery({ orderId }));
  // The first load and the refetch make two. Waiting for the second ensures that the older answer
  // is already on its way when the swap begins.
  await expect.poll(() => findRequests(load)).toHaveLength(2);
  await confirm.click();
  await expect.element(dialog).not.toBeInTheDocument();
  await late;
  // `late` may settle before the delayed answer is there, for instance when the query is
  // cancelled, so the test also waits out the whole delay.
  await new Promise((resolve) => setTimeout(resolve, 2000));
  await expect.element(page.getByText(new RegExp(`\\b${labelOf(stalls[2])}\\b`))).toBeVisible();
});

test("seats that were changed are shown even if each response is lost", async () => {
  const { orderId, showtime, stalls, balcony, page, button, dialog, confirm, tap } =
    await openTicket();
  await button.click();
  await tap(stalls[2]);
  const seats = [stalls[1], balcony[0], stalls[2]].map(({ id }) => id);
  // This request goes past the page. The server then has the new seats while the page's own
  // requests get a 502, just as if the change had been made and its answer lost.
  await chain.send(`PUT orders/completed/${orderId}/showtimes/${showtime.id}/seats`, { seats });
  await chain.interfere(swap, { status: 502, times: 9 });
  await confirm.click();
  await expect.element(page.getByText(/^Your seats have been changed/)).toBeVisible();
  await expect.element(dialog).not.toBeInTheDocument();
  await expect.element(page.getByText(new RegExp(`\\b${labelOf(stalls[2])}\\b`))).toBeVisible();
});

test("a seat that is sold meanwhile is no longer chosen, and the others stay", async () => {
  const { showtime, stalls, page, button, dialog, confirm, tap } = await openTicket();
  await button.click();
  await tap(stalls[2]);
  // Another order takes the seat after it was chosen here and before it is confirmed.
  await chain.takeSeats(showtime.id, stalls[2].id);
  await confirm.click();
  await expect
    .element(page.getByText(/^Some of the seats you selected are no longer/))
    .toBeVisible();
  // Three were chosen and one was sold, so two are left.
  await expect.element(dialog.getByText("2/3")).toBeVisible();
  const sold = dialog.getByRole("button", { name: `Unavailable seat ${labelOf(stalls[2])}` });
  await expect.element(sold).toHaveAttribute("aria-pressed", "false");
  // The guest's own former seat can be chosen again, since the order still holds it.
  await tap(stalls[0]);
  await expect.element(dialog.getByText("3/3")).toBeVisible();
});

test("a sold seat isn't offered again when the hall can't be loaded anew", async () => {
  const { showtime, stalls, page, button, dialog, confirm, tap } = await openTicket();
  await button.click();
  await tap(stalls[2]);
  await chain.takeSeats(showtime.id, stalls[2].id);
  const hall = "GET orders/{orderId}/showtimes/{showtimeId}/seat-availability";
  // The first failure meets the reload in `save`, which then clears the hall. The second meets the
  // load that starts in its place, so "Retry" appears, and the load after that succeeds.
  await chain.interfere(hall, { status: 500, times: 2 });
  await confirm.click();
  await page.getByRole("button", { name: "Retry" }).click();
  await expect.element(dialog.getByText("2/3")).toBeVisible();
});

test("too few seats can't be confirmed, and the same ones are not sent", async () => {
  const { stalls, button, dialog, confirm, tap } = await openTicket();
  await button.click();
  // Tapping a chosen seat gives it up, so three become two.
  await tap(stalls[0]);
  await expect.element(dialog.getByText("2/3")).toBeVisible();
  await confirm.click();
  await expect.element(confirm).toBeVisible();
  // The same three seats are chosen again, with this one now last. Their order doesn't matter to
  // the comparison, so confirming closes the dialog and sends nothing.
  await tap(stalls[0]);
  await confirm.click();
  await expect.element(dialog).not.toBeInTheDocument();
  expect(await findRequests(swap)).toHaveLength(0);
});

test("without a network the button says so", async () => {
  const { page, button, dialog } = await openTicket();
  await expect.element(button).toBeEnabled();
  onlineManager.setOnline(false);
  await button.click();
  await expect.element(page.getByText(/^Sorry, you cannot perform this action/)).toBeVisible();
  await expect.element(dialog).not.toBeInTheDocument();
});
