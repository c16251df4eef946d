import { afterEach, expect, it, vi } from "vitest";
import { now } from "../records/now.ts";
import { followDateHeader } from "./followDateHeader.ts";

const hour = 3_600_000;
const time = Date.parse("2026-03-01T18:00:00Z");
const anHourAgo = { date: new Date(time - hour).toUTCString() };
const inAnHour = { date: new Date(time + hour).toUTCString() };

afterEach(() => vi.useRealTimers());

it.each([
  { answer: "a fresh one", headers: anHourAgo, status: 200, moves: -1 },
  { answer: "one that a cache gives its age", headers: { ...anHourAgo, age: "3600" }, moves: 0 },
  {
    answer: "one that may be old",
    headers: { ...anHourAgo, "cache-control": "max-age=9" },
    moves: 0,
  },
  {
    answer: "one that a cache has had for an hour, of a later time",
    headers: { ...inAnHour, age: "3600" },
    moves: 2,
  },
  { answer: "an error", headers: anHourAgo, status: 502, moves: 0 },
  {
    answer: "a hotel's web page",
    headers: { ...anHourAgo, "content-type": "text/html" },
    moves: 0,
  },
])("$answer moves the clock by $moves hours", ({ headers, status = 200, moves }) => {
  vi.useFakeTimers({ now: time });
  // Puts the clock right after the case before.
  followDateHeader(new Response(null, { headers: { date: new Date(time).toUTCString() } }), 0, 0);
  followDateHeader(new Response(null, { headers: new Headers(headers), status }), time, time);
  expect((now() - time) / hour).toBe(moves);
});
