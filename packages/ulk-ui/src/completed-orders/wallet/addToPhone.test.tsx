/*
 * Runs the wallet and calendar buttons of a ticket against a demo chain, with a freshly bought
 * order for each drawing. The tests cover a failed request followed by a good one, the choice of
 * wallet by device, and a tap without a network. Chain, query cache, notifications and online
 * state outlive a single test, so they are reset around each one.
 */
import { buyTickets, findShowtime } from "demo-chain/server";
import { clearNotifications, getNotifications } from "ulk-domain/notifications";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { onlineManager, queryClient } from "../../frame/queries/index.ts";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelCompletedOrderContextComponent } from "../context/CompletedOrderContext.tsx";
import { WexelCompletedOrderComponent } from "../root/CompletedOrder.tsx";

const chain = await startCinema();

beforeEach(async () => {
  await chain.startAfresh();
  // Without this a test could be answered from the cache of an earlier one and never reach the
  // chain.
  queryClient.clear();
  clearNotifications();
});
// The last test goes offline, and the manager is shared by the whole page.
afterEach(() => onlineManager.setOnline(true));

const drawTicket = async (events = {}) => {
  const { showtime, freeSeats } = await findShowtime(chain);
  // One free seat is enough for a ticket with a showtime, which the wallet badge needs.
  const orderId = await buyTickets(chain, showtime.id, freeSeats.slice(0, 1));
  return draw(
    <WexelCompletedOrderContextComponent orderId={orderId}>
      <WexelCompletedOrderComponent events={events} />
    </WexelCompletedOrderContextComponent>,
  );
};

const getTitles = () => getNotifications().map(({ title }) => title);

test.each([
  {
    name: "Add to Google Wallet",
    event: "onAddToGoogleWallet",
    operation: "GET orders/completed/{orderId}/assets/google-wallet-pass",
    failure: "Your Google Wallet pass failed to load",
  },
  {
    name: "Add to calendar",
    event: "onAddToCalendar",
    operation: "GET orders/completed/{orderId}/assets/calendar-event",
    failure: "Failed to add your calendar event",
  },
] as const)("$name", async ({ name, event, operation, failure }) => {
  const add = vi.fn();
  const page = await drawTicket({ [event]: add });
  const button = page.getByRole("button", { name });

  // Only the next request fails. The first tap therefore shows the error, and the second one shows
  // that the button works again afterwards.
  await chain.interfere(operation, { status: 400, times: 1 });
  await button.click();
  await expect.poll(getTitles).toEqual([failure]);
  // The handler must not be called without a pass.
  expect(add).not.toHaveBeenCalled();

  await button.click();
  await expect.poll(() => add).toHaveBeenCalledOnce();
});

test.each([
  { device: "iPhone", maxTouchPoints: 5, wallet: "Apple" },
  { device: "Macintosh", maxTouchPoints: 0, wallet: "Apple" },
  // An iPad.
  { device: "Macintosh", maxTouchPoints: 5, wallet: "Google" },
  { device: "Android", maxTouchPoints: 5, wallet: "Google" },
])("$device with $maxTouchPoints fingers gets the badge of $wallet", async (row) => {
  // The device is read while the ticket is drawn, so both values have to be replaced before that.
  vi.spyOn(navigator, "userAgent", "get").mockReturnValue(row.device);
  vi.spyOn(navigator, "maxTouchPoints", "get").mockReturnValue(row.maxTouchPoints);
  const page = await drawTicket();
  // Matches the badge of either wallet, so a wrong choice fails with the name that was found.
  const badge = page.getByRole("button", { name: /Wallet/ });
  await expect.element(badge).toHaveAccessibleName(`Add to ${row.wallet} Wallet`);
});

test("without a network the wallet isn't asked", async () => {
  const page = await drawTicket();
  await expect.element(page.getByRole("button", { name: "Add to Google Wallet" })).toBeVisible();
  // Comes after the ticket is drawn, as the order itself has to be loaded over the network.
  onlineManager.setOnline(false);
  await page.getByRole("button", { name: "Add to Google Wallet" }).click();
  await expect.poll(getTitles).toEqual(["Offline"]);
  // The notice alone wouldn't prove that the request was held back, so the chain's own record is
  // checked too.
  const requests = await chain.requests();
  expect(requests.filter(({ path }) => path.includes("wallet"))).toEqual([]);
});
