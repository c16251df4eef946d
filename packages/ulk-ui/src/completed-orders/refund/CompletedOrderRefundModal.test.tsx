/*
 * Runs refunds from the guest's click to the refunded ticket, against a demo cinema that can
 * delay, decline or lose answers. Most tests buy two real seats through openTicket, then disturb
 * the refund operation before confirming it. They check what the guest reads as well as what the
 * ticket shows afterwards. All tests share one cinema and one query client, which are therefore
 * reset before each.
 */
import { buyTickets, findShowtime } from "demo-chain/server";
import { isOrderFullyRefunded } from "ulk-domain/order/contents";
import type { OrderRefundAvailability } from "ulk-domain/sales-api/contract";
import { afterEach, beforeEach, expect, test } from "vitest";
import { WexelNotificationListComponent } from "../../basics/notification/NotificationList.tsx";
import { onlineManager, queryClient } from "../../frame/queries/index.ts";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelCompletedOrderContextComponent } from "../context/CompletedOrderContext.tsx";
import { ExampleTicket } from "../ExampleTicket.tsx";
import { watchLoadedCompletedOrders } from "../query/completedOrderQuery.ts";
import { WexelCompletedOrderComponent } from "../root/CompletedOrder.tsx";

const chain = await startCinema();
/**
 * The operation with its placeholder, as the cinema names it in interfere and in its list of
 * requests; chain.send takes a real order id instead.
 */
const refunds = "POST orders/completed/{orderId}/refunds/full";

// Without clearing the cache, orders of an earlier test would still be known to the next one.
beforeEach(async () => {
  await chain.startAfresh();
  queryClient.clear();
});
// Also restores the network if the offline test fails before it does so itself.
afterEach(() => onlineManager.setOnline(true));

/**
 * Buys two seats and draws their ticket along with the notifications, which are outside the
 * order's context and so can outlive it.
 */
const openTicket = async () => {
  const { showtime, freeSeats } = await findShowtime(chain);
  const orderId = await buyTickets(chain, showtime.id, freeSeats.slice(0, 2));
  const page = await draw(
    <>
      <WexelNotificationListComponent />
      <WexelCompletedOrderContextComponent orderId={orderId}>
        <WexelCompletedOrderComponent />
      </WexelCompletedOrderContextComponent>
    </>,
  );
  const button = page.getByRole("button", { name: "Refund order" });
  const dialog = page.getByRole("dialog");
  // The ticket's button and the modal's have the same name, so this one is looked for within the
  // dialog.
  const confirm = dialog.getByRole("button", { name: "Refund order" });
  return { orderId, page, button, dialog, confirm };
};

const countRefunds = async () =>
  (await chain.requests()).filter(({ operation }) => operation === refunds).length;

test("a refund turns the ticket to refunded, and its button explains that", async () => {
  const { page, button, dialog, confirm } = await openTicket();
  await button.click();
  await expect.element(dialog.getByText("Total refundable")).toBeVisible();
  await confirm.click();
  await expect.element(page.getByText("Refund successful")).toBeVisible();
  await expect.element(dialog).not.toBeInTheDocument();
  await expect.element(page.getByText("Refunded", { exact: true })).toBeVisible();
  await expect.element(page.getByRole("button", { name: /Wallet/ })).not.toBeInTheDocument();

  // The button remains after a refund under another label, and now opens the explanation.
  await page.getByRole("button", { name: "Refund unavailable" }).click();
  await expect.element(dialog.getByText(/^Your order has already been refunded/)).toBeVisible();
  await dialog.getByRole("button", { name: "OK" }).click();
  await expect.element(dialog).not.toBeInTheDocument();
});

// Uses made-up orders instead of bought ones, so that the parent and its child can differ in what
// may be refunded.
test("a ticket that food was added to leads to the food, which is refunded first", async () => {
  const available: OrderRefundAvailability = {
    isAvailable: true,
    availableMethods: ["Full"],
    unavailableReason: "NotApplicable",
    isBookingFeeRefundable: true,
  };
  // Spreading widens the reason to a plain string, which is why the value is cast below.
  const unavailable = { ...available, isAvailable: false, unavailableReason: "ActiveChildOrders" };
  const page = await draw(
    <ExampleTicket
      order={{ refundAvailability: unavailable as OrderRefundAvailability }}
      childOrders={[{ refundAvailability: available }]}
    />,
  );
  await page.getByRole("button", { name: "Refund unavailable" }).click();
  await page.getByRole("button", { name: "Show the food" }).click();
  // The food is the second order of the visit; its own refund button is then the one that is
  // found.
  await expect.element(page.getByRole("heading", { name: "Order 2 of 2" })).toBeVisible();
  await page.getByRole("button", { name: "Refund order" }).click();
  await expect.element(page.getByRole("dialog", { name: "Refund summary" })).toBeVisible();
});

