/*
 * Checks which explanation the summary shows for a way of getting the food. Each case changes a
 * few fields of the example context and compares the whole text of the drawn container, so an
 * unexpected second message would fail it too.
 */
import { expect, it } from "vitest";
import { draw } from "../../../root/testing/draw.tsx";
import { StandardOrderComponentContext } from "../../context/StandardOrderContextValue.ts";
import { createExampleContext } from "../exampleContexts.ts";
import { deliveryModeTexts as texts } from "../deliveryModeTexts.ts";
import { WexelOrderItemPreparationSummaryComponent } from "./OrderItemPreparationSummary.tsx";

const pickUp = (type: "Immediate" | "OnRequest" | "ShowtimeDeliveryWindow") => ({
  pickupOption: { serviceAreaPickupSchedule: { type } },
});
const deliver = { mode: "Delivery" } as const;

// An empty text means that the summary has nothing to say. That holds for pickup in a delivery
// window and for delivery without an option. The case with no changes relies on the example
// context, which stands for pickup on request.
it.each([
  {
    food: "collected now",
    given: pickUp("Immediate"),
    text: texts.pickupImmediateScheduleHelpText,
  },
  { food: "collected later", given: {}, text: texts.pickupOnRequestScheduleHelpText },
  { food: "collected in a window", given: pickUp("ShowtimeDeliveryWindow"), text: "" },
  {
    food: "brought to a table",
    given: deliver,
    text: texts.customLocationDeliveryImmediateScheduleHelpText,
  },
  { food: "brought nowhere", given: { ...deliver, deliveryOption: undefined }, text: "" },
])("food that is $food: $text", async ({ given, text }) => {
  const { container } = await draw(
    <StandardOrderComponentContext value={createExampleContext(given)}>
      <WexelOrderItemPreparationSummaryComponent />
    </StandardOrderComponentContext>,
  );
  await expect.poll(() => container.textContent).toBe(text);
});
