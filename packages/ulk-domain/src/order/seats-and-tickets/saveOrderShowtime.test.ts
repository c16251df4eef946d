/*
 * Tests the saving of seats and tickets against a demo server, from the choice through the request
 * to what the stores hold afterwards. All tests share one chain, and before each of them a booking
 * begins with tickets picked first. `interfere` changes how the server answers an operation, and
 * `takeSeats` makes a chosen seat unavailable. The tests then compare error codes, the unsaved
 * selection and the saved order, which can differ from each other.
 */
import { mira, startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, expect, it, vi } from "vitest";
import { getShowtime } from "../../browsing/showtimes.ts";
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import {
  loadMemberRewardAvailabilities,
  loadMemberRewards,
} from "../../member/account/memberRewards.ts";
import type { OrderRelatedData, OrderTicketLine } from "../../sales-api/contract/orders.ts";
import { loadSeatAvailability } from "../../seats/loadSeatAvailability.ts";
import { stores } from "../../stores/stores.ts";
import { startBookings } from "../booking.fixture.ts";
import {
  getOrderShowtimeSeats,
  getOrderShowtimeTicketCount,
} from "../contents/orderShowtimeContents.ts";
import { getOrderShowtime, getOrderTicketLines } from "../contents/orderShowtimes.ts";
import { ticketChoiceKey } from "../contents/orderTickets.ts";
import { canOrderShowtime } from "../context/canOrderShowtime.ts";
import { abandonOrder, clearOrderState } from "../lifecycle/abandonOrder.ts";
import { createStandardOrder } from "../lifecycle/createOrder.ts";
import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import { isOrderActionInProgress } from "../lifecycle/inProgressActions.ts";
import { storeOrderAnswer } from "../lifecycle/storeOrderAnswer.ts";
import { setOrderSettings } from "../order.fixture.ts";
import { getSellableTicketOptions } from "../prices/sellableTickets.ts";
import { getTicketPrices } from "../prices/ticketPrices.ts";
import { addOrderTicketForShowtime, setOrderTicketQuantityForShowtime } from "./chooseTickets.ts";
import { getSeatSelectionLimits } from "./getSeatSelectionLimits.ts";
import { saveOrderSeats, saveOrderTickets } from "./saveOrderShowtime.ts";
import { setOrderSeats } from "./setOrderSeats.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
const { begin, findSeats, signIn } = startBookings(chain);
// Many tests provoke failures, so console.error is replaced by a function that prints nothing.
vi.spyOn(console, "error").mockReturnValue();

const saving = "PUT orders/{orderId}/showtimes/{showtimeId}";
const countRequests = async (operation: string) =>
  (await chain.requests()).filter((request) => request.operation === operation).length;

let showtimeId: string;
beforeEach(async () => {
  setOrderSettings({ ticketingMode: "TicketFirst" });
  showtimeId = await begin("stalls");
});

/**
 * Sets the total for the first sellable option and adds nothing to it: a call with 2 and then one
 * with 3 leave three tickets.
 */
const chooseTickets = (quantity: number) => {
  const [adult] = getSellableTicketOptions(showtimeId) ?? [];
  setOrderTicketQuantityForShowtime(showtimeId, adult!, quantity);
};

it("saves tickets, then as many seats for them, and no change twice", async () => {
  chooseTickets(2);
  await saveOrderTickets(showtimeId, "a human");
  expect(getOrderSelections().showtime).toBeUndefined();
  // The selection is gone by now, so the limits have to come from the two saved tickets.
  const limitsPerAreaCategory = { stalls: { min: 2, max: 2 } };
  expect(getSeatSelectionLimits(showtimeId, ["stalls"])).toMatchObject({ limitsPerAreaCategory });

  const seats = (await findSeats(showtimeId)).slice(0, 2);
  setOrderSeats(showtimeId, seats);
  await saveOrderSeats(showtimeId);
  expect(getOrder()?.showtimes[0]).toMatchObject({ seats, tickets: [{}, {}] });

  // The same seats in another order are no change. No selection arises from them, and the two
  // saves that follow send no request.
  setOrderSeats(showtimeId, seats.toReversed());
  expect(getOrderSelections().showtime).toBeUndefined();
  await saveOrderSeats(showtimeId);
  await saveOrderTickets(showtimeId);
  const requests = (await chain.requests()).filter(({ operation }) => operation === saving);
  // Two requests in all: the first carries the text given to saveOrderTickets in its header, the
  // second was saved without one.
  expect(requests.map(({ headers }) => headers["captcharesponse"])).toEqual(["a human", undefined]);
});

