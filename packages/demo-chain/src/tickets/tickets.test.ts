/*
 * Tests the sale of tickets through requests to a running demo chain. Showtimes with the needed
 * traits are looked up once, from a separate chain with the same programme. Guests made by begin
 * then add vouchers and cards, save tickets and get back the raw responses, so refusals can be
 * examined like successes. The cases cover error codes, prices and fees, a deal, two guests who
 * want one voucher, and redemptions after an order ends.
 */
import type {
  AddTicketRedemptionCardResponse,
  AddVoucherResponse,
  OrderResponse,
  SetShowtimeRequest,
  Showtime,
} from "ulk-domain/sales-api/contract";
import { afterAll, beforeEach, describe, expect, it } from "vitest";
import { dateOf } from "../browsing/days.ts";
import { showtimesOn } from "../browsing/schedule.ts";
import { createChain } from "../chain/chain.ts";
import { findFreeSeats, signIn } from "../controls/guest.ts";
import { startDemoChain } from "../server/index.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
// Tests share vouchers and members, so what one test uses up must be available again for the next.
beforeEach(async () => {
  await chain.startAfresh();
});

const { send } = chain;

/** The programme is the same for all chains, counted from the day they opened. */
const programme = createChain();
/**
 * Returns the id of the first showtime that fits, from day 3 to day 13, and passes over sold-out
 * ones because some tests need free seats.
 */
const findShowtime = (fits: (showtime: Showtime, day: number) => boolean) => {
  for (let day = 3; day < 14; day++)
    for (const showtime of showtimesOn(programme, "hafenspeicher", dateOf(programme, day)))
      if (!showtime.isSoldOut && fits(showtime, day)) return showtime.id;
  // Throws while the file loads, so a changed programme shows up here and not as a puzzling
  // refusal in some test.
  throw new Error("The programme has no such showtime.");
};

/**
 * Such a showtime has no supplements, so the tests can expect the basic prices. The times are
 * compared as text: "17:30" sorts before "18", while "18:00" sorts after it.
 */
const isPlain = ({ filmId, schedule, areaCategories }: Showtime) =>
  ["piano", "tiger", "whale"].includes(filmId) &&
  schedule.startsAt.slice(11) < "18" &&
  areaCategories[0]?.areaCategoryId === "stalls" &&
  areaCategories.length === 1;
/**
 * Named after what makes each one special. The plain one starts its search after day 3, the day
 * that serves as the holiday.
 */
const showtimes = {
  plain: findShowtime((one, day) => day > 3 && isPlain(one)),
  holiday: findShowtime((_, day) => day === 3),
  "new film": findShowtime(({ filmId }, day) => filmId === "ferry" && day < 8),
  "strict distributor": findShowtime(({ filmId }) => filmId === "salt"),
  "with balcony": findShowtime(({ areaCategories }) => areaCategories.length > 1),
};

type Ticket = SetShowtimeRequest["tickets"][number];

/** A guest or member with an order of their own. */
const begin = async ({ memberId = "", bookingMode = "Paid" } = {}) => {
  // Without a member there are no headers, and the order belongs to a guest.
  const headers = memberId ? await signIn(chain, memberId) : undefined;
  const request = { siteId: "hafenspeicher", bookingMode };
  const { body } = await send<OrderResponse>("POST orders/standard/booking", request, headers);
  const path = `orders/${body.order.id}`;
  // Vouchers go out without the sign-in headers, unlike tickets and cards.
  const addVoucher = (request: object) =>
    send<AddVoucherResponse>(`POST ${path}/vouchers`, request);
  const addCard = (request: object) =>
    send<AddTicketRedemptionCardResponse>(`POST ${path}/ticket-redemption-cards`, request, headers);
  return {
    path,
    // A refusal comes back as a response and doesn't throw, so callers can look at its status and
    // error code.
    save: (tickets: Ticket[], showtimeId = showtimes.plain, seats: string[] = []) =>
      send<OrderResponse>(`PUT ${path}/showtimes/${showtimeId}`, { seats, tickets }, headers),
    addVoucher: (barcode: string, showtimeId = showtimes.plain, pin?: string) =>
      addVoucher({ type: "Ticket", credentials: { barcode, pin }, showtimeId }),
    addDeal: (barcode: string) => addVoucher({ type: "Deal", credentials: { barcode } }),
    // The scheme follows from the number: those that start with 8401 belong to uferpass, the
    // others to filmklub.
    addCard: (cardNumber: string, showtimeId = showtimes.plain) =>
      addCard({
        type: "ThirdPartyMemberCard",
        showtimeId,
        credentials: {
          thirdPartyMemberSchemeId: cardNumber.startsWith("8401") ? "uferpass" : "filmklub",
          cardNumber,
        },
      }),
    // Names a card that the member already has by its id, in place of a number and scheme.
    addOwnCard: (memberTicketRedemptionCardId: string) =>
      addCard({
        type: "MemberTicketRedemptionCard",
        showtimeId: showtimes.plain,
        memberTicketRedemptionCardId,
      }),
  };
};
type Guest = Awaited<ReturnType<typeof begin>>;

