import { expect, it } from "vitest";
import { untilJourneyReady, untilLinkOpened, untilSettled } from "./pollingConfigurations.ts";

const empty = (status: number) => new Response(null, { status });

it.each([
  { until: "settled", answer: Response.json({ status: "Pending" }), result: false },
  { until: "settled", answer: Response.json({ status: "Declined" }), result: true },
  { until: "settled", answer: empty(204), result: true },
  { until: "settled", answer: empty(503), result: false },
  { until: "settled", answer: empty(400), result: "HTTP 400" },
  { until: "ready", answer: Response.json({}), result: true },
  { until: "ready", answer: empty(202), result: false },
  { until: "ready", answer: empty(404), result: "HTTP 404" },
  { until: "readyByReference", answer: empty(404), result: false },
  { until: "opened", answer: empty(204), result: true },
  { until: "opened", answer: empty(202), result: false },
  { until: "opened", answer: empty(599), result: false },
  { until: "opened", answer: empty(200), result: "HTTP 200" },
] as const)("takes $answer.status for $result until $until", async ({ until, answer, result }) => {
  const { predicate } = {
    settled: untilSettled,
    ready: untilJourneyReady(),
    readyByReference: untilJourneyReady(404),
    opened: untilLinkOpened(2000),
  }[until];
  const judge = async () => predicate(answer);
  expect(await judge().catch((error: Error) => error.message)).toBe(result);
  // Whoever asked still reads it.
  expect(answer.bodyUsed).toBe(false);
});

it("waits a minute for a link unless told otherwise", () => {
  expect([untilLinkOpened(2000), untilLinkOpened(2000, 5000)]).toMatchObject([
    { waitTimeInMilliseconds: 2000, cumulativeRequestsTimeoutInMilliseconds: 60_000 },
    { cumulativeRequestsTimeoutInMilliseconds: 5000 },
  ]);
});
