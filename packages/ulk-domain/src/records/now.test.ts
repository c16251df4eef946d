/*
 * Measures how far now() is from the server's time after it has learned from a response or a
 * token, on phones whose clocks are off by various amounts. Fake timers stand for the phone's
 * clock, and each test imports the module anew, so that only stored values pass from one page to
 * the next.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { createMemoryStorage } from "./browserStorage.ts";

const minutes = 60_000;
const serverStart = Date.parse("2026-03-01T18:00:00Z");

// Each test opens a new page, which finds what an earlier one has stored.
const openPage = async () => {
  // Without this, the import would return the module already loaded, with the state an earlier
  // test left in it.
  vi.resetModules();
  return import("./now.ts");
};

/** The server's clock shows whole seconds; the phone's is off by a fixed time. */
const receiveResponse = (
  { now, followTimeOfResponse }: Awaited<ReturnType<typeof openPage>>,
  phoneIsAheadBy: number,
  { waited = 200, writtenAfter = 100 } = {},
) => {
  vi.setSystemTime(serverStart + phoneIsAheadBy);
  // Read through now(), so it includes a correction that is already in force.
  const sentAt = now();
  vi.setSystemTime(serverStart + phoneIsAheadBy + waited);
  // The text drops the milliseconds: 100 ms after the start is written as the start itself. This
  // is why corrected clocks are compared with a tolerance of a second.
  const date = new Date(serverStart + writtenAfter).toUTCString();
  followTimeOfResponse(Date.parse(date), sentAt, now());
  // Positive if now() is ahead of the server: an uncorrected phone 20 seconds fast gives 20,000.
  return now() - (serverStart + waited);
};

beforeEach(() => vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

// A deviation of 20 seconds is left alone, while 10 minutes are corrected.
it.each([
  { phone: "right", ahead: 0, off: 0 },
  { phone: "20 seconds fast", ahead: 20_000, off: 20_000 },
  { phone: "10 minutes fast", ahead: 10 * minutes, off: 0 },
  { phone: "a day slow", ahead: -1440 * minutes, off: 0 },
])("a phone that is $phone ends up $off ms off", async ({ ahead, off }) => {
  const difference = receiveResponse(await openPage(), ahead);
  expect(Math.abs(difference - off)).toBeLessThan(1000);
});

// The date is 70 seconds old on arrival, which must not be taken for a fast clock. Exactly 0 shows
// that nothing was adjusted.
it("doesn't correct a phone whose responses take a minute", async () => {
  expect(receiveResponse(await openPage(), 0, { waited: 70_000, writtenAfter: 0 })).toBe(0);
});

it("ends the correction once the phone's clock is right", async () => {
  const page = await openPage();
  receiveResponse(page, 10 * minutes);
  // Exactly 0 again, as a remaining correction would show at least the rounding of the date.
  expect(receiveResponse(page, 0)).toBe(0);
});

it.each([
  { clock: "fast", ahead: 10 * minutes },
  { clock: "slow", ahead: -10 * minutes },
])("corrects a $clock clock once for two responses at the same time", async ({ ahead }) => {
  const { now, followTimeOfResponse } = await openPage();
  vi.setSystemTime(serverStart + ahead);
  const sentAt = now();
  vi.setSystemTime(serverStart + ahead + 200);
  followTimeOfResponse(serverStart, sentAt, now());
  // The sending time was read before the first call and this now() after it, so a correction may
  // lie between the two.
  followTimeOfResponse(serverStart, sentAt, now());
  expect(Math.abs(now() - serverStart)).toBeLessThan(1000);
});

it.each([
  { phone: "20 minutes fast", ahead: 20 * minutes, off: 20 * minutes },
  { phone: "two hours fast", ahead: 120 * minutes, off: -10 * minutes },
  { phone: "two hours slow", ahead: -120 * minutes, off: -10 * minutes },
])(
  "with a token issued 10 minutes ago, a phone that is $phone ends up $off ms off",
  async (row) => {
    const { now, followServerClock } = await openPage();
    vi.setSystemTime(serverStart + row.ahead);
    // The token covers 10 minutes ago to 50 minutes ahead. A phone 20 minutes fast is within that
    // span and stays as it is; one two hours off is outside and is set to the time of issue, 10
    // minutes behind.
    followServerClock(serverStart - 10 * minutes, serverStart + 50 * minutes);
    expect(now() - serverStart).toBe(row.off);
  },
);

it("changes nothing without a readable time", async () => {
  const { now, followServerClock, followTimeOfResponse } = await openPage();
  followTimeOfResponse(Date.parse("soon"), 0, 0);
  followServerClock(NaN, NaN);
  expect(now()).toBe(Date.now());
});

it.each([
  { phone: "is still fast", ahead: 10 * minutes, aheadLater: 10 * minutes },
  { phone: "is still slow", ahead: -1440 * minutes, aheadLater: -1440 * minutes },
  { phone: "was slow and is right", ahead: -1440 * minutes, aheadLater: 0 },
])("starts again with the right time on a phone that $phone", async (row) => {
  // Both pages opened below share this storage.
  vi.stubGlobal("window", { localStorage: createMemoryStorage() });
  receiveResponse(await openPage(), row.ahead);
  const later = serverStart + 60 * minutes;
  vi.setSystemTime(later + row.aheadLater);
  // This page receives no response, so it has only the stored values and the phone's clock to go
  // by.
  const { now } = await openPage();
  expect(Math.abs(now() - later)).toBeLessThan(1000);
});
