/*
 * Words the notifications that end a change of seats: a success, some seats gone, or another
 * failure. Their ids are built from one source, the type and a name of their own. The source is
 * exported so that the network checks can use it too.
 */
import {
  NotificationType,
  showErrorNotification,
  showSuccessNotification,
} from "ulk-domain/notifications";
import { notificationId } from "../../basics/notification/notificationId.ts";
import type { CompletedOrderProps } from "../settings/CompletedOrder.defaults.ts";

type Texts = CompletedOrderProps["displayText"];

export const swapSeatsNoticeSource = "completed-order-swap-seats-available-modal";

const idOf = (type: NotificationType, name: string) =>
  notificationId(swapSeatsNoticeSource, type, name);

export const showSwapSeatsSuccess = (texts: Texts) =>
  showSuccessNotification({
    id: idOf(NotificationType.Success, "swap-seats-success"),
    messages: [texts.swapSeatsSuccessMessage],
  });

/**
 * Kept apart from the general failure because the guest can get past this one by choosing another
 * seat.
 */
export const showSomeSeatsUnavailable = (texts: Texts, error: unknown) =>
  showErrorNotification(
    {
      id: idOf(NotificationType.Error, "swap-seats-failed-some-seats-unavailable"),
      title: texts.swapSeatsFailedSomeSeatsUnavailableErrorTitle,
      messages: [texts.swapSeatsFailedSomeSeatsUnavailableErrorMessage],
    },
    error,
  );

export const showSwapSeatsError = (texts: Texts, error: unknown) =>
  showErrorNotification(
    {
      id: idOf(NotificationType.Error, "swap-seats-failed"),
      title: texts.swapSeatsFailedErrorTitle,
      messages: [texts.swapSeatsFailedErrorMessage],
    },
    error,
  );
