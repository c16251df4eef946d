import { HttpError } from "../../../http/HttpError.ts";
import type { DiscountAvailabilityError } from "../discounts.ts";
import type { ItemAvailabilityError } from "../items.ts";
import type { DateTimeRange } from "../shared.ts";

/** The body of a refusal. Fields other than the code depend on the operation. */
export interface ApiErrorPayload {
  errorCode: number;
  filmUnavailableDateTimeRange?: DateTimeRange;
  itemAvailabilityErrors?: ItemAvailabilityError[];
  discountAvailabilityErrors?: DiscountAvailabilityError[];
  thirdPartyMemberSchemeResponseMessage?: string;
}

export const getHttpStatus = (failure: unknown): number | undefined =>
  failure instanceof HttpError ? failure.statusCode : undefined;

/** Whether a failed response has content that isn't JSON, which the server itself never sends. */
export const isWebPage = async (failure: unknown) =>
  failure instanceof HttpError && !failure.isJson && (await failure.body()) !== "";

/** The body of the server's refusal, or undefined for any other failure. */
export const readApiErrorPayload = async (
  failure: unknown,
): Promise<Partial<ApiErrorPayload> | undefined> => {
  const isRefusal =
    failure instanceof HttpError && failure.statusCode >= 400 && failure.statusCode < 500;
  // A proxy's page comes as a text, which has none of the fields.
  return isRefusal ? ((await failure.body()) as Partial<ApiErrorPayload>) : undefined;
};

export const readApiErrorCode = async (failure: unknown): Promise<number | undefined> =>
  (await readApiErrorPayload(failure))?.errorCode;
