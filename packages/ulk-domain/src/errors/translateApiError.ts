import { UlkapiError } from "../sales-api/contract/errors/apiErrorFamily.ts";
import {
  AddVoucherError,
  SetItemsError,
  SetShowtimeError,
} from "../sales-api/contract/errors/orders.ts";
import { GenericErrorCode } from "./DomainError.ts";
import type { DomainError } from "./DomainError.ts";

const dataOf = (refusal: UlkapiError) => {
  if (refusal instanceof AddVoucherError) return refusal.filmUnavailableDateTimeRange;
  if (refusal instanceof SetShowtimeError) return refusal.discountAvailabilityErrors;
  if (refusal instanceof SetItemsError) return refusal.itemAvailabilityErrors;
  return undefined;
};

/** The error for an action to fail with: its own for a refusal of the sales API, else the failure. */
export const translateApiError = <Code extends number>(
  failure: unknown,
  ErrorOfAction: new (
    code: Code | GenericErrorCode,
    description: string,
    data?: unknown,
  ) => DomainError,
  /** The action's table: what the codes of its call mean to the app. */
  codes: Readonly<Record<number, Code | undefined>>,
): unknown =>
  failure instanceof UlkapiError
    ? new ErrorOfAction(
        codes[failure.errorCode] ?? GenericErrorCode.UnknownError,
        failure.message,
        dataOf(failure),
      )
    : failure;
