/*
 * Checks how a failed request turns into a typed error: which class, code and extra fields come
 * out of a given status and body, and when the failure is handed back untouched. The cases are
 * tables run through the static `from` of a family, with real Response objects wrapped in
 * HttpError, so no server is needed. Sign-in has tables of its own, as its result depends on the
 * grant type too.
 */
import { expect, it } from "vitest";
import { HttpError } from "../../../http/HttpError.ts";
import { CodedError, UlkapiError } from "./apiErrorFamily.ts";
import { CreateMemberError, SignInError, ValidateEmailAvailabilityError } from "./members.ts";
import { AddVoucherError, SetItemsError } from "./orders.ts";
import { SeatAvailabilityError, SeatLayoutError } from "./seats.ts";

/**
 * A string is sent as plain text and anything else as JSON, so a case picks the kind of body by
 * its type. A null body becomes the JSON text null, not an empty response.
 */
const refusal = (status: number, body: unknown = {}) =>
  new HttpError(
    typeof body === "string" ? new Response(body, { status }) : Response.json(body, { status }),
  );

/**
 * Used in the response as well as in the expected error, to show that the list arrives unaltered.
 */
const itemAvailabilityErrors = [
  { itemId: "1", status: "SoldOutIndefinitely" },
  { itemId: "2", status: "InvalidQuantity", availableQuantity: 1 },
];

// The seat and email rows send no code: 404 alone gives 12001 for the layout, and 400 alone gives
// 12002 for availability. The null range in the voucher row must come out as undefined.
it.each([
  {
    family: CreateMemberError,
    failure: refusal(400, { errorCode: 14003 }),
    error: {
      name: "CreateMemberError",
      errorCode: 14003,
      message: "Failed to create member. API error code 14003: EmailAlreadyRegistered",
    },
  },
  {
    family: SetItemsError,
    failure: refusal(409, { errorCode: 18111, itemAvailabilityErrors }),
    error: { errorCode: 18111, itemAvailabilityErrors },
  },
  {
    family: AddVoucherError,
    failure: refusal(409, { errorCode: 12010, filmUnavailableDateTimeRange: null }),
    error: { errorCode: 12010, filmUnavailableDateTimeRange: undefined },
  },
  { family: SeatLayoutError, failure: refusal(404, "Gone"), error: { errorCode: 12001 } },
  { family: SeatAvailabilityError, failure: refusal(400), error: { errorCode: 12002 } },
  { family: ValidateEmailAvailabilityError, failure: refusal(400), error: { errorCode: 30009 } },
])("creates $error from the response", async ({ family, failure, error }) => {
  const made = await family.from(failure);
  expect(made).toMatchObject(error);
  for (const base of [family, UlkapiError, CodedError, Error]) expect(made).toBeInstanceOf(base);
});

// 12005 belongs to RemoveVoucherError, 12004 is known but arrives with status 500, and 410 isn't
// in the status table of SeatLayoutError.
it.each([
  { what: "a code of another family", failure: refusal(400, { errorCode: 12005 }) },
  { what: "a text", failure: refusal(400, "errorCode 12004") },
  { what: "a body of null", failure: refusal(400, null) },
  { what: "a server's fault", failure: refusal(500, { errorCode: 12004 }) },
  { what: "a network failure", failure: new TypeError("Load failed") },
  { what: "a status without a code", failure: refusal(410), family: SeatLayoutError },
])("returns $what unchanged", async ({ failure, family = AddVoucherError }) => {
  // Compares identity, since SignInError.from relies on getting the very same object back.
  expect(await family.from(failure)).toBe(failure);
});

// 14003 is a code of CreateMemberError, so sign-in falls back to 100. With 403 the 32000 in the
// body has no effect.
it.each([
  { status: 400, errorCode: 32000, grantType: "password", result: { errorCode: 32000 } },
  { status: 400, errorCode: 14003, grantType: "password", result: { errorCode: 100 } },
  { status: 400, grantType: "password", result: { errorCode: 100 } },
  { status: 400, errorCode: 101, grantType: "refresh_token", result: { errorCode: 101 } },
  { status: 400, grantType: "refresh_token", result: { errorCode: 100 } },
  { status: 401, grantType: "refresh_token", result: { errorCode: 101 } },
  { status: 401, grantType: "password", result: { statusCode: 401 } },
  { status: 403, errorCode: 32000, grantType: "password", result: { statusCode: 403 } },
] as const)("returns $result for a $grantType sign-in with status $status", async (row) => {
  const { status, grantType, result } = row;
  const failure = refusal(status, "errorCode" in row ? { errorCode: row.errorCode } : {});
  expect(await SignInError.from(failure, grantType)).toMatchObject(result);
});

// Only the HTML page leaves the failure as it was. JSON, even a bare string, and an empty body
// count as the server's own answer.
it.each([
  { type: "text/html", body: "<h1>Hotel Sandholm</h1>", result: { statusCode: 401 } },
  { type: "application/problem+json", body: '{"status":401}', result: { errorCode: 101 } },
  { type: "application/json", body: '"Sign in again."', result: { errorCode: 101 } },
  { type: "application/json", body: "", result: { errorCode: 101 } },
])("returns $result for a renewal refused with '$body'", async ({ type, body, result }) => {
  // Built by hand because the content type matters here, and `refusal` doesn't let a case choose
  // it.
  const response = new Response(body, { status: 401, headers: { "content-type": type } });
  expect(await SignInError.from(new HttpError(response), "refresh_token")).toMatchObject(result);
});