it("keeps what is chosen while a save is running", async () => {
  chooseTickets(2);
  const saved = saveOrderTickets(showtimeId);
  // Chosen before the first save is awaited, so its answer meets a newer selection. The saved
  // order then has two tickets, while the order in progress shows three.
  chooseTickets(3);
  await saved;
  expect(getOrder()?.showtimes[0]?.tickets).toHaveLength(2);
  expect(getOrderTicketLines()).toHaveLength(3);
});

it("shows unsaved tickets as the server will return them", async () => {
  const options = getSellableTicketOptions(showtimeId) ?? [];
  // One ticket of each option, so that a package and a discount are among them. The next
  // expectations make sure of that before the lines are compared.
  for (const option of options) addOrderTicketForShowtime(showtimeId, option);
  const chosen = getOrderTicketLines();
  expect(chosen.map(({ type }) => type)).toContain("Package");
  expect(chosen.map(({ discountId }) => discountId)).toContain("student-card");
  await saveOrderTickets(showtimeId);
  // The id of the booking fee is blanked on both sides, as it may differ after the save. The id of
  // the ticket line itself is kept and has to stay the same.
  const ownIds = (lines: readonly OrderTicketLine[]) =>
    lines.map((line) => ({ ...line, bookingFee: { ...line.bookingFee, id: "" } }));
  expect(ownIds(getOrderTicketLines())).toEqual(ownIds(chosen));
});

it.each([
  { ticketingMode: "TicketFirst", tickets: 1 },
  { ticketingMode: "SeatFirst", tickets: 0 },
] as const)("lets the guest replace taken seats, $ticketingMode", async (mode) => {
  setOrderSettings({ ticketingMode: mode.ticketingMode });
  configurationSettings.setConfig({ cache: { durations: { seatAvailabilities: 5 } } });
  await loadSeatAvailability(showtimeId);
  const [seat, other] = await findSeats(showtimeId);
  if (mode.ticketingMode === "TicketFirst") chooseTickets(1);
  setOrderSeats(showtimeId, [seat!]);
  // The seat goes after the availability was loaded and the seat was chosen, so only the save can
  // find out.
  await chain.takeSeats(showtimeId, seat!.seatId);
  // Not awaited at once, so that the action can be seen in progress. It has to be over as soon as
  // the promise is rejected.
  const saved = saveOrderSeats(showtimeId);
  expect(isOrderActionInProgress()).toBe(true);
  await expect(saved).rejects.toMatchObject({ errorCode: 40216 });
  expect(isOrderActionInProgress()).toBe(false);
  // Only the seat is dropped. The ticket count stays at 1 if a ticket was picked first, and at 0
  // if none was.
  expect(getOrderShowtimeSeats(showtimeId)).toEqual([]);
  expect(getOrderShowtimeTicketCount(showtimeId)).toBe(mode.tickets);
  // The stored availability has to show the seat as sold after the refusal, or the guest could
  // pick it again.
  const { payload } = stores.seating.data.seatAvailabilities.get(showtimeId)!;
  expect(payload?.seatAvailabilities).toContainEqual({ seatId: seat!.seatId, status: "Sold" });

  // Another seat can be saved right after the failure, with no cleaning up in between.
  setOrderSeats(showtimeId, [other!]);
  await saveOrderSeats(showtimeId);
  expect(getOrder()?.showtimes[0]?.seats).toEqual([other]);
});

