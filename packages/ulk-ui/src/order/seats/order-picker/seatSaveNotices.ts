/*
 * Turns a failed save of seats into one of two notifications, and takes both away again. Their ids
 * are fixed, so dismissing needs no record of which one was shown. The picker dismisses them
 * before each attempt to proceed and shows one if the attempt throws.
 */
import { OrderError, OrderErrorCode } from "ulk-domain/errors";
import {
  dismissNotification,
  NotificationType,
  showErrorNotification,
  showWarningNotification,
} from "ulk-domain/notifications";
import { notificationId } from "../../../basics/notification/notificationId.ts";
import type { OrderSeatPickerProps } from "./OrderSeatPicker.defaults.ts";

const source = "order-seat-picker";
/**
 * Gives "order-seat-picker-warning-seats-unavailable", which the tests compare in full.
 */
const seatsUnavailableId = notificationId(source, NotificationType.Warning, "seats-unavailable");
const failedToSaveId = notificationId(source, NotificationType.Error, "failed-to-save");

/** Says why the seats weren't saved. */
export const showSeatPickerSaveError = (
  texts: OrderSeatPickerProps["displayText"],
  error: unknown,
) => {
  // Only this code means that the seats were taken, which the guest can settle by choosing others,
  // hence a warning. Anything else that is thrown becomes an error, and is handed on with the
  // notification.
  const areSeatsTaken =
    error instanceof OrderError && error.errorCode === OrderErrorCode.SeatsUnavailable;
  if (areSeatsTaken)
    showWarningNotification({
      id: seatsUnavailableId,
      title: texts.errorFailedToReserveSelectedSeatsTitle,
      messages: [texts.errorFailedToReserveSelectedSeatsMessage],
    });
  else
    showErrorNotification(
      {
        id: failedToSaveId,
        title: texts.errorFailedToSaveTitle,
        messages: [texts.errorFailedToSaveMessage],
      },
      error,
    );
};

export const dismissSeatPickerSaveErrors = () => {
  dismissNotification(seatsUnavailableId);
  dismissNotification(failedToSaveId);
};
