/*
 * Tests the cart in a browser, mostly with an example order put straight into the stores. Such an
 * order is unknown to the server, which suits tests of drawing and failing; the last test needs
 * loading to work and so creates a real order first. Several tests also follow the focus, which
 * must not get lost when the button that held it disappears.
 */
import { findShowtime } from "demo-chain/server";
import { getNotifications } from "ulk-domain/notifications";
import { getOrderItems } from "ulk-domain/order/contents";
import { createStandardOrder, getOrder, storeOrderAnswer } from "ulk-domain/order/lifecycle";
import type { OrderRelatedData, OrderResponse } from "ulk-domain/sales-api/contract";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { exampleItems, storeExampleOrder } from "../exampleOrder.ts";
import { WexelOrderCartComponent } from "./OrderCart.tsx";

const chain = await startCinema();
// The order is kept in stores outside the components, so it would otherwise carry over into the
// next test.
beforeEach(resetDomainStores);

/**
 * Without a heading level, which is filled in from the defaults.
 */
const itemOnlyTitle = { show: true };

test("equal tickets share a line, and a double tap removes one item", async () => {
  storeExampleOrder();
  await draw(<WexelOrderCartComponent config={{ itemOnlyTitle }} />);
  const lines = page.getByRole("listitem");
  // The price is that of the whole line, so two tickets at 14.90 make 29.80. The item of the
  // showtime contains the same text, and last() picks the ticket line inside it.
  await expect.element(lines.filter({ hasText: "2x Adult" }).last()).toHaveTextContent("29.80");
  await expect.element(lines.filter({ hasText: "1x Child" }).last()).toHaveTextContent("11.90");
  // The title is turned on, but this order has a showtime, so it stays away.
  await expect.element(page.getByText("Your order")).not.toBeInTheDocument();

  // After the first tap the next item moves up, and the second tap must not remove that one too.
  // Only the first example item may be missing afterwards.
  await page.getByRole("button", { name: "Remove item" }).first().dblClick();
  expect(getOrderItems()).toEqual(exampleItems.slice(1));
  await expect.element(lines.filter({ hasText: "Rhabarberschorle" })).toBeVisible();
  // A single remove button is left by now, and it has taken over the focus from the one that is
  // gone.
  await expect.element(page.getByRole("button", { name: "Remove item" })).toHaveFocus();
});

test("the focus stays in the cart when the last food beside a ticket is removed", async () => {
  // Leaves one item, so after its removal there is no other remove button to take the focus, and
  // it goes to "Next".
  storeExampleOrder({ items: exampleItems.slice(1) });
  await draw(<WexelOrderCartComponent />);
  await page.getByRole("button", { name: "Remove item" }).click();
  await expect.element(page.getByRole("button", { name: "Next" })).toHaveFocus();
});

test("without titles there are no section buttons, and without preparation no comment", async () => {
  // No showtime, so the title for orders of items only appears, and just the drink, which needs no
  // preparation.
  storeExampleOrder({ showtimes: [], items: exampleItems.slice(1) });
  await draw(<WexelOrderCartComponent config={{ showLabels: false, itemOnlyTitle }} />);
  await expect.element(page.getByRole("heading", { name: "Your order" })).toBeVisible();
  await expect.element(page.getByText("Rhabarberschorle")).toBeVisible();
  await expect.element(page.getByRole("button", { name: "Add more" })).not.toBeInTheDocument();
  // The comment is turned on by default, so it is missing here because of the item, not because of
  // the config.
  await expect
    .element(page.getByRole("button", { name: "Add order comment" }))
    .not.toBeInTheDocument();
});

test("a comment that can't be saved is kept while it is written, and then not shown", async () => {
  // Keeps errors that are logged on the way out of the test output.
  vi.spyOn(console, "error").mockReturnValue();
  storeExampleOrder(); // Which the server doesn't know
  await draw(<WexelOrderCartComponent />);
  const addButton = page.getByRole("button", { name: "Add order comment" });
  await addButton.click();
  const text = page.getByRole("textbox", { name: "Comment" });
  await text.fill("Extra napkins");
  await page.getByRole("button", { name: "Done" }).click();
  // Polled, because the failure only arrives some time after the click.
  await expect
    .poll(getNotifications)
    .toMatchObject([{ messages: ["Sorry, something went wrong."] }]);
  // The prompt stays open with the text in it, so the guest doesn't have to type it again.
  await expect.element(text).toHaveValue("Extra napkins");
  await page.getByRole("button", { name: "Close modal" }).click();
  // The button still offers to add a comment, not to change one: the unsaved text doesn't count as
  // part of the order.
  await expect.element(addButton).toBeVisible();
});

test("an order whose ticket types are gone is loaded again", async () => {
  const { showtime, freeSeats } = await findShowtime(chain);
  const { id } = await createStandardOrder({ siteId: showtime.siteId });
  // Sent to the server directly, past the stores, so that the order really has a ticket there when
  // the cart loads it again.
  const { body } = await chain.send<OrderResponse>(`PUT orders/${id}/showtimes/${showtime.id}`, {
    seats: freeSeats.slice(0, 1),
    tickets: [{ ticketTypeId: "adult" }],
  });
  // Stores the order without the records it refers to. The cart can't name the ticket then and has
  // to load the order before it can draw "1x Adult".
  storeOrderAnswer({ order: body.order, relatedData: {} as OrderRelatedData });
  await draw(<WexelOrderCartComponent />);
  await expect.element(page.getByText("1x Adult")).toBeVisible();
  expect(getOrder()).toEqual(body.order);
});
