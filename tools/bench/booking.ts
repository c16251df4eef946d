// How fast a tap changes a booking, in the largest hall and with the data of a large chain.
import { startDemoChain } from "demo-chain/server";
import { autorun, runInAction } from "mobx";
import type { ShowtimesResponse } from "ulk-domain/sales-api/contract";
import { getAllFilms, loadAllFilms } from "../../packages/ulk-domain/src/browsing/films.ts";
import { getScreen } from "../../packages/ulk-domain/src/browsing/showtimes.ts";
import { createStandardOrder } from "../../packages/ulk-domain/src/order/lifecycle/createOrder.ts";
import { getOrder } from "../../packages/ulk-domain/src/order/lifecycle/currentOrder.ts";
import { getSellableTicketOptions } from "../../packages/ulk-domain/src/order/prices/sellableTickets.ts";
import { loadTicketPrices } from "../../packages/ulk-domain/src/order/prices/ticketPrices.ts";
import { setOrderTicketQuantityForShowtime } from "../../packages/ulk-domain/src/order/seats-and-tickets/chooseTickets.ts";
import { getOrderShowtimes } from "../../packages/ulk-domain/src/order/contents/orderShowtimes.ts";
import { getSeatSelectionLimits } from "../../packages/ulk-domain/src/order/seats-and-tickets/getSeatSelectionLimits.ts";
import { getTicketLimits } from "../../packages/ulk-domain/src/order/seats-and-tickets/getTicketLimits.ts";
import {
  getOrderShowtimeSeats,
  getSavedOrderSeatIds,
} from "../../packages/ulk-domain/src/order/contents/orderShowtimeContents.ts";
import {
  setOrderSeats,
  toOrderSeat,
} from "../../packages/ulk-domain/src/order/seats-and-tickets/setOrderSeats.ts";
import { validateTicketSelections } from "../../packages/ulk-domain/src/order/seats-and-tickets/validateTicketSelections.ts";
import {
  getOrderBookingFee,
  getOrderOutstandingAmount,
  getOrderSubtotal,
  getOrderTotalSavings,
} from "../../packages/ulk-domain/src/order/totals/index.ts";
import { ulkapiClient } from "../../packages/ulk-domain/src/sales-api/ulkapiClient.ts";
import * as seating from "../../packages/ulk-domain/src/seats/index.ts";
import { mergeById } from "../../packages/ulk-domain/src/stores/relatedData.ts";
import { stores } from "../../packages/ulk-domain/src/stores/stores.ts";
import { report, time } from "./measure.ts";

/**
 * The client needs the server's address, so the server has to be up before `update` and before any
 * request.
 */
const chain = await startDemoChain({ size: "large" });
ulkapiClient.update({
  url: chain.url,
  clientId: "ULK",
  authTokenProvider: async () => `e30.${btoa('{"sub":"guest"}')}.`,
});
const programme = await chain.send<ShowtimesResponse>("GET showtimes/by-screen/hafenspeicher-1");
/**
 * Takes the last showtime that still has seats. If all were sold out, the destructuring would
 * throw here.
 */
const { id, siteId } = programme.body.showtimes.findLast(({ isSoldOut }) => !isSoldOut)!;
/**
 * Only the first two results are kept. Prices and films are loaded for the stores, from which
 * `getSellableTicketOptions` and `getAllFilms` read them below without waiting.
 */
const [seatLayout, showtimeSeatAvailability] = await Promise.all([
  seating.loadSeatLayoutForShowtime(id),
  seating.loadSeatAvailability(id),
  loadTicketPrices(id),
  loadAllFilms(),
]);
// The order belongs to the showtime's own site. It must exist before `storeRecords`, which copies
// it, and before seats are chosen.
await createStandardOrder({ siteId });
// All measuring comes after this, so the server takes no time from it.
chain.stop();

const { areas } = seatLayout;
/**
 * One flat list in the order of the layout: eight neighbours in it can span two rows or areas.
 */
const seats = areas
  .flatMap(({ rows }) => rows.flatMap((row) => row.seats))
  .map((seat) => toOrderSeat(seat, areas));
const options = getSellableTicketOptions(id)!;
const films = getAllFilms()!;

