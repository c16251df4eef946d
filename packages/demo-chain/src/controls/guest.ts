import type {
  MemberAuthToken,
  OrderCompletion,
  OrderResponse,
  Showtime,
  ShowtimesResponse,
  ShowtimeSeatAvailability,
} from "ulk-domain/sales-api/contract";
import { businessDateAt } from "../browsing/days.ts";
import { homeZone } from "../browsing/chainCinemas.ts";
import { addDays } from "../chain/time.ts";
import { people } from "../members/people.ts";
import type { connect } from "./connect.ts";

// What many tests do as a guest first.

type RunningChain = ReturnType<typeof connect>;

/** Has enough money for any order. */
export const giftCard = { cardNumber: "60000500", pin: "5050" };

/** What a member signs in with, as the app sends it. */
const credentialsOf = (memberId: string) => {
  const { email = "", password = "" } = people.find(({ id }) => id === memberId) ?? {};
  return { grant_type: "password", email, password } as const;
};
/** Has tickets, rewards, cards and a subscription. */
export const mira = credentialsOf("mira");
export const jonas = credentialsOf("jonas");
export const aylin = credentialsOf("aylin");
export const greta = credentialsOf("greta");

/** From the row nearest the screen. */
export const findFreeSeats = async ({ send }: RunningChain, showtimeId: string) => {
  const { body } = await send<ShowtimeSeatAvailability>(
    `GET showtimes/${showtimeId}/seat-availability`,
  );
  const free = body.seatAvailabilities.filter(({ status }) => status === "Available");
  return free.map(({ seatId }) => seatId);
};

/** A showtime of tomorrow at the largest cinema, with its free seats. */
export const findShowtime = async (
  chain: RunningChain,
  fits: (showtime: Showtime) => boolean = () => true,
) => {
  const today = businessDateAt(Date.parse((await chain.clock()).now), homeZone);
  const { body } = await chain.send<ShowtimesResponse>(
    `GET showtimes/by-business-date/${addDays(today, 1)}?siteIds=hafenspeicher`,
  );
  const showtime = body.showtimes.find(
    (one) => one.isAllocatedSeating && !one.isSoldOut && fits(one),
  );
  if (!showtime) throw new Error("There is no such showtime tomorrow.");
  return { showtime, freeSeats: await findFreeSeats(chain, showtime.id) };
};

/** Returns the header for the member's requests. */
export const signIn = async ({ send }: RunningChain, memberId: string) => {
  const form = new URLSearchParams(credentialsOf(memberId));
  const { body } = await send<MemberAuthToken>("POST members/authentication-token", form);
  return { loyaltySessionToken: body.access_token };
};

/**
 * Books adjoining seats for adults and pays for them, with the header of a member for them. Returns the
 * id of the completed order.
 */
export const buyTickets = async (
  chain: RunningChain,
  showtimeId: string,
  seatIds: readonly string[],
  asMember = {},
) => {
  const booking = { siteId: "hafenspeicher", bookingMode: "Paid" };
  const { body } = await chain.send<OrderResponse>(
    "POST orders/standard/booking",
    booking,
    asMember,
  );
  const { id } = body.order;
  await chain.send(`PUT orders/${id}/showtimes/${showtimeId}`, {
    seats: seatIds,
    tickets: seatIds.map(() => ({ ticketTypeId: "adult" })),
  });
  await chain.send(`POST orders/${id}/payments/gift-cards`, giftCard);
  return (await chain.send<OrderCompletion>(`POST orders/${id}/completion`)).body.orderId;
};
