import { startDemoChain } from "demo-chain/server";
import { afterAll, afterEach, expect, it, vi } from "vitest";
import { createHttpClient } from "./createHttpClient.ts";
import { HttpError } from "./HttpError.ts";
import { TimeoutError } from "./withTimeout.ts";

const chain = await startDemoChain();
afterAll(() => chain.stop());
afterEach(() => vi.restoreAllMocks());

const client = createHttpClient({ baseUrl: `${chain.url}/ulkapi/v1/` });

/** Returns the result of a call and the requests that reached the chain. */
const requestsOf = async (send: () => Promise<unknown>) => {
  const before = (await chain.requests()).length;
  const result = await send().catch((error: unknown) => error);
  return { result, requests: (await chain.requests()).slice(before) };
};

it.each([
  {
    responses: "502, 502, 200",
    statuses: [502, 502],
    sent: 3,
    result: { sites: expect.any(Array) },
  },
  {
    responses: "502 three times",
    statuses: [502, 502, 502],
    sent: 3,
    result: expect.objectContaining({ statusCode: 502, isTransient: true }),
  },
  {
    responses: "500",
    statuses: [500],
    sent: 1,
    result: expect.objectContaining({ statusCode: 500, isTransient: false }),
  },
  {
    responses: "503 with one attempt",
    statuses: [503],
    options: { maxAttempts: 1 },
    sent: 1,
    result: expect.objectContaining({ message: "HTTP 503 Service Unavailable" }),
  },
  {
    responses: "500, not parsed",
    statuses: [500],
    options: { parseResponse: false },
    sent: 1,
    result: expect.any(Response),
  },
])(
  "for the statuses $responses it sends $sent requests and returns the last response",
  async (row) => {
    for (const status of row.statuses) await chain.interfere("GET sites", { status });
    const { result, requests } = await requestsOf(() => client.get("sites", row.options));
    expect(result).toEqual(row.result);
    expect(requests).toHaveLength(row.sent);
  },
);

it.each([
  { late: 2, sent: 3, result: { sites: expect.any(Array) } },
  { late: 3, sent: 3, result: expect.any(TimeoutError) },
])("retries after a timeout: $late late responses, $sent requests", async (row) => {
  await chain.interfere("GET sites", { times: row.late, delay: 500 });
  const options = { requestTimeoutInMilliseconds: 300 };
  const { result, requests } = await requestsOf(() => client.get("sites", options));
  expect(result).toEqual(row.result);
  expect(requests).toHaveLength(row.sent);
});

it("doesn't retry when the network fails", async () => {
  const gone = await startDemoChain();
  gone.stop();
  const fetched = vi.spyOn(globalThis, "fetch");
  await expect(createHttpClient({ baseUrl: gone.url }).get("sites")).rejects.toThrow(TypeError);
  expect(fetched).toHaveBeenCalledTimes(1);
});

it("reports the times before and after each request", async () => {
  const onResponse = vi.fn();
  await chain.interfere("GET sites", { status: 503, delay: 50 });
  await createHttpClient({ baseUrl: `${chain.url}/ulkapi/v1`, onResponse }).get("/sites");
  expect(onResponse.mock.calls.map(([response]) => response.status)).toEqual([503, 200]);
  const [, sentAt, receivedAt] = onResponse.mock.calls[0] ?? [];
  expect(receivedAt - sentAt).toBeGreaterThanOrEqual(49);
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

it("merges the options of a request into those of its client", async () => {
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

it("rejects an invalid base URL, and a form with its own content type", async () => {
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
