/*
 * Draws both kinds of the message with the default texts and icons; only the failed load gets a
 * button, which has no click handler here.
 */
import { completedOrderContextDefaults } from "./CompletedOrderContext.defaults.ts";
import { CompletedOrderContextMessage } from "./CompletedOrderContextMessage.tsx";

export const completedOrderContextMessageExamples = {
  "Not found": (
    <CompletedOrderContextMessage messageType="orderNotFound" {...completedOrderContextDefaults} />
  ),
  "Not loaded": (
    <CompletedOrderContextMessage
      messageType="failedToLoadData"
      {...completedOrderContextDefaults}
      actionButton={{ label: "Try again", iconName: "arrow-clockwise", iconPosition: "Right" }}
    />
  ),
};
