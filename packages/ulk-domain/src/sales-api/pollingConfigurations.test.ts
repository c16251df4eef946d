/*
 * Feeds single responses to the polling predicates, without a server, to see which of them end the
 * polling, continue it or make it fail.
 */
import { expect, it } from "vitest";
import { untilJourneyReady, untilLinkOpened, untilSettled } from "./pollingConfigurations.ts";

/**
 * The body is null because a Response with status 204 can't be constructed with one.
 */
const empty = (status: number) => new Response(null, { status });

// A result of true ends the polling, false continues it, and a text is the message of the error
// thrown. The same 404 fails for "ready" but continues for "readyByReference", which expects it.
it.each([
  { until: "settled", response: Response.json({ status: "Pending" }), result: false },
  { until: "settled", response: Response.json({ status: "Declined" }), result: true },
  { until: "settled", response: empty(204), result: true },
  { until: "settled", response: empty(503), result: false },
  { until: "settled", response: empty(400), result: "HTTP 400" },
  { until: "ready", response: Response.json({}), result: true },
  { until: "ready", response: empty(202), result: false },
  { until: "ready", response: empty(404), result: "HTTP 404" },
  { until: "readyByReference", response: empty(404), result: false },
  { until: "opened", response: empty(204), result: true },
  { until: "opened", response: empty(202), result: false },
  { until: "opened", response: empty(599), result: false },
  { until: "opened", response: empty(200), result: "HTTP 200" },
] as const)(
  "polls until $until: $response.status ends that: $result",
  async ({ until, response, result }) => {
    const { predicate } = {
      settled: untilSettled,
      ready: untilJourneyReady(),
      readyByReference: untilJourneyReady(404),
      opened: untilLinkOpened(2000),
    }[until];
    // Some predicates throw directly instead of returning a rejected promise; the async wrapper
    // turns both into a rejection.
    const evaluate = async () => predicate(response);
    expect(await evaluate().catch((error: Error) => error.message)).toBe(result);
    // The caller still has to read it.
    expect(response.bodyUsed).toBe(false);
  },
);

it("waits a minute for a link by default", () => {
  expect([untilLinkOpened(2000), untilLinkOpened(2000, 5000)]).toMatchObject([
    { waitTimeInMilliseconds: 2000, cumulativeRequestsTimeoutInMilliseconds: 60_000 },
    { cumulativeRequestsTimeoutInMilliseconds: 5000 },
  ]);
});