/**
 * Gives every ticket the same source, so adults(2, { voucherId }) asks one voucher to pay twice.
 */
const adults = (count: number, source: Omit<Ticket, "ticketTypeId"> = {}): Ticket[] =>
  Array.from({ length: count }, () => ({ ticketTypeId: "adult", ...source }));

/**
 * The voucher must be added first, since a ticket refers to it by the id it gets in the order.
 */
const saveWithVoucher = async (guest: Guest, barcode: string, count: number) => {
  const { voucher } = (await guest.addVoucher(barcode)).body;
  return { voucher, response: await guest.save(adults(count, { voucherId: voucher.id })) };
};

/**
 * Gives fewer seats than asked for if not enough are free.
 */
const findSeats = async (showtimeId: string, count: number) =>
  (await findFreeSeats(chain, showtimeId)).slice(0, count);

describe("the chain refuses", () => {
  // Each row has a name, the expected error code and an attempt. Earlier steps of an attempt must
  // succeed, and the response it returns is the refusal.
  it.each<[string, number, (guest: Guest) => Promise<{ body: object }>]>([
    ["an unknown voucher", 12000, (guest) => guest.addVoucher("2040000000")],
    ["a voucher without its PIN", 12000, (guest) => guest.addVoucher("2040005510")],
    [
      "a voucher that is in the order",
      12001,
      async (guest) => {
        await guest.addVoucher("2040004821");
        return guest.addVoucher("2040004821");
      },
    ],
    ["a cancelled voucher", 12002, (guest) => guest.addVoucher("2040008003")],
    ["a used voucher", 12003, (guest) => guest.addVoucher("2040008001")],
    ["an expired voucher", 12004, (guest) => guest.addVoucher("2040008002")],
    [
      "to take out a voucher that pays for a ticket",
      12005,
      async (guest) => {
        // The saved ticket ties the voucher to the order; removing the voucher is what must fail.
        const { voucher } = await saveWithVoucher(guest, "2040004821", 1);
        return send(`DELETE ${guest.path}/vouchers/${voucher.id}`);
      },
    ],
    ["a deal for a ticket", 12006, (guest) => guest.addVoucher("2050001111")],
    [
      "a voucher for more tickets than it has",
      12007,
      async (guest) => (await saveWithVoucher(guest, "2040004821", 2)).response,
    ],
    ["a deal of the counter", 12008, (guest) => guest.addDeal("2050003333")],
    [
      "a voucher for a strict distributor",
      12009,
      (guest) => guest.addVoucher("2040007002", showtimes["strict distributor"]),
    ],
    [
      "a voucher for a new film",
      12010,
      (guest) => guest.addVoucher("2040007001", showtimes["new film"]),
    ],
    ["a voucher on a holiday", 12011, (guest) => guest.addVoucher("2040007003", showtimes.holiday)],

    ["a blocked card", 13000, (guest) => guest.addCard("8401990001")],
    [
      "a card that is in the order",
      13001,
      async (guest) => {
        await guest.addCard("8401220518");
        return guest.addCard("8401220518");
      },
    ],
    ["a balcony card where there is none", 13002, (guest) => guest.addCard("8401330007")],
    [
      "a balcony card for the stalls",
      13003,
      async (guest) => {
        // The seat is saved first, without tickets, so that the card meets a choice of seats that
        // it doesn't fit.
        const showtimeId = showtimes["with balcony"];
        await guest.save([], showtimeId, await findSeats(showtimeId, 1));
        return guest.addCard("8401330007", showtimeId);
      },
    ],
    ["a card with prices for members", 13004, (guest) => guest.addCard("8466110023")],
    [
      "more tickets than a card is for",
      10107,
      async (guest) => {
        // The card itself is accepted. The refusal comes when three tickets refer to it.
        const { ticketRedemptionCard } = (await guest.addCard("8401220518")).body;
        return guest.save(adults(3, { ticketRedemptionCardId: ticketRedemptionCard.id }));
      },
    ],

    ["a guest a member's price", 10001, (guest) => guest.save([{ ticketTypeId: "member" }])],
    [
      "a guest a member's reward",
      10001,
      (guest) => guest.save(adults(1, { rewardId: "free-ticket" })),
    ],
    [
      "a member more than the reward allows",
      10001,
      async () => (await begin({ memberId: "mira" })).save(adults(2, { rewardId: "free-ticket" })),
    ],
    [
      "a member a reward that another order uses",
      10001,
      async () => {
        // The first order stays open, so its free ticket counts against the member when the second
        // order asks for the same reward.
        await (await begin({ memberId: "mira" })).save(adults(1, { rewardId: "free-ticket" }));
        return (await begin({ memberId: "mira" })).save(adults(1, { rewardId: "free-ticket" }));
      },
    ],
    [
      "a student's discount to adults",
      10100,
      (guest) => guest.save(adults(1, { discountId: "student-card" })),
    ],
    [
      "a discount on a holiday",
      10101,
      (guest) =>
        guest.save([{ ticketTypeId: "student", discountId: "student-card" }], showtimes.holiday),
    ],
    [
      "a discount for a new film",
      10102,
      (guest) => guest.save(adults(1, { discountId: "early-bird" }), showtimes["new film"]),
    ],
    [
      "a discount for a strict distributor",
      10103,
      (guest) =>
        guest.save(adults(1, { discountId: "early-bird" }), showtimes["strict distributor"]),
    ],
  ])("%s", async (_, errorCode, attempt) => {
    // Every attempt is handed a fresh guest; those about a member ignore it and begin an order of
    // their own.
    expect((await attempt(await begin())).body).toMatchObject({ errorCode });
  });

  it("a ticket for the balcony with a seat in the stalls", async () => {
    // Needs a showtime with both areas, or the balcony ticket would fail for want of a price.
    const showtimeId = showtimes["with balcony"];
    const seats = await findSeats(showtimeId, 1);
    const guest = await begin();
    const response = await guest.save([{ ticketTypeId: "adult-balcony" }], showtimeId, seats);
    // The status is compared because this refusal has a message but no error code.
    expect(response.status).toBe(400);
  });
});

