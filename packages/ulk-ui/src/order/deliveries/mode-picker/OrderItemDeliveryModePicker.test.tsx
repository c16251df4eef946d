/*
 * Checks in a browser when the picker calls setMode: after a click on the tab that isn't selected,
 * and by itself when the selected menu can't be ordered from. The context gets a mock as its
 * setter, so the mode never really changes during a test, and the recorded calls are what is
 * compared.
 */
import { ItemDeliveryMode } from "ulk-domain/order/deliveries";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../../root/testing/draw.tsx";
import { StandardOrderComponentContext } from "../../context/StandardOrderContextValue.ts";
import type { StandardOrderItemDeliveries } from "../../context/StandardOrderContextValue.ts";
import { createExampleContext } from "../exampleContexts.ts";
import { WexelOrderItemDeliveryModePickerComponent } from "./OrderItemDeliveryModePicker.tsx";

const { Delivery } = ItemDeliveryMode;
const setMode = vi.fn();
beforeEach(() => setMode.mockClear());

/**
 * The given deliveries are spread after the shared mock, so a case can replace any field of the
 * example, even setMode.
 */
const drawPicker = (
  deliveries: Partial<StandardOrderItemDeliveries>,
  events: Parameters<typeof WexelOrderItemDeliveryModePickerComponent>[0]["events"] = {},
) =>
  draw(
    <StandardOrderComponentContext value={createExampleContext({ setMode, ...deliveries })}>
      <WexelOrderItemDeliveryModePickerComponent events={events} />
    </StandardOrderComponentContext>,
  );

// The first click is on the tab that is already selected and must leave no call. Only the second
// one counts, and a refusal by the app keeps both setMode and onDeliveryModeChanged from being
// called.
test.each([true, false])("another menu is opened if the app allows it: %s", async (isAllowed) => {
  const onDeliveryModeChanged = vi.fn();
  await drawPicker({}, { onDeliveryModeClicked: () => isAllowed, onDeliveryModeChanged });
  await page.getByRole("tab", { name: "Pickup" }).click();
  await page.getByRole("tab", { name: "Delivery" }).click();
  const calls = isAllowed ? [["Delivery"]] : [];
  await expect.poll(() => setMode.mock.calls).toEqual(calls);
  expect(onDeliveryModeChanged.mock.calls).toEqual(calls);
});

test.each([
  { what: "nothing to collect", deliveries: { pickupOption: undefined }, newMode: "Delivery" },
  {
    what: "no delivery",
    deliveries: { mode: Delivery, deliveryOption: undefined },
    newMode: "Pickup",
  },
  {
    what: "no delivery, but a preview",
    deliveries: { mode: Delivery, deliveryOption: undefined, enableDeliveryModePreview: true },
    newMode: undefined,
  },
])("a menu with $what is left for $newMode", async ({ deliveries, newMode }) => {
  // No tab is clicked here: the call comes from the effect of the picker. An undefined newMode
  // stands for no call, as with the preview, which keeps an empty delivery menu selected.
  await drawPicker(deliveries);
  expect(setMode.mock.calls).toEqual(newMode ? [[newMode]] : []);
});
