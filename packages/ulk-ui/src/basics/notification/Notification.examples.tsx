/*
 * Sample notifications of each type, drawn in place through `displayInline`, so they don't enter
 * the app's list. The one with two messages shows them as bullet points, the others as plain text.
 */
import { Notification } from "./Notification.tsx";

export const notificationExamples = {
  Warning: (
    <Notification
      displayInline
      id="gap"
      type="Warning"
      messages={["You cannot leave a single seat gap from an aisle"]}
    />
  ),
  "An error with two messages": (
    <Notification
      displayInline
      id="items"
      type="Error"
      title="Not everything is there"
      messages={["Nachos are sold out.", "The bar closes at 22:00."]}
    />
  ),
  Success: <Notification displayInline id="saved" type="Success" messages={["Watchlist saved."]} />,
  Info: <Notification displayInline id="doors" type="Info" messages={["Doors open at 19:00."]} />,
};
