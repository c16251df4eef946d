/*
 * Tests the whole ticket in two ways. Some tests buy real tickets from a demo cinema and draw the
 * ticket through its context, so that loading, storing and failing answers are covered. The others
 * draw an ExampleTicket with fixed data, where only the drawing matters. Cinema, query cache,
 * network state and mocks are shared by the tests and are put back between them.
 */
import { buyTickets, findShowtime } from "demo-chain/server";
import { fetchCompletedOrder } from "ulk-domain/order/contents";
import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { onlineManager, queryClient } from "../../frame/queries/index.ts";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelCompletedOrderContextComponent } from "../context/CompletedOrderContext.tsx";
import { showStoredCompletedOrder } from "../query/showStoredCompletedOrder.ts";
import { ExampleTicket } from "../ExampleTicket.tsx";
import { CompletedOrderSummary } from "../summary/CompletedOrderSummary.tsx";
import { CompletedOrderSurvey } from "../survey/CompletedOrderSurvey.tsx";
import { CompletedOrderBackgroundLoadingIndicator } from "../ticket/CompletedOrderBackgroundLoadingIndicator.tsx";
import { CompletedOrderHeroBanner } from "../ticket/CompletedOrderHeroBanner.tsx";
import { CompletedOrderStatusIndicator } from "../ticket/CompletedOrderStatusIndicator.tsx";
import { getBackdrops } from "../ticket/getBackdrops.ts";
import { WexelCompletedOrderComponent } from "./CompletedOrder.tsx";

// With spy the real parts are still drawn, but each can be made to throw by the test of failing
// parts.
vi.mock("../summary/CompletedOrderSummary.tsx", { spy: true });
vi.mock("../survey/CompletedOrderSurvey.tsx", { spy: true });
vi.mock("../ticket/CompletedOrderBackgroundLoadingIndicator.tsx", { spy: true });
vi.mock("../ticket/CompletedOrderHeroBanner.tsx", { spy: true });
vi.mock("../ticket/CompletedOrderStatusIndicator.tsx", { spy: true });
vi.mock("../ticket/getBackdrops.ts", { spy: true });

/**
 * Started once for the file, as beforeEach is enough to bring it back to its beginning.
 */
const chain = await startCinema();

beforeEach(async () => {
  await chain.startAfresh();
  // An order cached by an earlier test could otherwise be shown without asking the cinema.
  queryClient.clear();
});
afterEach(() => {
  // Also needed when the offline test fails halfway; later tests would then wait for a network
  // that never returns.
  onlineManager.setOnline(true);
  // Drops the throwing implementations, so that the next test draws the real parts again.
  vi.resetAllMocks();
});

/**
 * Takes the first two free seats and returns the order's id. The "2x Adult" in the first test
 * rests on this number.
 */
const buy = async () => {
  const { showtime, freeSeats } = await findShowtime(chain);
  return buyTickets(chain, showtime.id, freeSeats.slice(0, 2));
};

const drawTicket = (orderId: string) =>
  draw(
    <WexelCompletedOrderContextComponent orderId={orderId}>
      <WexelCompletedOrderComponent />
    </WexelCompletedOrderContextComponent>,
  );

test("shows the ticket with its booking id, film and price", async () => {
  const orderId = await buy();
  // Booking id and film differ from purchase to purchase, so the expected values are fetched
  // instead of written down.
  const { order, relatedData } = await fetchCompletedOrder({ orderId });
  const page = await drawTicket(orderId);
  await expect.element(page.getByRole("img", { name: order.booking.id })).toBeVisible();
  const title = relatedData.films[0]!.title.text;
  await expect.element(page.getByRole("heading", { name: title })).toBeVisible();
  await expect.element(page.getByText("2x Adult")).toBeVisible();
});

test("an order of food without a booking is named by its transaction", async () => {
  const orderId = await buy();
  const operation = "GET orders/completed/{orderId}";
  const { body } = await chain.send<CompletedOrderRecord>(`GET orders/completed/${orderId}`);
  // Without a booking id the identifier falls back to the transaction number; without showtimes
  // there is no film either.
  const order = { ...body.order, booking: undefined, showtimes: [] };
  // Set before drawing, since the ticket sends its request as soon as it is drawn.
  await chain.interfere(operation, { status: 200, body: { ...body, order } });
  const page = await drawTicket(orderId);
  const { number } = body.order.transaction;
  await expect.element(page.getByText(`Transaction ID: ${number}`)).toBeVisible();
  await expect.element(page.getByText("Booking ID")).not.toBeInTheDocument();
});

