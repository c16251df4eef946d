import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { createMemoryStorage } from "./browserStorage.ts";

const minutes = 60_000;
const serverStart = Date.parse("2026-03-01T18:00:00Z");

// Each test starts the page anew; what an earlier page of the session has stored stays.
const openPage = async () => {
  vi.resetModules();
  return import("./now.ts");
};

/** The server's clock shows whole seconds; the phone's is off by a fixed time. */
const ask = (
  { now, followServerClock }: Awaited<ReturnType<typeof openPage>>,
  phoneIsAheadBy: number,
  { waited = 200, writtenAfter = 100 } = {},
) => {
  vi.setSystemTime(serverStart + phoneIsAheadBy);
  const sentAt = now();
  vi.setSystemTime(serverStart + phoneIsAheadBy + waited);
  followServerClock(new Date(serverStart + writtenAfter).toUTCString(), sentAt, now());
  return now() - (serverStart + waited);
};

beforeEach(() => vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it.each([
  { phone: "right", ahead: 0, off: 0 },
  { phone: "20 seconds fast", ahead: 20_000, off: 20_000 },
  { phone: "10 minutes fast", ahead: 10 * minutes, off: 0 },
  { phone: "a day slow", ahead: -1440 * minutes, off: 0 },
])("a phone that is $phone ends up $off ms off", async ({ ahead, off }) => {
  const difference = ask(await openPage(), ahead);
  expect(Math.abs(difference - off)).toBeLessThan(1000);
});

it("believes a phone whose answers take a minute", async () => {
  expect(ask(await openPage(), 0, { waited: 70_000, writtenAfter: 0 })).toBe(0);
});

it("ends the correction once the phone's clock is set right", async () => {
  const page = await openPage();
  ask(page, 10 * minutes);
  expect(ask(page, 0)).toBe(0);
});

it.each([
  { clock: "fast", ahead: 10 * minutes },
  { clock: "slow", ahead: -10 * minutes },
])("corrects a $clock clock once for two answers at a time", async ({ ahead }) => {
  const { now, followServerClock } = await openPage();
  const date = new Date(serverStart).toUTCString();
  vi.setSystemTime(serverStart + ahead);
  const sentAt = now();
  vi.setSystemTime(serverStart + ahead + 200);
  followServerClock(date, sentAt, now());
  followServerClock(date, sentAt, now());
  expect(Math.abs(now() - serverStart)).toBeLessThan(1000);
});

it("changes nothing without a readable time", async () => {
  const { now, followServerClock } = await openPage();
  followServerClock(null, 0, 0);
  followServerClock("soon", 0, 0);
  expect(now()).toBe(Date.now());
});

it("keeps the correction over a reload of the page", async () => {
  vi.stubGlobal("window", { sessionStorage: createMemoryStorage() });
  ask(await openPage(), 10 * minutes);
  const { hasPassed } = await openPage();
  const orderExpiry = new Date(serverStart + 5 * minutes).toISOString();
  expect(hasPassed(orderExpiry)).toBe(false);
});