it("sells each ticket at the price that pays for it", async () => {
  // Mira is signed in because the reward and her own subscription card need a member.
  const member = await begin({ memberId: "mira" });
  const { voucher } = (await member.addVoucher("2040004821")).body;
  const { ticketRedemptionCard: card } = (await member.addCard("8401220518")).body;
  const { ticketRedemptionCard: ownCard } = (await member.addOwnCard("monthly-mira")).body;
  // Six ways to pay in one order: voucher, scheme card, subscription, reward, discount and the
  // ordinary price of a package.
  const { order } = (
    await member.save([
      { ticketTypeId: "adult", id: "own-id", voucherId: voucher.id },
      { ticketTypeId: "adult", ticketRedemptionCardId: card.id },
      { ticketTypeId: "pass", ticketRedemptionCardId: ownCard.id },
      { ticketTypeId: "adult", rewardId: "free-ticket" },
      { ticketTypeId: "student", discountId: "student-card" },
      { ticketTypeId: "family" },
    ])
  ).body;
  const lines = order.showtimes[0]?.tickets ?? [];
  expect(lines[0]).toMatchObject({ id: "own-id", voucherId: voucher.id });
  // The student pays 10.5 less 20 percent, which is 8.4, and the family ticket costs its full 49.
  expect(lines.map(({ price }) => price.valueIncludingTax)).toEqual([0, 8, 0, 0, 8.4, 49]);
  // Two adults and two children; the popcorn and lemonades are not among the tickets.
  expect(lines.at(-1)).toMatchObject({ type: "Package", tickets: { length: 4 } });
  // The free ticket saves 12.5 and the student card 2.1. Prices for vouchers and cards are fixed
  // rows without a discount, so they add no saving.
  expect(order.amountSaved.valueIncludingTax).toBe(12.5 + 2.1);
  // The prices add up to 8 + 8.4 + 49 = 65.4. Only these three lines cost something, so there are
  // three booking fees.
  expect(order.totalPrice.valueIncludingTax).toBe(65.4 + 3 * 1.25);
});

