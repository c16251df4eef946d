/*
 * Follows one token through its hour of life on a fake clock: fresh, stale, expired or never
 * valid. The arguments of the `requestToken` mock tell how often the host app was asked, and
 * whether the last token was still usable at that moment.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { createAuthTokenProvider } from "./createAuthTokenProvider.ts";
import { isTokenStale } from "../sales-api/tokenTimes.ts";

const today = (time: string) => Date.parse(`2026-03-01T${time}Z`);
/**
 * Only the middle part matters here: it holds the times in seconds, whereas `Date.parse` gives
 * milliseconds. The signature is left empty.
 */
const tokenOf = (issued: string, expires: string) =>
  `e30.${btoa(JSON.stringify({ iat: today(issued) / 1000, exp: today(expires) / 1000 }))}.`;
const token = tokenOf("10:00:00", "11:00:00");

beforeEach(() => vi.useFakeTimers({ now: today("10:00:00") }));
afterEach(() => vi.useRealTimers());

// Nine tenths of 60 minutes are 54. At exactly 10:54 the token still counts as fresh, a
// millisecond later it is stale.
it.each([
  { time: "10:54:00.000", isStale: false },
  { time: "10:54:00.001", isStale: true },
])("is stale at $time: $isStale", ({ time, isStale }) => {
  vi.setSystemTime(today(time));
  expect(isTokenStale(token)).toBe(isStale);
});

it("requests one token for all callers, and another only when it gets old", async () => {
  const requestToken = vi.fn(async (_isLastTokenValid?: boolean) => token);
  const getToken = createAuthTokenProvider(requestToken);
  // `Array.from` passes undefined as the first argument, so no call reports a refused token.
  const tenCalls = () => Promise.all(Array.from({ length: 10 }, getToken));
  expect(new Set(await tenCalls())).toEqual(new Set([token]));
  await tenCalls();
  expect(requestToken.mock.calls).toEqual([[false]]);

  vi.setSystemTime(today("10:55:00"));
  const next = tokenOf("10:55:00", "11:55:00");
  requestToken.mockResolvedValueOnce(next);
  expect(new Set(await tenCalls())).toEqual(new Set([next]));
  // At 10:55 the old token is stale but valid until 11:00, hence true. One request serves all ten
  // callers.
  expect(requestToken.mock.calls).toEqual([[false], [true]]);
});

it("goes on with the last token until it expires, if it can't be renewed", async () => {
  const requestToken = vi.fn(async (_isLastTokenValid?: boolean) => token);
  const getToken = createAuthTokenProvider(requestToken);
  await getToken();
  requestToken.mockRejectedValue(new TypeError("Load failed"));
  // The failure at 10:55:00 pauses renewal for 30 seconds: 10:55:29 makes no request, 10:55:30
  // tries again. Hence two calls with true for three times.
  for (const time of ["10:55:00", "10:55:29", "10:55:30"]) {
    vi.setSystemTime(today(time));
    expect(await getToken()).toBe(token);
  }
  vi.setSystemTime(today("11:00:01"));
  await expect(getToken()).rejects.toThrow("Load failed");
  expect(requestToken.mock.calls).toEqual([[false], [true], [true], [false]]);
});

it("rejects all callers for an invalid token, and doesn't cache it", async () => {
  const requestToken = vi
    .fn(async () => token)
    .mockResolvedValueOnce("<title>Hotel Sandholm</title>");
  const getToken = createAuthTokenProvider(requestToken);
  const failure = {
    status: "rejected",
    reason: new Error("Failed to decode and parse JWT token."),
  };
  // Both callers share one request and its failure. Nothing was cached and no pause began, so the
  // next call asks again at once.
  expect(await Promise.allSettled([getToken(), getToken()])).toEqual([failure, failure]);
  expect(await getToken()).toBe(token);
  expect(requestToken).toHaveBeenCalledTimes(2);
});