// `refusal` is the code in the server's answer, `errorCode` the one that the caller gets, and
// `reloads` how often the ticket prices are fetched again after it. The first three refusals lead
// to one reload, the last two to none.
it.each([
  { refusal: 10101, errorCode: 40235, reloads: 1 },
  { refusal: 10102, errorCode: 40236, reloads: 1 },
  { refusal: 10103, errorCode: 40237, reloads: 1 },
  { refusal: 10107, errorCode: 40246, reloads: 0 },
  { refusal: 10100, errorCode: 10000, reloads: 0 },
])("fails with $errorCode when refused with $refusal", async ({ refusal, errorCode, reloads }) => {
  chooseTickets(1);
  // Counted just before the save, so that earlier loads don't pass for a reload: if there were 2,
  // the first row expects 3.
  const pricesBefore = await countRequests("GET showtimes/{showtimeId}/ticket-prices");
  // This list is sent in the body of the refusal and has to reach the caller unchanged as
  // `errorData`.
  const discountAvailabilityErrors = [{ discountId: "early-bird" }];
  await chain.interfere(saving, {
    status: 400,
    errorCode: refusal,
    body: { discountAvailabilityErrors },
  });
  await expect(saveOrderTickets(showtimeId)).rejects.toMatchObject({
    errorCode,
    errorData: discountAvailabilityErrors,
  });
  expect(await countRequests("GET showtimes/{showtimeId}/ticket-prices")).toBe(
    pricesBefore + reloads,
  );
  expect(getOrderShowtimeTicketCount(showtimeId)).toBe(1);
});

it("removes only the tickets whose discount has ended", async () => {
  const options = getSellableTicketOptions(showtimeId) ?? [];
  for (const option of options) addOrderTicketForShowtime(showtimeId, option);
  // The next answer with prices lacks each price that has a discount, so the reload after the
  // refusal shows these discounts as ended.
  const ticketPrices = getTicketPrices(showtimeId)?.filter(({ discountId }) => !discountId);
  await chain.interfere("GET showtimes/{showtimeId}/ticket-prices", {
    status: 200,
    body: { ticketPrices, relatedData: {} },
  });
  await chain.interfere(saving, { status: 400, errorCode: 10101 });
  await expect(saveOrderTickets(showtimeId)).rejects.toMatchObject({ errorCode: 40235 });
  const choices = getOrderTicketLines().map(ticketChoiceKey);
  // The tickets without a discount have to stay, in the order in which they were added.
  expect(choices).toEqual(options.filter(({ discountId }) => !discountId).map(ticketChoiceKey));
});

it("no longer offers a discount that was refused, though the server still lists it", async () => {
  const [option] = getSellableTicketOptions(showtimeId)!.filter(({ discountId }) => discountId);
  addOrderTicketForShowtime(showtimeId, option!);
  // The refusal names the discount of the chosen option. The prices are left as they are, unlike
  // in the test before, so the refusal alone has to take the discount off the offer.
  const discountAvailabilityErrors = [{ discountId: option!.discountId }];
  await chain.interfere(saving, { errorCode: 10102, body: { discountAvailabilityErrors } });
  await expect(saveOrderTickets(showtimeId)).rejects.toMatchObject({ errorCode: 40236 });
  expect(getOrderTicketLines()).toEqual([]);
  const offered = getSellableTicketOptions(showtimeId)!.map(({ discountId }) => discountId);
  expect(offered).not.toContain(option!.discountId);
  expect(offered).toContain(undefined);

  // The refusal counts for this order only: once it is abandoned, the discount is offered again.
  abandonOrder();
  const nextOffered = getSellableTicketOptions(showtimeId)!.map(({ discountId }) => discountId);
  expect(nextOffered).toContain(option!.discountId);
});

it("no longer offers a reward that another order of the member holds", async () => {
  await signIn(mira);
  await Promise.all([loadMemberRewards(), loadMemberRewardAvailabilities(showtimeId)]);
  // A function, not a value, as the offer has to be read again after the refusal.
  const findReward = () =>
    getSellableTicketOptions(showtimeId)!.find(({ rewardId }) => rewardId === "free-ticket");
  const save = () => saveOrderTickets(showtimeId);
  addOrderTicketForShowtime(showtimeId, findReward()!);
  await save();
  const elsewhere = getOrder();
  // Clears only the state held here. The first order still holds the reward on the server, which
  // is why the second one is refused.
  clearOrderState();

  await createStandardOrder({ siteId: elsewhere!.siteId! });
  chooseTickets(1);
  const discounted = getSellableTicketOptions(showtimeId)!.find(({ discountId }) => discountId);
  addOrderTicketForShowtime(showtimeId, discounted!);
  addOrderTicketForShowtime(showtimeId, findReward()!);
  await expect(save()).rejects.toMatchObject({ errorCode: 10000 });
  expect(findReward()).toBeUndefined();
  // Works without a new choice: of the three tickets, the one with the reward is gone, and the
  // plain and the discounted one are saved.
  await save();
  expect(getOrder()?.showtimes[0]?.tickets).toHaveLength(2);
});

