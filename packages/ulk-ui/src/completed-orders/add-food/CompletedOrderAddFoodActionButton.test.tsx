/*
 * Follows the add-food button from the click to the reported event, in a ticket made of example
 * data. One test goes through the dialog with several options; the other has a single option and
 * switches the connection off and on again.
 */
import { afterEach, expect, test, vi } from "vitest";
import { WexelNotificationListComponent } from "../../basics/notification/NotificationList.tsx";
import { onlineManager } from "../../frame/queries/index.ts";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { ExampleTicket } from "../ExampleTicket.tsx";
import { WexelCompletedOrderComponent } from "../root/CompletedOrder.tsx";

await startCinema();
// The online state is shared between the tests, so one that fails while offline would otherwise
// spoil the next.
afterEach(() => onlineManager.setOnline(true));

/**
 * The notification list is drawn beside the ticket because the offline notice appears there.
 */
const drawTicket = async (availableMethods?: "ServiceAreaPickup"[]) => {
  const onAddFoodStarted = vi.fn();
  const page = await draw(
    <>
      <WexelNotificationListComponent />
      <ExampleTicket>
        <WexelCompletedOrderComponent
          config={{ addFood: { show: true, availableMethods } }}
          events={{ onAddFoodStarted }}
        />
      </ExampleTicket>
    </>,
  );
  // Matches the order by its id alone, so the tests don't depend on its other fields.
  const order = expect.objectContaining({ id: "order" }) as unknown;
  return { page, button: page.getByRole("button", { name: "Add food" }), order, onAddFoodStarted };
};

test("food can be collected or delivered", async () => {
  const { page, button, order, onAddFoodStarted } = await drawTicket();
  await button.click();
  const dialog = page.getByRole("dialog");
  // The first option is selected before the guest has chosen anything.
  await expect.element(dialog.getByRole("radio", { name: /Pickup/ })).toBeChecked();
  // Exact, so that longer texts containing the word aren't matched as well.
  await dialog.getByText("Delivery", { exact: true }).click();
  await dialog.getByRole("button", { name: "Continue" }).click();
  // The event is given the mode "Delivery", not the name of the chosen option.
  expect(onAddFoodStarted).toHaveBeenCalledExactlyOnceWith(order, "Delivery");
  await expect.element(dialog).not.toBeInTheDocument();
});

test("nothing is asked when there is one way to get food, and nothing is done offline", async () => {
  const { page, button, order, onAddFoodStarted } = await drawTicket(["ServiceAreaPickup"]);
  onlineManager.setOnline(false);
  await button.click();
  await expect.element(page.getByText(/^Sorry, you cannot perform this action/)).toBeVisible();
  expect(onAddFoodStarted).not.toHaveBeenCalled();
  onlineManager.setOnline(true);
  await button.click();
  // Once in total: the click made offline isn't caught up on later.
  expect(onAddFoodStarted).toHaveBeenCalledExactlyOnceWith(order, "Pickup");
});
