/*
 * Shows the tip form with its two typed fields for a stored example order.
 */
import { storeExampleOrder } from "../exampleOrder.ts";
import { WexelOrderTipFormComponent } from "./OrderTipForm.tsx";
import { OrderTipFormFieldName, WexelOrderTipFormFieldComponent } from "./OrderTipFormField.tsx";

// Runs on import, because the form reads the tip on its first render.
storeExampleOrder();

export const orderTipFormExamples = {
  // The suggested percentages come with the cinema's menu.
  "Without suggestions": (
    <WexelOrderTipFormComponent>
      <WexelOrderTipFormFieldComponent name={OrderTipFormFieldName.Percentage} />
      <WexelOrderTipFormFieldComponent name={OrderTipFormFieldName.Amount} />
    </WexelOrderTipFormComponent>
  ),
};
