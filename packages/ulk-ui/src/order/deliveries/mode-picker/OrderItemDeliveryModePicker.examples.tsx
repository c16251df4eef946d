/*
 * Shows the delivery mode picker above the preparation summary, with one example context around
 * both. The chosen mode lives in local state and goes into that context together with its setter,
 * so a click on a tab also changes the explanation below.
 */
import { useState } from "react";
import { ItemDeliveryMode } from "ulk-domain/order/deliveries";
import { StandardOrderComponentContext } from "../../context/StandardOrderContextValue.ts";
import { createExampleContext } from "../exampleContexts.ts";
import { WexelOrderItemPreparationSummaryComponent } from "../preparation-summary/OrderItemPreparationSummary.tsx";
import { WexelOrderItemDeliveryModePickerComponent } from "./OrderItemDeliveryModePicker.tsx";

const Choice = ({ isLoading }: { isLoading?: boolean }) => {
  const [mode, setMode] = useState<ItemDeliveryMode>(ItemDeliveryMode.Pickup);
  // Built again on each render, so the context carries the mode that was chosen last.
  const context = createExampleContext({ mode, setMode }, isLoading ? "Loading" : "Success");
  return (
    <StandardOrderComponentContext value={context}>
      <WexelOrderItemDeliveryModePickerComponent />
      <WexelOrderItemPreparationSummaryComponent />
    </StandardOrderComponentContext>
  );
};

export const orderItemDeliveryModePickerExamples = {
  "With its explanation": <Choice />,
  Loading: <Choice isLoading />,
};
