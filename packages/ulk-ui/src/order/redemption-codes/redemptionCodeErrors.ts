/*
 * Turns failures of the redemption code form into error notifications. A table maps the known
 * order error codes to a notification name and a text key, and anything else gets a general
 * message. A voucher that isn't valid for the film is special: its text also depends on dates sent
 * with the error. Failing to load the membership schemes is reported through a function of its
 * own.
 */
import { OrderError, OrderErrorCode } from "ulk-domain/errors";
import { NotificationType, showErrorNotification } from "ulk-domain/notifications";
import type { DateTimeRange } from "ulk-domain/sales-api/contract";
import { notificationId } from "../../basics/notification/notificationId.ts";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";
import { formatFilmUnavailableMessage } from "../tickets/formatFilmUnavailableMessage.ts";
import type { RedemptionCodeFormTexts } from "./redemptionCodeFormTexts.ts";

/**
 * For example, "voucher-expired" becomes `ticket-redemption-code-form-error-voucher-expired`. The
 * form's tests compare these ids, so renaming one breaks them.
 */
const idOf = (name: string) =>
  notificationId("ticket-redemption-code-form", NotificationType.Error, name);

/** The name of the notification for each refusal, and its text. */
const refusals: Partial<Record<number, [name: string, text: keyof RedemptionCodeFormTexts]>> = {
  [OrderErrorCode.VoucherCredentialsInvalid]: [
    "voucher-credentials-invalid",
    "errorVoucherCredentialsInvalidMessage",
  ],
  [OrderErrorCode.ThirdPartyMemberCardDeclined]: [
    "third-party-member-card-declined",
    "errorThirdPartyMemberCardDeclinedMessage",
  ],
  [OrderErrorCode.ThirdPartyMemberCardAlreadyAdded]: [
    "third-party-member-card-already-added",
    "errorThirdPartyMemberCardAlreadyAddedMessage",
  ],
  [OrderErrorCode.VoucherAlreadyAdded]: [
    "voucher-already-added",
    "errorVoucherAlreadyAddedMessage",
  ],
  [OrderErrorCode.NoValidTicketsAvailableForThirdPartyMemberCard]: [
    "no-valid-tickets-available",
    "errorNoValidTicketsAvailableForThirdPartyMemberCardMessage",
  ],
  [OrderErrorCode.TicketVoucherInvalidForDistributor]: [
    "invalid-for-film-distributor",
    "errorTicketVoucherInvalidForFilmDistributorMessage",
  ],
  [OrderErrorCode.TicketVoucherInvalidForFilm]: [
    "invalid-for-film",
    "errorTicketVoucherInvalidForFilmMessage",
  ],
  [OrderErrorCode.TicketVoucherInvalidForPublicHoliday]: [
    "invalid-for-public-holiday",
    "errorTicketVoucherInvalidForPublicHolidayMessage",
  ],
  [OrderErrorCode.VoucherInvalidated]: ["voucher-invalidated", "errorVoucherInvalidatedMessage"],
  [OrderErrorCode.NoVoucherRedemptionsLeft]: [
    "no-voucher-redemption-left",
    "errorNoVoucherRedemptionsLeftMessage",
  ],
  [OrderErrorCode.VoucherExpired]: ["voucher-expired", "errorVoucherExpiredMessage"],
  [OrderErrorCode.VoucherInvalidForOrder]: [
    "voucher-invalid-for-order",
    "errorVoucherInvalidForOrderMessage",
  ],
};

/**
 * The cast isn't checked at runtime. It relies on the caller using this only for
 * `TicketVoucherInvalidForFilm`, and it allows for an error that brings no dates.
 */
const formatVoucherInvalidForFilmMessage = (
  texts: RedemptionCodeFormTexts,
  { errorData }: OrderError,
  i18n: I18nFormatter,
) =>
  formatFilmUnavailableMessage(
    {
      always: texts.errorTicketVoucherInvalidForFilmMessage,
      from: texts.errorTicketVoucherInvalidForFilmFromDateMessage,
      until: texts.errorTicketVoucherInvalidForFilmUntilDateMessage,
      on: texts.errorTicketVoucherInvalidForFilmOnDateMessage,
      between: texts.errorTicketVoucherInvalidForFilmBetweenDatesMessage,
    },
    errorData as DateTimeRange | undefined,
    i18n,
  );

/** Says why a voucher or card wasn't added. */
export const showRedemptionCodeError = (
  texts: RedemptionCodeFormTexts,
  error: unknown,
  i18n: I18nFormatter,
) => {
  // `error` can be anything thrown during submit, and only an `OrderError` has a code to look up.
  // The table is partial, so a code without an entry gives undefined here too.
  const refusal = error instanceof OrderError ? refusals[error.errorCode] : undefined;
  // A network failure, for example, ends up as "failed-to-add" with the general text.
  const [name, text] = refusal ?? ["failed-to-add", "errorFailedToAddMessage"];
  // The film refusal keeps its name from the table, so its id is the same whichever dated text is
  // chosen.
  const message =
    error instanceof OrderError && error.errorCode === OrderErrorCode.TicketVoucherInvalidForFilm
      ? formatVoucherInvalidForFilmMessage(texts, error, i18n)
      : texts[text];
  showErrorNotification({ id: idOf(name), messages: [message] }, error);
};

/**
 * Separate from the refusals because it is raised while the guest types, before anything is
 * submitted.
 */
export const showSchemesError = (texts: RedemptionCodeFormTexts, error: unknown) =>
  showErrorNotification(
    {
      id: idOf("load-third-party-member-schemes"),
      messages: [texts.errorFailedToLoadThirdPartyMemberSchemesMessage],
    },
    error,
  );
