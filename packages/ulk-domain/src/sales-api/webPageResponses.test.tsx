/*
 * Checks that a web page sent in place of the API's answer, with status 200, doesn't damage what
 * the app already holds. The tests use the app's own functions against a demo chain, load or build
 * up some state, let the chain answer with a page and then compare the state. Sites and seats must
 * stay as they were, the order must match the server's again, and the member must stay signed in.
 */
import { mira, startDemoChain } from "demo-chain/server";
import { beforeEach, expect, it, vi } from "vitest";
import { getSite, loadSite } from "../browsing/sites.ts";
import { isMemberSignedIn, loadMember, signInMember } from "../member/session/index.ts";
import { startBookings } from "../order/booking.fixture.ts";
import { getOrder } from "../order/lifecycle/currentOrder.ts";
import { addGiftCardPayment } from "../order/payments/addGiftCardPayment.ts";
import { getSellableTicketOptions } from "../order/prices/sellableTickets.ts";
import { setOrderTicketQuantityForShowtime } from "../order/seats-and-tickets/chooseTickets.ts";
import { saveOrderSeats, saveOrderTickets } from "../order/seats-and-tickets/saveOrderShowtime.ts";
import { setOrderSeats } from "../order/seats-and-tickets/setOrderSeats.ts";
import { loadSeatAvailability } from "../seats/loadSeatAvailability.ts";
import { initialise } from "../start/initialise.ts";
import { stores } from "../stores/stores.ts";
import type { MemberAuthToken } from "./contract/member-account.ts";
import type { OrderResponse } from "./contract/orders.ts";
import { ulkapiClient } from "./ulkapiClient.ts";

const chain = await startDemoChain();
const { begin, findSeats } = startBookings(chain);
// Silences the console, so that messages logged on the way don't fill the test output.
for (const method of ["error", "info", "warn"] as const)
  vi.spyOn(console, method).mockReturnValue();

/**
 * Stands in for the app's token storage: initialise gets functions that read and write this
 * variable, and the tests compare it directly.
 */
let token: MemberAuthToken | undefined;
initialise({
  api: { url: chain.url, authTokenProvider: async () => `e30.${btoa('{"sub":"guest"}')}.` },
  cdn: { wexel: { url: chain.url } },
  loyalty: {
    authentication: {
      type: "Token",
      getToken: () => token,
      setToken: (newToken) => void (token = newToken),
    },
  },
});

/** The sign-in page of a hotel's network, with status 200. */
const webPage = "<!doctype html><title>Hotel Sandholm</title>";
/**
 * The message must mention the content type, which shows that the page was recognised as such and
 * not parsed as data.
 */
const isRefused = { message: expect.stringContaining("text/html") };

let showtimeId: string;
beforeEach(async () => {
  // Reset before begin, so that no test starts with the member token of the one before.
  token = undefined;
  showtimeId = await begin("stalls");
});

it("keeps cinemas and seats when the response is a web page", async () => {
  // Loaded normally first, so that there is something to keep when the second load fails.
  const site = await loadSite("hafenspeicher");
  await chain.interfere("GET sites/{siteId}", { webPage });
  await expect(loadSite("hafenspeicher", true)).rejects.toMatchObject(isRefused);
  expect(getSite("hafenspeicher")).toEqual(site);

  const availability = await loadSeatAvailability(showtimeId);
  await chain.interfere("GET showtimes/{showtimeId}/seat-availability", { webPage });
  await expect(loadSeatAvailability(showtimeId, undefined, true)).rejects.toMatchObject(isRefused);
  expect(stores.seating.data.seatAvailabilities.get(showtimeId)?.payload).toEqual(availability);
});

it("reloads the order when the response for seats or a gift card is a web page", async () => {
  // Asks the chain directly for its version of the order. It polls the app's order, because the
  // reload may still be under way when the failed call has rejected.
  const expectOrderOfServer = async () => {
    const { body } = await chain.send<OrderResponse>(`GET orders/${getOrder()!.id}`);
    await expect.poll(getOrder).toEqual(body.order);
  };
  const [adult] = getSellableTicketOptions(showtimeId) ?? [];
  setOrderTicketQuantityForShowtime(showtimeId, adult!, 2);
  await saveOrderTickets(showtimeId);
  setOrderSeats(showtimeId, (await findSeats(showtimeId)).slice(0, 2));
  // The page is sent three times, so that repeated attempts at this save can meet it too.
  await chain.interfere("PUT orders/{orderId}/showtimes/{showtimeId}", { webPage, times: 3 });
  await expect(saveOrderSeats(showtimeId)).rejects.toMatchObject(isRefused);
  await expectOrderOfServer();
  // The same save works once the real server answers. Two tickets and two seats give one showtime
  // with two entries; {} matches whatever a seat contains.
  await saveOrderSeats(showtimeId);
  expect(getOrder()?.showtimes).toMatchObject([{ seats: [{}, {}] }]);

  await chain.interfere("POST orders/{orderId}/payments/gift-cards", { webPage, times: 3 });
  const added = addGiftCardPayment({ cardNumber: "60000010", pin: "1010" });
  await expect(added).rejects.toMatchObject(isRefused);
  await expectOrderOfServer();
});

it("keeps the member signed in when the response for a new token is a web page", async () => {
  await signInMember(mira);
  const lastToken = token;
  // More than an hour, so that the token has expired and the next load of the member needs a new
  // one.
  await chain.moveClock({ minutes: 65 });
  // This response sets the clock, which shows that the token has expired.
  await ulkapiClient.instance.v1.browsing.masterData.sites.getAll();
  // Valid JSON with status 200 but without a token, which must be treated like the web page.
  const noToken = { status: 200, body: { message: "Please wait." } };
  for (const response of [{ webPage }, noToken]) {
    await chain.interfere("POST members/authentication-token", response);
    await expect(loadMember(true)).rejects.toThrow("can't be renewed yet");
    // Checked after both answers: a failed renewal may neither sign the member out nor overwrite
    // the old token.
    expect([isMemberSignedIn(), token]).toEqual([true, lastToken]);
  }
  // With no interference left the renewal succeeds, so the failures before it were temporary.
  await loadMember(true);
  expect(token).not.toEqual(lastToken);
});
