/*
 * Turns a failed ticket save into one notification, and takes such notifications away again before
 * another try. The error's code picks the notice: lost seats give a warning, three discount codes
 * give their own message, and whatever else was thrown ends in a general "failed to save" error.
 * Notices are addressed by fixed ids, which showing and dismissing must share.
 */
import { OrderError, OrderErrorCode } from "ulk-domain/errors";
import {
  dismissNotification,
  NotificationType,
  showErrorNotification,
  showWarningNotification,
} from "ulk-domain/notifications";
import type { DiscountAvailabilityError } from "ulk-domain/sales-api/contract";
import { notificationId } from "../../basics/notification/notificationId.ts";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";
import { formatFilmUnavailableMessage } from "./formatFilmUnavailableMessage.ts";
import type { TicketPickerTexts } from "./ticketPickerDisplayText.ts";

/**
 * Renamed because a local "Error" would hide JavaScript's built-in class in this module.
 */
const { Error: errorType, Warning } = NotificationType;
const idOf = (type: NotificationType, name: string) => notificationId("ticket-picker", type, name);

export const invalidSelectionId = idOf(errorType, "invalid-selection");
/** The order has lost its seats. */
export const seatsUnavailableId = idOf(Warning, "seats-unavailable");
const failedToSaveId = idOf(errorType, "failed-to-save");

/**
 * Reads just the first entry of the error data. Without data or entries the range is undefined,
 * and the formatter still gets the full set of wordings to choose from.
 */
const formatDiscountInvalidForFilmMessage = (
  texts: TicketPickerTexts,
  { errorData }: OrderError,
  i18n: I18nFormatter,
) =>
  formatFilmUnavailableMessage(
    {
      always: texts.errorDiscountInvalidForFilmMessage,
      from: texts.errorDiscountInvalidForFilmFromDateMessage,
      until: texts.errorDiscountInvalidForFilmUntilDateMessage,
      on: texts.errorDiscountInvalidForFilmOnDateMessage,
      between: texts.errorDiscountInvalidForFilmBetweenDatesMessage,
    },
    (errorData as readonly DiscountAvailabilityError[] | undefined)?.[0]
      ?.filmUnavailableDateTimeRange,
    i18n,
  );

interface DiscountNotice {
  id: string;
  getMessage: (texts: TicketPickerTexts, error: OrderError, i18n: I18nFormatter) => string;
}

/**
 * Partial, so that looking up a code without an entry is typed as possibly undefined and the
 * caller has to check.
 */
const discountNotices: Partial<Record<number, DiscountNotice>> = {
  [OrderErrorCode.DiscountInvalidForPublicHoliday]: {
    // Apps know the id with this spelling.
    id: idOf(errorType, "discount-invalid-for-pubic-holiday"),
    getMessage: (texts) => texts.errorDiscountInvalidForPublicHolidayMessage,
  },
  [OrderErrorCode.DiscountInvalidForFilm]: {
    id: idOf(errorType, "discount-invalid-for-film"),
    getMessage: formatDiscountInvalidForFilmMessage,
  },
  [OrderErrorCode.DiscountInvalidForDistributor]: {
    id: idOf(errorType, "discount-invalid-for-film-distributor"),
    getMessage: (texts) => texts.errorDiscountInvalidForFilmDistributorMessage,
  },
};

/** Says why the tickets weren't saved. */
export const showTicketPickerSaveError = (
  texts: TicketPickerTexts,
  error: unknown,
  i18n: I18nFormatter,
) => {
  // Other thrown values, such as a network failure, carry no order error code and go straight to
  // the general notice.
  if (error instanceof OrderError) {
    // Handled apart from the table because it is a warning with a title, and is shown without
    // passing the error on.
    if (error.errorCode === OrderErrorCode.SeatsUnavailable)
      return showWarningNotification({
        id: seatsUnavailableId,
        title: texts.errorInsufficientSeatsAvailableTitle,
        messages: [texts.errorInsufficientSeatsAvailableMessage],
      });
    const notice = discountNotices[error.errorCode];
    if (notice)
      return showErrorNotification(
        { id: notice.id, messages: [notice.getMessage(texts, error, i18n)] },
        error,
      );
  }
  // Also reached by an OrderError whose code has no notice of its own.
  return showErrorNotification(
    {
      id: failedToSaveId,
      title: texts.errorFailedToSaveTitle,
      messages: [texts.errorFailedToSaveMessage],
    },
    error,
  );
};

/**
 * Meant to run before a new attempt, so that an old failure does not stand beside its result.
 */
export const dismissTicketPickerSaveErrors = () => {
  dismissNotification(seatsUnavailableId);
  dismissNotification(failedToSaveId);
};
