/*
 * Buttons that add notifications to the shared list, with the list component below them to show
 * the result. Nothing is passed between the two: the buttons change the store in
 * `ulk-domain/notifications`, and the list observes it. Pressing several shows which one comes
 * first and which waits behind.
 */
import {
  showErrorNotification,
  showInfoNotification,
  showSuccessNotification,
  showWarningNotification,
} from "ulk-domain/notifications";
import { Button } from "../button/Button.tsx";
import { WexelNotificationListComponent } from "./NotificationList.tsx";

const messages = ["Payment failed. Please try again."];
/**
 * Has no `onClick`, so pressing it just closes the notification.
 */
const actionButton = { show: true, label: "Show them" };

export const notificationListExamples = {
  "The most important one first, with another behind it": (
    <>
      <Button label="Error" onClick={() => showErrorNotification({ id: "payment", messages })} />
      <Button
        label="Warning"
        onClick={() =>
          showWarningNotification({ id: "bar", messages: ["The bar closes at 22:00."] })
        }
      />
      <Button
        label="Success"
        onClick={() => showSuccessNotification({ id: "saved", messages: ["Watchlist saved."] })}
      />
      <Button
        label="Info"
        onClick={() =>
          showInfoNotification({
            id: "films",
            title: "New films",
            messages: ["From Thursday on."],
            autoDismiss: false,
            actionButton,
          })
        }
      />
      <WexelNotificationListComponent />
    </>
  ),
};
