import { Notification } from "./Notification.tsx";

export const notificationExamples = {
  "Seats can't be left like this": (
    <Notification
      displayInline
      id="gap"
      type="Warning"
      messages={["You cannot leave a single seat gap from an aisle"]}
    />
  ),
  "Two things went wrong": (
    <Notification
      displayInline
      id="items"
      type="Error"
      title="Not everything is there"
      messages={["Nachos are sold out.", "The bar closes at 22:00."]}
    />
  ),
  Done: <Notification displayInline id="saved" type="Success" messages={["Watchlist saved."]} />,
  "Good to know": (
    <Notification displayInline id="doors" type="Info" messages={["Doors open at 19:00."]} />
  ),
};
