/*
 * Checks how a refusal by the sales API turns into the error class of the action that failed. Each
 * test hands translateApiError a failure, the class to create and a table of codes, then looks at
 * the class, code, message and data of the result.
 */
import { expect, it } from "vitest";
import { HttpError } from "../http/HttpError.ts";
import { SignInError } from "../sales-api/contract/errors/members.ts";
import { AddVoucherError } from "../sales-api/contract/errors/orders.ts";
import { DomainError } from "./DomainError.ts";
import { MemberError, MemberErrorCode } from "./MemberError.ts";
import { OrderError, OrderErrorCode } from "./OrderError.ts";
import { translateApiError } from "./translateApiError.ts";

const filmUnavailableDateTimeRange = { startsAt: "2026-03-01T00:00:00+13:00" };

it.each([
  {
    failure: new AddVoucherError(12010, { filmUnavailableDateTimeRange }),
    code: OrderErrorCode.TicketVoucherInvalidForFilm,
    data: filmUnavailableDateTimeRange,
  },
  { failure: new AddVoucherError(12004), code: 10000, data: undefined },
])("an order action fails with $code for $failure.message", ({ failure, code, data }) => {
  // Only 12010 is in the table. 12004 finds nothing there and falls back to
  // GenericErrorCode.UnknownError, which the second case expects as 10000.
  const codes = { 12010: OrderErrorCode.TicketVoucherInvalidForFilm };
  const error = translateApiError(failure, OrderError, codes);
  expect(error).toBeInstanceOf(OrderError);
  expect(error).toBeInstanceOf(DomainError);
  expect(error).not.toBeInstanceOf(MemberError);
  const { message } = failure;
  expect(error).toMatchObject({ errorCode: code, message, errorCodeDescription: message });
  expect(error).toHaveProperty("errorData", data);
});

it("a member action fails with its own code, and keeps any other error", () => {
  const codes = { 32000: MemberErrorCode.MemberLocked };
  const error = translateApiError(new SignInError(32000), MemberError, codes);
  expect(error).toMatchObject({ name: "MemberError", errorCode: 30033 });
  // Not a refusal by the sales API, so the very same object must come back, not a copy or a
  // MemberError around it.
  const failure = new HttpError(new Response(null, { status: 500 }));
  expect(translateApiError(failure, MemberError, codes)).toBe(failure);
});