/** What a phone has stored after many visits. */
const storeRecords = (count: number) =>
  runInAction(() => {
    const { data } = stores.order;
    // The copies are shallow. Each has its own id, as the records are stored by id, and its own
    // list of showtimes, but shares the rest with the current order.
    const orders = Array.from({ length: count }, (_, index) => ({
      ...getOrder()!,
      id: `order-${index}`,
      showtimes: [...getOrderShowtimes()],
    }));
    // Emptied first, so that each call leaves only its own records and not those of an earlier,
    // larger count.
    for (const map of [data.completedOrdersById, data.filmsById, stores.browsing.data.filmsById])
      map.clear();
    mergeById(data.completedOrdersById, orders, 30);
    mergeById(data.filmsById, films.slice(0, count), 30);
    mergeById(stores.browsing.data.filmsById, films.slice(0, count), 30);
  });

/**
 * Created once, so that making the rules isn't part of any measurement.
 */
const rules = [
  seating.cannotLeaveGapsBetweenSelectedSeatsRule(),
  seating.cannotLeaveSingleSeatGapFromAisleRule(),
  seating.cannotLeaveSingleSeatGapFromUnavailableSeatRule(),
  seating.mustFillSofaSeatsRule(),
  seating.mustRespectSeatSelectionLimitsRule(),
  seating.mustSelectAssociatedWheelchairSeatRule(),
];

/** Reads what a seat map reads after each tap. */
const checkSeats = () => {
  const areaCategories = seating.getSeatLayoutAreaCategories(seatLayout.id);
  const areaIds = areaCategories.map((area) => area.id);
  const seatMap: seating.SeatMapData = {
    seatLayout,
    areaCategories,
    showtimeSeatAvailability,
    reservedSeatIds: getSavedOrderSeatIds(id),
    seatSelectionLimits: getSeatSelectionLimits(id, areaIds),
    screen: getScreen(seatLayout.screenId)!,
    siteId,
  };
  const selected = getOrderShowtimeSeats(id).map(({ seatId }) =>
    seating.findSeatById(seatLayout.id, seatId)!,
  );
  // An invalid seat map stops the benchmark, as times for it would mean nothing.
  if (!seating.seatPickerDataSchema(seatMap, console.error, "data"))
    throw new Error("No seat map.");
  seating.validateSeatSelection(rules, seatMap, selected);
};

/** Reads what the booking pages show. */
const readChoice = () => {
  // The results are dropped on purpose: reading them is the work to be measured, and it also makes
  // `autorun` track what they depend on.
  for (const option of getSellableTicketOptions(id) ?? []) getTicketLimits(id, option);
  validateTicketSelections(id);
  checkSeats();
  getOrderSubtotal();
  getOrderBookingFee();
  getOrderTotalSavings();
  getOrderOutstandingAmount();
};

/**
 * Successive indexes always make a real change. The seats move on by one, from 0–7 to 1–8, and the
 * quantity runs from 1 to 8 and starts again: index 7 gives 8, index 8 gives 1.
 */
const choices = {
  "a seat": (index: number) => setOrderSeats(id, seats.slice(index, index + 8)),
  "a ticket quantity": (index: number) =>
    setOrderTicketQuantityForShowtime(id, options[0]!, 1 + (index % 8)),
};

// Runs at once and again after each change, like an open page. It also keeps MobX's computed
// values cached, which would be calculated anew at each read if nothing observed them.
autorun(readChoice);
setOrderSeats(id, seats.slice(0, 8));
storeRecords(20);
/**
 * Copying the layout is the yardstick: it runs on the same machine and grows with the same hall,
 * so the comparison depends less on how fast the machine is.
 */
const cloning = time(() => structuredClone(seatLayout));
for (const [name, choose] of Object.entries(choices))
  report(
    `Choosing ${name}, against copying the layout of ${seats.length} seats`,
    time(choose),
    cloning,
    1,
  );

// Stores aren't written to the storage inside an action.
const timeChoice = (choose: (index: number) => void) =>
  runInAction(() =>
    time((index) => {
      choose(index);
      // Reactions wait until the outermost action ends, so the `autorun` above doesn't run between
      // rounds here. Without this call only the writing would be timed, and not the reading that
      // follows it.
      readChoice();
    }),
  );
for (const [name, choose] of Object.entries(choices)) {
  // The records are stored in an action of their own, which ends before the timing starts. So the
  // `autorun` has already dealt with them, and only the choice itself is measured.
  const [few, many] = [1, 100].map((count) => {
    storeRecords(count);
    return timeChoice(choose);
  }) as [number, number];
  report(`Choosing ${name} with 100 completed orders and films, against 1`, many, few, 1.5);
}