test("a guest who leaves the ticket too early has it refunded on the phone, too", async () => {
  const { page, button, confirm } = await openTicket();
  // Three seconds leave time to take the ticket away while the refund is still under way.
  await chain.interfere(refunds, { answerDelay: 3000, times: 1 });
  await button.click();
  await confirm.click();
  // Listens before the ticket is removed. A promise keeps its first result, so the first answer
  // that arrives decides.
  const isRefunded = new Promise<boolean>((resolve) =>
    watchLoadedCompletedOrders(({ record }) => resolve(isOrderFullyRefunded(record.order))),
  );
  // Only the notifications stay on the page: the refund has to finish without the component that
  // started it.
  await page.redraw(<WexelNotificationListComponent />);
  await expect.element(page.getByText("Refund successful")).toBeVisible();
  expect(await isRefunded).toBe(true);
});

test("a declined refund changes nothing and says why", async () => {
  const { page, button, confirm } = await openTicket();
  // The error applies to one request, and must be set before the click that sends it.
  await chain.interfere(refunds, { errorCode: 19008, times: 1 });
  await button.click();
  await confirm.click();
  await expect.element(page.getByText(/^Sorry, your refund was declined/)).toBeVisible();
  await expect.element(button).toBeVisible();
});

const isRefunded = { message: "Refund successful", ticket: "Refunded" };
const unchanged = "Refund order";

/**
 * One way to lose messages, with what the guest then reads and what the ticket then shows. Left
 * out, times is 9 and isReceived is true.
 */
interface LostRow {
  lost: string;
  times?: number;
  isReceived?: boolean;
  isOrderLost?: boolean;
  message: string | RegExp;
  ticket: string;
}

// In the first row nothing fails, but the order is already refunded when the guest confirms. Rows
// with isReceived left out expect success as long as the order can be loaded, since the refund did
// take place. "Each request" has no refund at the cinema, so the ticket must stay as it was.
test.each<LostRow>([
  // The cinema's counter was faster.
  { lost: "nothing", times: 0, ...isRefunded },
  { lost: "the first response", times: 1, ...isRefunded },
  { lost: "each response", ...isRefunded },
  { lost: "each request", isReceived: false, message: "Refund failed", ticket: unchanged },
  { lost: "the order, too", isOrderLost: true, message: /^Refresh your/, ticket: unchanged },
])("with $lost lost, the guest reads: $message", async (row) => {
  const { times = 9, isReceived = true, isOrderLost, message, ticket } = row;
  const { orderId, page, button, confirm } = await openTicket();
  await button.click();
  // Refunds the order behind the page's back, which stands for a request that arrived though its
  // response was lost. It must come before the interference, or it would use up one of the
  // failures itself.
  if (isReceived) await chain.send(`POST orders/completed/${orderId}/refunds/full`, {});
  if (times) await chain.interfere(refunds, { status: 502, times });
  // The refund exists, but the page can't load the order to find out, so it asks for a refresh.
  if (isOrderLost)
    await chain.interfere("GET orders/completed/{orderId}", { status: 502, times: 99 });
  await confirm.click();
  await expect.element(page.getByText(message)).toBeVisible();
  await expect.element(page.getByText(ticket, { exact: true })).toBeVisible();
});

test("nothing is refunded without a network, also not later", async () => {
  const { page, button, dialog, confirm } = await openTicket();
  const offline = page.getByText(/^Sorry, you cannot perform this action while offline/);
  await button.click();
  await expect.element(confirm).toBeVisible();
  // The network goes only after the modal is open, so that the confirm button has to notice it,
  // too.
  onlineManager.setOnline(false);
  await confirm.click();
  await expect.element(offline).toBeVisible();
  await expect.element(dialog).not.toBeInTheDocument();
  // Now the ticket's own button is tried offline: it must not even open the modal.
  await button.click();
  await expect.element(dialog).not.toBeInTheDocument();
  // Back online before counting, as a request that was merely paused would be sent now.
  onlineManager.setOnline(true);
  expect(await countRefunds()).toBe(0);
});
