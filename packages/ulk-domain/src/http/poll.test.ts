import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { createHttpClient } from "./createHttpClient.ts";
import { poll } from "./poll.ts";
import type { PollingConfiguration } from "./poll.ts";
import { TimeoutError } from "./withTimeout.ts";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

type Answer = () => Promise<Response>;
const says =
  (status: string, delay = 0): Answer =>
  () =>
    new Promise((resolve) => setTimeout(() => resolve(Response.json({ status })), delay));
const noNetwork: Answer = () => Promise.reject(new TypeError("Load failed"));
const breaksOff: Answer = async () =>
  new Response(new ReadableStream({ start: (body) => body.error(new TypeError("Load failed")) }));

const isSettled: PollingConfiguration["predicate"] = async (answer) => {
  const { status } = (await answer.clone().json()) as { status: string };
  if (status === "Lost") throw new Error("No such payment");
  return status !== "Pending";
};

/** Polls a payment whose server gives the answers in turn, the last one for ever. */
const pollPayment = async (
  answers: Answer[],
  configuration: Partial<PollingConfiguration> = {},
) => {
  const askedAt: number[] = [];
  const start = performance.now();
  vi.spyOn(globalThis, "fetch").mockImplementation(() => {
    askedAt.push(Math.round(performance.now() - start));
    return answers[Math.min(askedAt.length, answers.length) - 1]!();
  });
  const result = createHttpClient()
    .get("payment", {
      requestTimeoutInMilliseconds: 10_000,
      pollingConfiguration: { predicate: isSettled, exponentialWaitTime: true, ...configuration },
    })
    .catch((error: unknown) => error);
  await vi.runAllTimersAsync();
  return { result: await result, askedAt };
};

it.each([
  {
    title: "at growing distances until the answer is final",
    answers: [...Array<Answer>(6).fill(says("Pending")), says("Paid")],
    askedAt: [0, 250, 750, 1750, 3750, 7750, 11750],
    result: { status: "Paid" },
  },
  {
    title: "again after failures of the network and after a time-out",
    answers: [noNetwork, breaksOff, says("Paid", 20_000), says("Paid")],
    askedAt: [0, 250, 750, 11_750],
    result: { status: "Paid" },
  },
  {
    title: "no more once the predicate fails",
    answers: [says("Pending"), says("Lost")],
    askedAt: [0, 250],
    result: new Error("No such payment"),
  },
  {
    title: "at even distances, the last time when the time is over",
    answers: [says("Pending")],
    configuration: {
      exponentialWaitTime: false,
      waitTimeInMilliseconds: 2000,
      cumulativeRequestsTimeoutInMilliseconds: 5000,
    },
    askedAt: [0, 2000, 4000, 5000],
    result: expect.any(TimeoutError),
  },
  {
    title: "once more after a sleep longer than the whole limit",
    answers: [says("Pending", 9000), says("Paid")],
    configuration: { cumulativeRequestsTimeoutInMilliseconds: 5000 },
    askedAt: [0, 9000],
    result: { status: "Paid" },
  },
])("asks $title", async ({ answers, configuration, askedAt, result }) => {
  expect(await pollPayment(answers, configuration)).toEqual({ askedAt, result });
});

it("keeps asking for two minutes unless told otherwise", async () => {
  const { result, askedAt } = await pollPayment([says("Pending")]);
  expect(result).toBeInstanceOf(TimeoutError);
  expect(askedAt.at(-1)).toBe(120_000);
});

it("waits for anything that can be asked, within the time given", async () => {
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
