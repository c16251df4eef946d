/*
 * Tests the food section of a completed order against a running demo cinema, from buying fries to
 * what the ticket then shows. `buyFries` places the order through the API, `buyFriesAndCome` also
 * moves the cinema's clock to shortly before the film, and `drawTicket` draws the ticket and
 * returns the means to start the kitchen. In between, the tests change the order or the server's
 * answers. They share one cinema and one query client, so both are reset before each test.
 */
import { findShowtime } from "demo-chain/server";
import { getNotifications } from "ulk-domain/notifications";
import type { OrderCompletion, OrderResponse } from "ulk-domain/sales-api/contract";
import { beforeEach, expect, test } from "vitest";
import { WexelNotificationListComponent } from "../../basics/notification/NotificationList.tsx";
import { queryClient } from "../../frame/queries/index.ts";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelCompletedOrderContextComponent } from "../context/CompletedOrderContext.tsx";
import { ExampleTicket } from "../ExampleTicket.tsx";
import { WexelCompletedOrderComponent } from "../root/CompletedOrder.tsx";

const chain = await startCinema();
/**
 * A route pattern for `interfere`, with its placeholder left unfilled, whereas `send` takes a path
 * with a real order id.
 */
const requests = "PUT orders/completed/{orderId}/item-deliveries/preparation-status/requested";

beforeEach(async () => {
  await chain.startAfresh();
  queryClient.clear();
});

const minute = 60_000;

/** A seat with fries for it. */
const buyFries = async () => {
  const { send } = chain;
  const { showtime, freeSeats } = await findShowtime(chain, ({ screenId }) =>
    screenId.endsWith("-1"),
  );
  const [seatId = ""] = freeSeats;
  const booking = { siteId: "hafenspeicher", bookingMode: "Paid" };
  const { id } = (await send<OrderResponse>("POST orders/standard/booking", booking)).body.order;
  await send(`PUT orders/${id}/showtimes/${showtime.id}`, {
    seats: [seatId],
    tickets: [{ ticketTypeId: "adult" }],
  });
  // The id `seat` is chosen here and ties the fries to their delivery. With the `OnRequest`
  // schedule they wait until the guest asks for them, which the tests of the start button depend
  // on.
  await send(`PUT orders/${id}/items`, {
    items: [{ id: "1", itemId: "fries", type: "Normal", deliveryId: "seat" }],
    itemDeliveries: [
      {
        id: "seat",
        method: "InSeatDelivery",
        showtimeId: showtime.id,
        seatIds: [seatId],
        schedule: { type: "OnRequest" },
      },
    ],
  });
  await send(`POST orders/${id}/payments/gift-cards`, { cardNumber: "60000500", pin: "5050" });
  const { orderId } = (await send<OrderCompletion>(`POST orders/${id}/completion`)).body;
  return { orderId, startsAt: Date.parse(showtime.schedule.startsAt) };
};

/** Shortly before the film starts. */
const buyFriesAndCome = async () => {
  const { orderId, startsAt } = await buyFries();
  const now = Date.parse((await chain.clock()).now);
  // Leaves ten minutes until the film: if it starts in 130 minutes, the clock moves by 120. The
  // current time comes from the cinema, since it is the cinema's clock that is moved.
  const minutes = (startsAt - now) / minute - 10;
  await chain.moveClock({ minutes });
  return orderId;
};

const drawTicket = async (orderId: string) => {
  const page = await draw(
    <>
      <WexelNotificationListComponent />
      <WexelCompletedOrderContextComponent orderId={orderId}>
        <WexelCompletedOrderComponent />
      </WexelCompletedOrderContextComponent>
    </>,
  );
  const dialog = page.getByRole("dialog");
  const start = page.getByRole("button", { name: "Start", exact: true });
  // Waits until the dialog is gone, which happens after a failure as well as after a success,
  // because `useItemPreparation` calls `onEnd` in both cases. A test still has to check the
  // outcome itself.
  const startFood = async () => {
    await start.click();
    await dialog.getByRole("button", { name: "Start now" }).click();
    await expect.element(dialog).not.toBeInTheDocument();
  };
  return { page, start, startFood };
};

// A refunded delivery has a heading but no message, so the apology for a cancelled one must not
// appear.
test("food that the guest has refunded is refunded, and was not cancelled by the cinema", async () => {
  const { orderId } = await buyFries();
  const refund = await chain.send(`POST orders/completed/${orderId}/refunds/full`, {});
  expect(refund.status).toBe(204);
  const { page } = await drawTicket(orderId);
  await expect.element(page.getByRole("heading", { name: "Refunded", exact: true })).toBeVisible();
  await expect.element(page.getByText(/^Sorry/)).not.toBeInTheDocument();
});

test.each([
  { when: "nobody else has" },
  { when: "the first answer was lost", isStarted: true },
  { when: "each answer is lost", isStarted: true, times: 9 },
])("a guest who has come starts the kitchen when $when", async ({ isStarted, times }) => {
  const orderId = await buyFriesAndCome();
  const { page, start, startFood } = await drawTicket(orderId);
  await expect.element(start).toBeVisible();
  // Has to come after the ticket is drawn: the page then still offers the button although the
  // kitchen has already been asked.
  if (isStarted)
    await chain.send(
      `PUT orders/completed/${orderId}/item-deliveries/preparation-status/requested`,
      { includeChildOrders: true },
    );
  if (times) await chain.interfere(requests, { status: 502, times });
  await startFood();
  await expect.element(page.getByRole("heading", { name: "IN-SEAT DELIVERY" })).toBeVisible();
  // In each case the guest gets what they wanted, so no error may be left on the screen.
  expect(getNotifications()).toEqual([]);
});

// A refusal closes the dialog and raises the error, but the delivery itself is unchanged, so the
// button to start it must still be there.
test("food stays on hold when the kitchen refuses it", async () => {
  const orderId = await buyFriesAndCome();
  await chain.interfere(requests, { errorCode: 16103, times: 1 });
  const { page, start, startFood } = await drawTicket(orderId);
  await startFood();
  await expect.element(page.getByText("Preparation failed")).toBeVisible();
  await expect.element(start).toBeVisible();
});

// Without `availableAt` the food is not gathered into the prompt, so it appears as an ordinary
// card with the `OnHold` message of its method.
test("food on hold has its own card when nobody knows from when it can be prepared", async () => {
  const page = await draw(
    <ExampleTicket
      order={{
        itemDeliveries: [
          { id: "bar", method: "ServiceAreaPickup", preparation: { status: "OnHold" } },
        ],
      }}
    />,
  );
  await expect.element(page.getByText("PICK UP - SERVICE AREA")).toBeVisible();
  await expect.element(page.getByText(/^Scan your QR code/)).toBeVisible();
});
