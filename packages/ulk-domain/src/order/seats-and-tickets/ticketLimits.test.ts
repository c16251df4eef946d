/*
 * Checks how many tickets a guest may choose, and when seats and tickets fit together, in both
 * ticketing modes. Each case fills the shared stores through storeTickets, then calls the
 * functions that the ticket picker and seat plan rely on. The mode is set before each test,
 * because it decides whether seats limit the tickets or tickets limit the seats.
 */
import { runInAction } from "mobx";
import { beforeEach, describe, expect, it } from "vitest";
import type { ClubLevel, Member } from "../../sales-api/contract/members.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { createLoadable } from "../../stores/loadable.ts";
import { mergeById } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";
import { getOrderShowtimeTickets } from "../contents/orderShowtimeContents.ts";
import { getOrderShowtime } from "../contents/orderShowtimes.ts";
import { setOrderSettings } from "../order.fixture.ts";
import { line, option, seat, showtimeId, storeTickets } from "../tickets.fixture.ts";
import {
  addOrderTicketForShowtime,
  removeOrderTicketsForShowtime,
  setOrderTicketQuantityForShowtime,
} from "./chooseTickets.ts";
import { findIncompleteShowtime } from "./findIncompleteShowtime.ts";
import { getSeatSelectionLimits } from "./getSeatSelectionLimits.ts";
import { getRemainingRedemptions, getTicketLimits } from "./getTicketLimits.ts";
import { validateTicketSelections } from "./validateTicketSelections.ts";

/**
 * Repeats one and the same object, which is enough here because the cases only count the entries.
 */
const times = <Entry>(quantity: number, entry: Entry) =>
  Array.from({ length: quantity }, () => entry);
const adult = option("stalls adult");

describe("after seats", () => {
  beforeEach(() => setOrderSettings({ ticketingMode: "SeatFirst" }));

  // A family ticket takes four seats, so three seats allow none and eight allow two. One chosen
  // adult leaves seven seats, enough for one family ticket, while maxForOrder ignores that adult
  // and stays at 2.
  it.each([
    { type: "stalls adult", seats: 0, chosen: 0, status: "NotAllowed", max: 0, maxForOrder: 0 },
    { type: "stalls adult", seats: 3, chosen: 0, status: "Allowed", max: 3, maxForOrder: 3 },
    { type: "balcony adult", seats: 3, chosen: 0, status: "NotAllowed", max: 0, maxForOrder: 0 },
    { type: "stalls family", seats: 3, chosen: 0, status: "NotAllowed", max: 0, maxForOrder: 0 },
    { type: "stalls family", seats: 8, chosen: 0, status: "Allowed", max: 2, maxForOrder: 2 },
    { type: "stalls family", seats: 8, chosen: 1, status: "Allowed", max: 1, maxForOrder: 2 },
    { type: "stalls adult", seats: 2, chosen: 2, status: "Allowed", max: 2, maxForOrder: 2 },
    { type: "stalls adult", seats: 1, chosen: 2, status: "Invalid", max: 2, maxForOrder: 2 },
  ])(
    "$seats seats in the stalls and $chosen adults there allow $max of $type",
    ({ type, seats, chosen, status, max, maxForOrder }) => {
      storeTickets({
        seats: times(seats, seat("stalls")),
        tickets: times(chosen, line("stalls adult")),
      });
      // The maximum includes tickets of this type that are already chosen: two adults on two seats
      // give 2, not 0. With two adults on one seat the status is Invalid, but the maximum stays at
      // 2.
      expect(getTicketLimits(showtimeId, option(type))).toEqual({
        status,
        maxForCurrentTicketSelections: max,
        maxForOrder,
      });
    },
  );

  // A pair fills two seats, so one pair suits two seats and is too much for one. In the last row
  // the numbers agree, two tickets for two seats, but the areas differ.
  it.each([
    { seats: [], tickets: [], errors: undefined },
    { seats: ["stalls", "balcony"], tickets: ["stalls adult", "balcony adult"], errors: undefined },
    { seats: ["stalls", "stalls"], tickets: ["stalls pair"], errors: undefined },
    { seats: ["stalls", "stalls"], tickets: ["stalls adult"], errors: [2, 3] },
    { seats: ["stalls"], tickets: ["stalls pair"], errors: [1, 3] },
    { seats: ["stalls", "stalls"], tickets: ["balcony adult", "balcony adult"], errors: [3] },
  ])("seats in $seats with $tickets have the errors $errors", ({ seats, tickets, errors }) => {
    storeTickets({
      seats: seats.map((area) => seat(area)),
      tickets: tickets.map((id) => line(id)),
    });
    const result = errors ? { isValid: false, errors } : { isValid: true };
    expect(validateTicketSelections(showtimeId)).toEqual(result);
    // Once saved, it can be paid for in the same cases.
    const showtime = getOrderShowtime(showtimeId)!;
    const incomplete = findIncompleteShowtime({ showtimes: [showtime] } as Order);
    // Expects undefined for the valid rows, and for the others the very same showtime object.
    expect(incomplete).toBe(errors && showtime);
  });

  // The first row shows that a full seat doesn't use up the reward. In the last, a child ticket
  // spends the single redemption, so none is left for an adult ticket either.
  it.each([
    { chosen: [line("stalls adult")], left: 1 },
    { chosen: [line("stalls adult", { rewardId: "once" })], left: 0 },
    { chosen: [line("stalls child", { rewardId: "once" })], left: 0 },
  ])("a reward can be used $left times once each seat has a ticket", ({ chosen, left }) => {
    const memberRewards = [
      { rewardId: "once", availableQuantity: { isUnlimited: false, value: 1 } },
    ];
    storeTickets({
      seats: [seat("stalls")],
      tickets: chosen,
      rewards: [{ id: "once" }],
      memberRewards,
    });
    const reward = option("stalls adult", { rewardId: "once" });
    expect(getRemainingRedemptions(showtimeId, reward)).toBe(left);
  });

  it("keeps the seats, and lets the guest remove some of too many tickets", () => {
    // Four tickets on one seat already exceed the limit, a state that the guest must be able to
    // get out of step by step.
    storeTickets({ seats: [seat("stalls")], tickets: times(4, line("stalls adult")) });
    expect(() => setOrderTicketQuantityForShowtime(showtimeId, adult, 5)).toThrow(
      "Cannot set ticket quantity. Requested quantity exceeds order limits.",
    );
    // The refused change must leave the selection as it was.
    expect(getOrderShowtimeTickets(showtimeId)).toHaveLength(4);
    // Three is still more than the one seat admits, but it is accepted because it lowers the
    // number.
    setOrderTicketQuantityForShowtime(showtimeId, adult, 3);
    expect(getOrderShowtime(showtimeId)).toMatchObject({ seats: [{}], tickets: [{}, {}, {}] });
  });
});