// The last column is handed to begin, so an empty object stands for an ordinary guest who pays at
// once.
it.each([
  ["a guest", 1.25, {}],
  ["a patron", 0, { memberId: "aylin" }],
  ["a guest who only reserves", 0, { bookingMode: "Unpaid" }],
])("%s pays a booking fee of €%d", async (_, fee, buyer) => {
  const { order } = (await (await begin(buyer)).save(adults(1))).body;
  // An order without fees must report 0 and not leave the total out.
  expect(order.booking.totalBookingFee?.valueIncludingTax).toBe(fee);
  expect(order.totalPrice.valueIncludingTax).toBe(12.5 + fee);
});

it("makes the second ticket of a pair cheaper while its deal is in the order", async () => {
  const guest = await begin();
  // Reads the order afresh, because removing the deal changes prices without another save.
  const prices = async () => {
    const { order } = (await send<OrderResponse>(`GET ${guest.path}`)).body;
    return order.showtimes[0]?.tickets.map((line) => line.price.valueIncludingTax);
  };
  const { voucher } = (await guest.addDeal("2050001111")).body;
  await guest.save(adults(3));
  // Two of the three adults make a pair, and the second of them pays half of 12.5. The third has
  // no partner and pays in full.
  expect(await prices()).toEqual([12.5, 6.25, 12.5]);
  await send(`DELETE ${guest.path}/vouchers/${voucher.id}`);
  expect(await prices()).toEqual([12.5, 12.5, 12.5]);
});

describe("a voucher", () => {
  // With the lock on, the second guest gets 12003 as if the voucher were used; with it off, both
  // requests succeed.
  it.each([
    ["one of two guests", "on", [undefined, 12003]],
    ["both of them", "off", [undefined, undefined]],
  ])("goes to %s with the lock %s", async (_, lock, errorCodes) => {
    await chain.setLock(lock === "on");
    const guests = [await begin(), await begin()];
    // Taken after both orders exist, so that the requests that made them don't count.
    const countBefore = (await chain.requests()).length;
    // Holds both requests back, so that neither can finish before the other has arrived.
    await chain.hold("POST orders/{orderId}/vouchers");
    const attempts = guests.map((guest) => guest.addVoucher("2040004821"));
    // Waits until the log shows both requests. Released earlier, the second might come after the
    // first was done, and the two would no longer compete.
    await expect.poll(async () => (await chain.requests()).length).toBe(countBefore + 2);
    await chain.release("POST orders/{orderId}/vouchers");
    const results = (await Promise.all(attempts)).map(({ body }) => body as { errorCode?: number });
    expect(results.map(({ errorCode }) => errorCode)).toEqual(errorCodes);
  });

  // Two tickets use two redemptions: a completed order leaves 5 - 2 = 3, and a cancelled one gives
  // them back.
  it.each([
    ["completed", 3, (path: string) => send(`POST ${path}/completion`)],
    ["cancelled", 5, (path: string) => send(`DELETE ${path}`)],
  ])("whose order is %s has %d of 5 redemptions left", async (_, left, finish) => {
    const addTo = ({ addVoucher }: Guest) => addVoucher("2040005510", showtimes.plain, "7788");
    const guest = await begin();
    const { voucher } = (await addTo(guest)).body;
    // Two seats for two tickets, because an order can't be completed while a seat and ticket are
    // missing their match.
    const seats = await findSeats(showtimes.plain, 2);
    await guest.save(adults(2, { voucherId: voucher.id }), showtimes.plain, seats);
    await finish(guest.path);
    // The rest is read by adding the same voucher to a new order, after the first one has ended.
    expect((await addTo(await begin())).body.availableRedemptions).toBe(left);
  });
});