it("keeps the selection, and reports taken seats, on a bad network", async () => {
  chooseTickets(1);
  const [seat] = await findSeats(showtimeId);
  setOrderSeats(showtimeId, [seat!]);
  await chain.interfere(saving, { status: 500, times: 3 });
  await expect(saveOrderSeats(showtimeId)).rejects.toMatchObject({ statusCode: 500 });
  // A server error says nothing about the seat, so the choice is kept for another attempt.
  expect(getOrderShowtime(showtimeId)?.seats).toEqual([seat]);

  await chain.takeSeats(showtimeId, seat!.seatId);
  // The request for the seat availability fails too. The refused save must still end in 40216 and
  // drop the seat, not in the error of that request.
  await chain.interfere("GET orders/{orderId}/showtimes/{showtimeId}/seat-availability", {
    status: 500,
  });
  await expect(saveOrderSeats(showtimeId)).rejects.toMatchObject({ errorCode: 40216 });
  expect(getOrderShowtime(showtimeId)?.seats).toEqual([]);
});

it.each([
  { order: "lacks seats", hasSeats: false, goesOn: false },
  { order: "can be paid", hasSeats: true, goesOn: true },
])("when a showtime was cancelled, an order that $order goes on: $goesOn", async (given) => {
  chooseTickets(1);
  // One ticket is saved in both cases, but only with a seat does the order have as many seats as
  // tickets.
  if (given.hasSeats) setOrderSeats(showtimeId, (await findSeats(showtimeId)).slice(0, 1));
  await saveOrderTickets(showtimeId);
  for (const operation of [saving, "GET showtimes/{showtimeId}"] as const)
    await chain.interfere(operation, { status: 404, times: 9 });
  // A second ticket makes an unsaved change, without which there would be nothing to send and no
  // 404 to meet.
  chooseTickets(2);
  await expect(saveOrderTickets(showtimeId)).rejects.toMatchObject({ statusCode: 404 });
  // What was saved before decides: one ticket with its seat can go on, one ticket without a seat
  // can't.
  expect(canOrderShowtime(showtimeId)).toBe(given.goesOn);
});

it("says when a showtime begins that the cinema has moved meanwhile", () => {
  const before = getShowtime(showtimeId)!;
  // Only the start differs from the showtime held so far, so the last expectation also shows that
  // no other field is lost.
  const schedule = { ...before.schedule, startsAt: "2099-01-05T19:00:00Z" };
  const relatedData = { showtimes: [{ ...before, schedule }] } as OrderRelatedData;
  storeOrderAnswer({ order: getOrder()!, relatedData });
  expect(getShowtime(showtimeId)).toEqual({ ...before, schedule });
});

it("sells a seat whose row and area have no names", async () => {
  chooseTickets(1);
  const [seat] = await findSeats(showtimeId);
  const areaName = { text: "", translations: [{ languageTag: "fr", text: "" }] };
  // Only the copy in the selection loses its names. The saved order is compared with the seat as
  // it was found, names included.
  setOrderSeats(showtimeId, [{ ...seat!, rowLabel: "", areaName }]);
  await saveOrderSeats(showtimeId);
  expect(getOrder()?.showtimes[0]?.seats).toEqual([seat]);
});

it("does not bring taken seats into the next booking", async () => {
  chooseTickets(1);
  const [seat] = await findSeats(showtimeId);
  setOrderSeats(showtimeId, [seat!]);
  await chain.takeSeats(showtimeId, seat!.seatId);
  const reloading = "GET orders/{orderId}/showtimes/{showtimeId}/seat-availability";
  // The delay holds up the reload of seats after the refusal, which leaves time to abandon the
  // order before the save has ended.
  await chain.interfere(reloading, { delay: 200 });
  // Turns the rejection into a plain value, so that awaiting it later doesn't fail the test.
  const saved = saveOrderSeats(showtimeId).catch(String);
  await expect.poll(() => stores.seating.data.seatAvailabilities.get(showtimeId)).toBeDefined();
  abandonOrder();
  await saved;
  // The late end of the old save must not put a selection back after the order was abandoned.
  expect(getOrderSelections().showtime).toBeUndefined();
});
