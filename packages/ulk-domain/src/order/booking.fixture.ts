/*
 * Sets up bookings against a demo chain for tests. It points the sales API client at the chain,
 * and returns helpers that reset both sides, open an order for a suitable showtime, find free
 * seats and sign a member in. The helpers share one member token, which signing in sets and
 * starting afresh removes. An order has to be begun before tickets and seats can be saved to it.
 */
import { runInAction } from "mobx";
import { loadShowtime } from "../browsing/loadShowtimes.ts";
import type { MemberAuthToken } from "../sales-api/contract/member-account.ts";
import type { SeatLayoutResponse, ShowtimeSeatAvailability } from "../sales-api/contract/seats.ts";
import type { Showtime, ShowtimesResponse } from "../sales-api/contract/showtimes.ts";
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import { resetDomainStores, stores } from "../stores/stores.ts";
import { createStandardOrder } from "./lifecycle/createOrder.ts";
import { getSellableTicketOptions } from "./prices/sellableTickets.ts";
import { loadTicketPrices } from "./prices/ticketPrices.ts";
import { setOrderTicketQuantityForShowtime } from "./seats-and-tickets/chooseTickets.ts";
import { saveOrderSeats, saveOrderTickets } from "./seats-and-tickets/saveOrderShowtime.ts";
import { setOrderSeats, toOrderSeat } from "./seats-and-tickets/setOrderSeats.ts";

const siteId = "hafenspeicher";
/**
 * A date in UTC, worked out once when the module loads.
 */
const inFiveDays = new Date(Date.now() + 5 * 86_400_000).toISOString().slice(0, 10);

/** The parts of the demo chain that are used here. */
interface Chain {
  url: string;
  send: <Body>(operation: string, body?: object) => Promise<{ body: Body }>;
  startAfresh: () => Promise<unknown>;
}

/** Connects the sales API to a test's demo chain. */
export const startBookings = (chain: Chain) => {
  // The client's provider reads this variable whenever it is called, so a later sign-in takes
  // effect without another update of the client.
  let memberToken: MemberAuthToken | undefined;
  ulkapiClient.update({
    url: chain.url,
    clientId: "ULK",
    // Shaped like a JWT: three parts separated by dots, with the claims in the middle and nothing
    // as the signature.
    authTokenProvider: async () => `e30.${btoa('{"sub":"guest"}')}.`,
    loyaltyAuthTokenProvider: async () => memberToken,
  });

  /** Without a member, an order or selections. */
  const startAfresh = async () => {
    memberToken = undefined;
    await chain.startAfresh();
    resetDomainStores();
  };

  /** Creates an empty order, and finds a showtime in a hall with these areas. */
  const begin = async (...areaIds: string[]) => {
    await startAfresh();
    const path = `GET showtimes/by-business-date/${inFiveDays}?siteIds=${siteId}`;
    const { showtimes } = (await chain.send<ShowtimesResponse>(path)).body;
    // The ids are compared as one joined string, so a hall matches only with exactly these areas
    // in the same order: "a,b" fits neither "b,a" nor "a".
    const areasOf = ({ areaCategories }: Showtime) =>
      areaCategories.map(({ areaCategoryId }) => areaCategoryId).join();
    const found = showtimes.find((one) => !one.isSoldOut && areasOf(one) === areaIds.join());
    const { id } = await loadShowtime(found?.id ?? "");
    await loadTicketPrices(id);
    await createStandardOrder({ siteId });
    // This is the id of the showtime; the order is found in the stores.
    return id;
  };

  /** Free seats of a showtime, from the front. */
  const findSeats = async (showtimeId: string) => {
    const [layout, availability] = await Promise.all([
      chain.send<SeatLayoutResponse>(`GET showtimes/${showtimeId}/seat-layout`),
      chain.send<ShowtimeSeatAvailability>(`GET showtimes/${showtimeId}/seat-availability`),
    ]);
    const { areas } = layout.body.seatLayout;
    // A set of the available ids, because the layout knows where seats are but availability comes
    // from a separate response.
    const free = new Set(
      availability.body.seatAvailabilities.flatMap(({ seatId, status }) =>
        status === "Available" ? seatId : [],
      ),
    );
    // Flattening keeps the layout's order of areas, rows and seats, so callers that take the first
    // few get the same ones while availability is unchanged. Seats of a type other than "Normal"
    // are left out.
    return areas
      .flatMap(({ rows }) => rows.flatMap(({ seats }) => seats))
      .filter(({ id, type }) => type === "Normal" && free.has(id))
      .map((seat) => toOrderSeat(seat, areas));
  };

  return {
    startAfresh,
    begin,
    findSeats,
    /** Creates an order for one seat, which has all that it needs to be paid. */
    beginWithSeat: async () => {
      const showtimeId = await begin("stalls");
      // One ticket of the first option on sale, saved before the one seat that goes with it.
      setOrderTicketQuantityForShowtime(showtimeId, getSellableTicketOptions(showtimeId)![0]!, 1);
      await saveOrderTickets(showtimeId);
      setOrderSeats(showtimeId, (await findSeats(showtimeId)).slice(0, 1));
      await saveOrderSeats(showtimeId);
    },
    // Fetches the token straight from the chain and sets the flag itself, without going through
    // the domain's own sign-in.
    signIn: async (credentials: { email: string; password: string }) => {
      const form = new URLSearchParams(credentials);
      memberToken = (await chain.send<MemberAuthToken>("POST members/authentication-token", form))
        .body;
      runInAction(() => (stores.loyaltyTemporary.data.isMemberSignedIn = true));
    },
  };
};
