/*
 * Shows the cart whole, without its buttons for reading only, and without section titles. All
 * three read the same example order, which has to be stored before they are drawn.
 */
import { storeExampleOrder } from "../exampleOrder.ts";
import { WexelOrderCartComponent } from "./OrderCart.tsx";

storeExampleOrder();

/**
 * Settings left out here, such as the heading level, come from the defaults.
 */
export const orderCartExamples = {
  Whole: <WexelOrderCartComponent />,
  "To read before paying": (
    <WexelOrderCartComponent
      config={{
        actionButton: { show: false },
        filmTitle: { show: false },
        tickets: { showActionButton: false },
        items: { showImage: false, showActionButton: false, showRemoveButton: false },
      }}
    />
  ),
  "Without titles": <WexelOrderCartComponent config={{ showLabels: false }} />,
};
