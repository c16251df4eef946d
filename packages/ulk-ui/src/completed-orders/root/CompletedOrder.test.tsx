import { buyTickets, findShowtime } from "demo-chain/server";
import { fetchCompletedOrder } from "ulk-domain/order/completion";
import { afterEach, beforeEach, expect, test } from "vitest";
import { onlineManager, queryClient } from "../../frame/queries/index.ts";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelCompletedOrderContextComponent } from "../context/CompletedOrderContext.tsx";
import { showStoredCompletedOrder } from "../query/showStoredCompletedOrder.ts";
import { WexelCompletedOrderComponent } from "./CompletedOrder.tsx";

const chain = await startCinema();

beforeEach(async () => {
  await chain.startAfresh();
  queryClient.clear();
});
afterEach(() => onlineManager.setOnline(true));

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
  const { order, relatedData } = await fetchCompletedOrder({ orderId });
  const page = await drawTicket(orderId);
  await expect.element(page.getByRole("img", { name: order.booking.id })).toBeVisible();
  const title = relatedData.films[0]!.title.text;
  await expect.element(page.getByRole("heading", { name: title })).toBeVisible();
  await expect.element(page.getByText("2x Adult")).toBeVisible();
});

test("a stored ticket is shown without a network, and updated when there is one again", async () => {
  const orderId = await buy();
  const record = await fetchCompletedOrder({ orderId });
  onlineManager.setOnline(false);
  showStoredCompletedOrder([record], orderId);
  const page = await drawTicket(orderId);
  await expect.element(page.getByText("NETWORK OFFLINE")).toBeVisible();
  await expect.element(page.getByRole("img", { name: record.order.booking.id })).toBeVisible();

  await chain.send(`POST orders/completed/${orderId}/refunds/full`, {});
  onlineManager.setOnline(true);
  await expect.element(page.getByText("Refunded", { exact: true })).toBeVisible();
  await expect.element(page.getByText("NETWORK OFFLINE")).not.toBeInTheDocument();
});
