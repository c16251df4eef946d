import { startDemoChain } from "demo-chain/server";
import { afterAll, afterEach, expect, it, vi } from "vitest";
import { createHttpClient } from "./createHttpClient.ts";
import { HttpError } from "./HttpError.ts";
import { TimeoutError } from "./withTimeout.ts";

const chain = await startDemoChain();
afterAll(() => chain.stop());
afterEach(() => vi.restoreAllMocks());

const client = createHttpClient({ baseUrl: `${chain.url}/ulkapi/v1/` });

/** Sends with the client and gives the requests that reached the chain. */
const requestsOf = async (send: () => Promise<unknown>) => {
  const before = (await chain.requests()).length;
  const result = await send().catch((error: unknown) => error);
  return { result, requests: (await chain.requests()).slice(before) };
};

it.each([
  { answers: "502, 502, 200", statuses: [502, 502], sent: 3, result: { sites: expect.any(Array) } },
  {
    answers: "502 three times",
    statuses: [502, 502, 502],
    sent: 3,
    result: expect.objectContaining({ statusCode: 502, isTransient: true }),
  },
  {
    answers: "500",
    statuses: [500],
    sent: 1,
    result: expect.objectContaining({ statusCode: 500, isTransient: false }),
  },
  {
    answers: "503 with one attempt",
    statuses: [503],
    options: { maxAttempts: 1 },
    sent: 1,
    result: expect.objectContaining({ message: "HTTP 503 Service Unavailable" }),
  },
  {
    answers: "500 to who wants it raw",
    statuses: [500],
    options: { parseResponse: false },
    sent: 1,
    result: expect.any(Response),
  },
])("answered $answers it sends $sent and gives the last answer", async (row) => {
  for (const status of row.statuses) await chain.interfere("GET sites", { status });
  const { result, requests } = await requestsOf(() => client.get("sites", row.options));
  expect(result).toEqual(row.result);
  expect(requests).toHaveLength(row.sent);
});

it.each([
  { late: 2, sent: 3, result: { sites: expect.any(Array) } },
  { late: 3, sent: 3, result: expect.any(TimeoutError) },
])("asks again after a time-out, with $late late answers $sent times", async (row) => {
  await chain.interfere("GET sites", { times: row.late, delay: 500 });
  const options = { requestTimeoutInMilliseconds: 300 };
  const { result, requests } = await requestsOf(() => client.get("sites", options));
  expect(result).toEqual(row.result);
  expect(requests).toHaveLength(row.sent);
});

it("gives up at once when the network fails", async () => {
  const gone = await startDemoChain();
  gone.stop();
  const fetched = vi.spyOn(globalThis, "fetch");
  await expect(createHttpClient({ baseUrl: gone.url }).get("sites")).rejects.toThrow(TypeError);
  expect(fetched).toHaveBeenCalledTimes(1);
});

it("tells the time around each answer", async () => {
  const onAnswer = vi.fn();
  await chain.interfere("GET sites", { status: 503, delay: 50 });
  await createHttpClient({ baseUrl: `${chain.url}/ulkapi/v1`, onAnswer }).get("/sites");
  expect(onAnswer.mock.calls.map(([answer]) => answer.status)).toEqual([503, 200]);
  const [, askedAt, answeredAt] = onAnswer.mock.calls[0] ?? [];
  expect(answeredAt - askedAt).toBeGreaterThanOrEqual(49);
});

it.each([
  { body: { a: 1 }, type: "application/json", received: { a: 1 } },
  { body: null, type: "application/json", received: null },
  { body: { a: 1 }, given: "application/merge+json", received: { a: 1 } },
  {
    body: new URLSearchParams({ name: "Zoë & co" }),
    type: "application/x-www-form-urlencoded",
    received: { name: "Zoë & co" },
  },
])("sends the body $body as $type$given", async ({ body, type, given, received }) => {
  const headers = given ? { "Content-Type": given } : undefined;
  const send = () => client.post("nowhere", body, { headers });
  const { result, requests } = await requestsOf(send);
  expect(requests).toMatchObject([{ headers: { "content-type": given ?? type }, body: received }]);
  expect(result).toBeInstanceOf(HttpError);
});

it("lays the options of a request over those of its client", async () => {
  const {
    get,
    delete: remove,
    head,
  } = createHttpClient({
    baseUrl: "http://nowhere.test",
    headers: { Accept: "application/json", "Ostrel-Region-Code": "north" },
    parseResponse: false,
  });
  const baseUrl = `${chain.url}/ulkapi/v1`;
  const { requests } = await requestsOf(async () => {
    await get("sites", { baseUrl, headers: { accept: "text/plain" } });
    await remove("orders/1", { baseUrl }, { reason: "late" });
  });
  expect(requests).toMatchObject([
    { method: "GET", headers: { accept: "text/plain", "ostrel-region-code": "north" } },
    { method: "DELETE", headers: { accept: "application/json" }, body: { reason: "late" } },
  ]);
  expect(await head("sites/none", { baseUrl })).toBeInstanceOf(Response);
  expect(await client.head("sites/none")).toBe(404);
});

it("refuses what it could only send wrongly", async () => {
  expect(() => createHttpClient({ baseUrl: "chain" })).toThrow("Base URL 'chain' is invalid");
  const headers = { "content-type": "multipart/form-data" };
  const { result, requests } = await requestsOf(() =>
    client.put("members/current/photo", new FormData(), { headers }),
  );
  expect(result).toMatchObject({
    message:
      "A FormData body must have an empty content-type header so that the browser can generate multipart/form-data boundaries.",
  });
  expect(requests).toEqual([]);
});