describe("before seats", () => {
  beforeEach(() => setOrderSettings({ ticketingMode: "TicketFirst" }));

  // The limit of the order is 20. Five tickets for the other showtime and thirteen here make 18,
  // so three more would give 21 and are refused, while two more give exactly 20.
  it("counts the tickets of all areas and showtimes for the order's limit", () => {
    const showtimes = [
      { showtimeId: "other", seats: [], tickets: times(5, line("balcony adult")) },
    ];
    storeTickets({ order: { showtimes }, tickets: times(13, line("stalls adult")) });
    expect(() => addOrderTicketForShowtime(showtimeId, option("balcony adult"), 3)).toThrow(
      "Cannot add ticket. Requested quantity exceeds order limits.",
    );
    // Two places are left after the refused call, which is room for one pair. Without the tickets
    // chosen so far, 20 places would hold ten pairs.
    expect(getTicketLimits(showtimeId, option("stalls pair"))).toMatchObject({
      maxForCurrentTicketSelections: 1,
      maxForOrder: 10,
    });
    addOrderTicketForShowtime(showtimeId, option("balcony adult"), 2);
    // No seats are stored here, and with tickets first that doesn't make the tickets invalid.
    expect(validateTicketSelections(showtimeId)).toEqual({ isValid: true });
  });

  it("lets guests choose a seat for each of the people that their tickets admit", () => {
    storeTickets({ tickets: [line("stalls pair"), line("stalls adult"), line("balcony adult")] });
    // The pair and the adult need 2 + 1 = 3 seats in the stalls. The minimum equals the maximum,
    // so the guest can't choose fewer.
    expect(getSeatSelectionLimits(showtimeId, ["stalls", "balcony"])).toMatchObject({
      limitsPerAreaCategory: { stalls: { min: 3, max: 3 }, balcony: { min: 1, max: 1 } },
    });
  });

  it("clears the seats when a ticket is removed, but not if there was none", () => {
    storeTickets({ seats: [seat("stalls")], tickets: [line("stalls adult")] });
    // There is no balcony ticket to remove, so nothing may be stored: storing even the same
    // tickets would clear the seat.
    removeOrderTicketsForShowtime(showtimeId, option("balcony adult"));
    expect(getOrderShowtime(showtimeId)).toMatchObject({ seats: [{}], tickets: [{}] });
    removeOrderTicketsForShowtime(showtimeId, adult);
    expect(getOrderShowtime(showtimeId)).toMatchObject({ seats: [], tickets: [] });
    // Having no tickets at all is an error of its own.
    expect(validateTicketSelections(showtimeId)).toEqual({ isValid: false, errors: [0] });
  });

  it("removes the booking fee from all tickets of exempt members", () => {
    storeTickets({ tickets: [{ ...line("stalls child"), bookingFee: {} as never }] });
    // One MobX action makes these writes, so observers react only once member and level are both
    // there.
    runInAction(() => {
      const member = { clubMembership: { clubLevelId: 4 } } as Member;
      // The exemption belongs to the club level, which is found by the id 4 in the member's
      // membership.
      const level = { id: 4, isExemptFromBookingFees: true } as ClubLevel;
      stores.loyaltyTemporary.data.isMemberSignedIn = true;
      stores.loyaltyTemporary.data.member = createLoadable(member, 10);
      mergeById(stores.loyalty.data.clubLevelsById, [level], 10);
    });
    // Adding a ticket with a fee must clear the fee of the child ticket too, not just its own,
    // hence two undefined values.
    addOrderTicketForShowtime(showtimeId, { ...adult, bookingFee: { amountIncludingTax: 1.25 } });
    const fees = getOrderShowtimeTickets(showtimeId).map(({ bookingFee }) => bookingFee);
    expect(fees).toEqual([undefined, undefined]);
  });
});
