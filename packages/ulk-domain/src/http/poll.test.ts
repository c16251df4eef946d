/*
 * Checks when polling sends its requests and how it ends, both through the client and by calling
 * `poll` and `retry` directly. Fake timers drive the waits, so minutes pass at once and the times
 * of sending can be compared exactly. `pollPayment` records these times in its mock of `fetch` and
 * returns them with the result or the error.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { createHttpClient } from "./createHttpClient.ts";
import { poll, retry } from "./poll.ts";
import type { PollingConfiguration } from "./poll.ts";
import { TimeoutError } from "./withTimeout.ts";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

type MockResponse = () => Promise<Response>;
const respondWith =
  (status: string, delay = 0): MockResponse =>
  () =>
    new Promise((resolve) => setTimeout(() => resolve(Response.json({ status })), delay));
const noNetwork: MockResponse = () => Promise.reject(new TypeError("Load failed"));
/**
 * The headers arrive, but reading the body fails. This is retried only because `sendRequest` reads
 * a copy of the body within the attempt.
 */
const loseConnection: MockResponse = async () =>
  new Response(new ReadableStream({ start: (body) => body.error(new TypeError("Load failed")) }));

/**
 * Reads a clone, as the client parses the body of the final response afterwards. An error thrown
 * here ends the polling, since `poll` catches only failures of the request itself.
 */
const isSettled: PollingConfiguration["predicate"] = async (response) => {
  const { status } = (await response.clone().json()) as { status: string };
  if (status === "Lost") throw new Error("No such payment");
  return status !== "Pending";
};

/** Polls a payment whose server sends these responses in turn, then repeats the last. */
const pollPayment = async (
  responses: MockResponse[],
  configuration: Partial<PollingConfiguration> = {},
) => {
  const sentAt: number[] = [];
  const start = performance.now();
  vi.spyOn(globalThis, "fetch").mockImplementation(() => {
    sentAt.push(Math.round(performance.now() - start));
    // The time was pushed before, so the length is the number of this request, counted from 1.
    return responses[Math.min(sentAt.length, responses.length) - 1]!();
  });
  const result = createHttpClient()
    .get("payment", {
      requestTimeoutInMilliseconds: 10_000,
      pollingConfiguration: { predicate: isSettled, exponentialWaitTime: true, ...configuration },
    })
    .catch((error: unknown) => error);
  await vi.runAllTimersAsync();
  return { result: await result, sentAt };
};

// The waits double from 250 to 4000 ms. In the second case the third request starts at 750, times
// out after 10,000 and is followed by a wait of 1000, which gives 11,750. At fixed intervals, the
// last wait is cut from 2000 to 1000 to end at the limit of 5000.
it.each([
  {
    title: "at growing intervals until the response is final",
    responses: [...Array<MockResponse>(6).fill(respondWith("Pending")), respondWith("Paid")],
    sentAt: [0, 250, 750, 1750, 3750, 7750, 11750],
    result: { status: "Paid" },
  },
  {
    title: "again after network failures and a timeout",
    responses: [noNetwork, loseConnection, respondWith("Paid", 20_000), respondWith("Paid")],
    sentAt: [0, 250, 750, 11_750],
    result: { status: "Paid" },
  },
  {
    title: "no more once the predicate fails",
    responses: [respondWith("Pending"), respondWith("Lost")],
    sentAt: [0, 250],
    result: new Error("No such payment"),
  },
  {
    title: "at fixed intervals, the last time at the time limit",
    responses: [respondWith("Pending")],
    configuration: {
      exponentialWaitTime: false,
      waitTimeInMilliseconds: 2000,
      cumulativeRequestsTimeoutInMilliseconds: 5000,
    },
    sentAt: [0, 2000, 4000, 5000],
    result: expect.any(TimeoutError),
  },
  {
    title: "once more when the phone slept past the time limit",
    responses: [respondWith("Pending", 9000), respondWith("Paid")],
    configuration: { cumulativeRequestsTimeoutInMilliseconds: 5000 },
    sentAt: [0, 9000],
    result: { status: "Paid" },
  },
])("polls $title", async ({ responses, configuration, sentAt, result }) => {
  expect(await pollPayment(responses, configuration)).toEqual({ sentAt, result });
});

// The limit comes from `sendRequest`; `poll` alone would use the timeout of a single request, here
// 10 seconds.
it("polls for two minutes by default", async () => {
  const { result, sentAt } = await pollPayment([respondWith("Pending")]);
  expect(result).toBeInstanceOf(TimeoutError);
  expect(sentAt.at(-1)).toBe(120_000);
});

// The state changes after 300 ms, within the first limit but after the second.
it("polls any function, within a time limit", async () => {
  let state = "Pending";
  setTimeout(() => (state = "Success"), 300);
  const configuration = {
    predicate: (current: string) => current !== "Pending",
    exponentialWaitTime: false,
    waitTimeInMilliseconds: 50,
  };
  const results = Promise.allSettled([
    poll(() => state, configuration, 1000),
    poll(() => state, configuration, 200),
  ]);
  await vi.runAllTimersAsync();
  expect(await results).toMatchObject([{ value: "Success" }, { reason: new TimeoutError() }]);
});

// Attempts start at 0, 250, 750 and 1000 ms: the third wait would be 1000 but is cut to the 250
// that remain.
it("retries within a time limit, and fails as the last attempt did", async () => {
  const send = vi.fn(async () => Promise.reject(new TypeError(`Lost ${send.mock.calls.length}`)));
  const result = retry(send, 1000).catch(String);
  await vi.runAllTimersAsync();
  expect(await result).toBe("TypeError: Lost 4");
});