test("a stored ticket is shown without a network, and updated when there is one again", async () => {
  const orderId = await buy();
  const record = await fetchCompletedOrder({ orderId });
  onlineManager.setOnline(false);
  // The type demands relatedData, hence the cast by way of unknown.
  const damaged = { ...record, relatedData: undefined } as unknown as typeof record;
  const { order } = record;
  // Its booking id differs from the real one, so the barcode's name reveals which record was used.
  const older = { ...record, order: { ...order, booking: { ...order.booking, id: "OLDER" } } };
  // The index serves as the age: older gets 0, damaged 1 and the good record 2. The damaged one
  // must do no harm, and the newest must win.
  for (const [asOf, stored] of [older, damaged, record].entries())
    showStoredCompletedOrder([{ record: stored, asOf }], orderId);
  const page = await drawTicket(orderId);
  await expect.element(page.getByText("NETWORK OFFLINE")).toBeVisible();
  await expect.element(page.getByRole("img", { name: record.order.booking.id })).toBeVisible();

  // Sent straight to the cinema, so the page can learn of the refund only by loading the order
  // again.
  await chain.send(`POST orders/completed/${orderId}/refunds/full`, {});
  // A type that is neither a standard nor a gift shop order, which CompletedOrder refuses to draw.
  const unknown = { ...record, order: { ...order, type: "Subscription" } };
  const operation = "GET orders/completed/{orderId}";
  // Answers one request only. "Refunded" can thus appear only if the page survives this answer and
  // loads once more.
  await chain.interfere(operation, { status: 200, body: unknown, times: 1 });
  // Comes after the interference, because going online may start the next load at once.
  onlineManager.setOnline(true);
  await expect.element(page.getByText("Refunded", { exact: true })).toBeVisible();
  await expect.element(page.getByText("NETWORK OFFLINE")).not.toBeInTheDocument();
});

test.each([
  { status: 404, message: "Sorry, we couldn't find your order." },
  { status: 400, message: "Refresh your browser to try loading your order again." },
])("a load that fails with $status is no dead end", async ({ status, message }) => {
  const orderId = await buy();
  await chain.interfere("GET orders/completed/{orderId}", { status, times: 1 });
  const page = await drawTicket(orderId);
  await expect.element(page.getByText(message)).toBeVisible();
  // For an order that wasn't found the message is all that is checked; the 400 goes on to the
  // button.
  if (status === 404) return;
  // The interference was good for one request, so this second one gets the real order.
  await page.getByRole("button", { name: "Try again" }).click();
  await expect.element(page.getByRole("heading", { name: "Order details" })).toBeVisible();
});

test("a second later only the status line is drawn again", async () => {
  // Stands in for a redraw counter: it is called while the ticket is drawn, but not by the status
  // line.
  const siteUrlFactory = vi.fn();
  const page = await draw(
    <ExampleTicket>
      <WexelCompletedOrderComponent config={{ siteUrlFactory }} />
    </ExampleTicket>,
  );
  const status = page.getByText(/^Starting soon/);
  await expect.element(status).toBeVisible();
  const text = status.element().textContent;
  // Counted after the first drawing is done, so the number itself doesn't matter, only that it
  // stays.
  const drawings = siteUrlFactory.mock.calls.length;
  // Waits until the countdown has really moved on; without this the last check would pass before
  // anything could be redrawn.
  await expect.poll(() => status.element().textContent).not.toBe(text);
  expect(siteUrlFactory).toHaveBeenCalledTimes(drawings);
});

// The name in lost is the one element that may vanish with the part. Rows without it expect both
// to stay. Arguments of type never let functions with any parameters into the table.
test.each<{ what: string; part: (...args: never[]) => unknown; lost?: string }>([
  { what: "the whole banner", part: CompletedOrderHeroBanner, lost: "countdown" },
  { what: "the picture", part: getBackdrops },
  { what: "the network's state", part: CompletedOrderBackgroundLoadingIndicator },
  { what: "the survey", part: CompletedOrderSurvey },
  { what: "the countdown", part: CompletedOrderStatusIndicator, lost: "countdown" },
  { what: "the summary", part: CompletedOrderSummary, lost: "film" },
])("$what can fail without taking the barcode or more than itself", async ({ part, lost }) => {
  // React logs errors that a boundary catches, which would fill the output here.
  vi.spyOn(console, "error").mockReturnValue();
  vi.mocked(part).mockImplementation(() => {
    throw new Error("Broken");
  });
  const page = await draw(<ExampleTicket />);
  // Checked first for every row, and it also waits for the drawing, so that the counts below
  // needn't wait.
  await expect.element(page.getByRole("img", { name: "WG7K2QF9" })).toBeVisible();
  await expect.element(page.getByRole("heading", { name: "Order details" })).toBeVisible();
  const others = {
    countdown: page.getByText(/^Starting soon/),
    film: page.getByRole("heading", { name: "Last Ferry to Sandholm" }),
  };
  // For the summary, lost is "film": 0 film headings are expected and 1 countdown. The exact count
  // would also notice a part drawn twice.
  for (const [name, element] of Object.entries(others))
    expect(element.elements()).toHaveLength(name === lost ? 0 : 1);
});

test("the heading counts the orders of a visit", async () => {
  // Two child orders and the order itself make 3.
  const page = await draw(<ExampleTicket childOrders={[{}, {}]} />);
  await expect.element(page.getByRole("heading", { name: "Order 1 of 3" })).toBeVisible();
  await page.getByRole("button", { name: "Scroll next" }).click();
  await expect.element(page.getByRole("heading", { name: "Order 2 of 3" })).toBeVisible();
  // The id of the first child order, which shows that the details moved along with the heading.
  await expect.element(page.getByText("Booking ID: WG7K2QG0")).toBeVisible();
});
