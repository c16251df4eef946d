/*
 * Checks how far the date of one response moves the app's clock, which starts each case at `time`.
 * The correction outlives a case because `now()` keeps it, so each case first resets it with a
 * response dated `time`.
 */
import { afterEach, expect, it, vi } from "vitest";
import { now } from "../records/now.ts";
import { followDateHeader } from "./followDateHeader.ts";

const hour = 3_600_000;
const time = Date.parse("2026-03-01T18:00:00Z");
const anHourAgo = { date: new Date(time - hour).toUTCString() };
const inAnHour = { date: new Date(time + hour).toUTCString() };

afterEach(() => vi.useRealTimers());

// In the case that moves by 2, the date is 19:00 and the age 3600 seconds, so the server's clock
// shows at least 20:00, two hours after 18:00.
it.each([
  { response: "a fresh response", headers: anHourAgo, status: 200, moves: -1 },
  { response: "a cached response with its age", headers: { ...anHourAgo, age: "3600" }, moves: 0 },
  {
    response: "a response that may be cached",
    headers: { ...anHourAgo, "cache-control": "max-age=9" },
    moves: 0,
  },
  {
    response: "a later response that was cached for an hour",
    headers: { ...inAnHour, age: "3600" },
    moves: 2,
  },
  { response: "an error", headers: anHourAgo, status: 502, moves: 0 },
  {
    response: "a hotel's web page",
    headers: { ...anHourAgo, "content-type": "text/html" },
    moves: 0,
  },
])("$response moves the clock by $moves hours", ({ headers, status = 200, moves }) => {
  vi.useFakeTimers({ now: time });
  // Ends the correction of the previous case.
  followDateHeader(new Response(null, { headers: { date: new Date(time).toUTCString() } }), 0, 0);
  // Sent and received at the same moment, so no travel time blurs the result.
  followDateHeader(new Response(null, { headers: new Headers(headers), status }), time, time);
  expect((now() - time) / hour).toBe(moves);
});
