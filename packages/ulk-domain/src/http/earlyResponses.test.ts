/*
 * Checks which early responses the client takes over from the global `earlyRequests`, and that a
 * second request for the same URL goes to `fetch`. "early" and "late" tell the two sources apart.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { createHttpClient } from "./createHttpClient.ts";
import { startRetry } from "./retries.ts";

beforeEach(() => void vi.useFakeTimers({ toFake: ["Date"] }));
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const url = "https://chain.test/films";
const refused = Promise.reject(new TypeError("No network"));
// Marks the rejection as handled, as it exists before a case waits for it.
refused.catch(() => {});

// The retry case must stay last: `startRetry` raises a count that nothing lowers, so later cases
// would get "late".
it.each([
  { request: "one that succeeded", response: Response.json("early"), age: 100, got: "early" },
  { request: "one that failed", response: refused, age: 100, got: "late" },
  { request: "one sent long ago", response: Response.json("early"), age: 70_000, got: "late" },
  {
    request: "one from before a retry",
    response: Response.json("early"),
    age: 100,
    got: "late",
    prepare: startRetry,
  },
])("uses the response to $request once, or sends a new request", async (early) => {
  const { response, age, got, prepare } = early;
  prepare?.();
  const sentAt = Date.now() - age;
  vi.stubGlobal("earlyRequests", { [url]: { sentAt, response: Promise.resolve(response) } });
  vi.stubGlobal("fetch", async () => Response.json("late"));
  const sentTimes: number[] = [];
  const { get } = createHttpClient({ onResponse: (_response, time) => sentTimes.push(time) });
  expect([await get(url), await get(url)]).toEqual([got, "late"]);
  expect(sentTimes[0] === sentAt).toBe(got === "early");
});
