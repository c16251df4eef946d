import { UlkapiError } from "../sales-api/contract/errors/apiErrorFamily.ts";
import { AddVoucherError, SetShowtimeError } from "../sales-api/contract/errors/orders.ts";
import { GenericErrorCode } from "./DomainError.ts";
import type { DomainError } from "./DomainError.ts";

const getErrorData = (refusal: UlkapiError) => {
  if (refusal instanceof AddVoucherError) return refusal.filmUnavailableDateTimeRange;
  if (refusal instanceof SetShowtimeError) return refusal.discountAvailabilityErrors;
  return undefined;
};

/** The error that an action throws: its own class if the sales API refused, else the original. */
export const translateApiError = <Code extends number>(
  failure: unknown,
  ActionError: new (
    code: Code | GenericErrorCode,
    description: string,
    data?: unknown,
  ) => DomainError,
  /** The app's code for each code of the sales API. */
  codes: Readonly<Record<number, Code | undefined>>,
): unknown =>
  failure instanceof UlkapiError
    ? new ActionError(
        codes[failure.errorCode] ?? GenericErrorCode.UnknownError,
        failure.message,
        getErrorData(failure),
      )
    : failure;
