/*
 * Checks what `parseResponse` makes of a response by its status, content type and expected
 * content, and how it fails: with an `HttpError` for an error status, a `SyntaxError` for a body
 * that isn't JSON, or a `TimeoutError` for a body that stops arriving.
 */
import { afterEach, expect, it, vi } from "vitest";
import { HttpError } from "./HttpError.ts";
import { parseResponse } from "./parseResponse.ts";
import { TimeoutError } from "./withTimeout.ts";

afterEach(() => void vi.useRealTimers());

const json = "application/json; charset=utf-8";

// Status 201 gives undefined in spite of its JSON, as it isn't among the parsed statuses. For 204
// and 304 the body must be null, or the `Response` constructor throws.
it.each([
  { status: 200, type: json, body: '{"a":1}', parsed: { a: 1 } },
  { status: 207, type: json, body: '{"a":1}', parsed: { a: 1 } },
  { status: 201, type: json, body: '{"a":1}', parsed: undefined },
  { status: 204, type: json, body: null, parsed: undefined },
  { status: 304, type: json, body: null, parsed: undefined },
  { status: 200, type: "text/plain", body: "token", parsed: "token" },
  { status: 200, type: "text/calendar", body: "BEGIN", parsed: expect.any(Blob) },
  { status: 200, type: "", body: new Uint8Array([1]), parsed: expect.any(Blob) },
])("returns $parsed for $status with the type $type", async ({ status, type, body, parsed }) => {
  const response = new Response(body, { status, headers: { "content-type": type } });
  expect(await parseResponse(response)).toEqual(parsed);
});

it.each([
  { body: "", expects: "optional record", parsed: undefined },
  { body: "", expects: "record", parsed: expect.any(SyntaxError) },
  { body: "<h1>Hotel Sandholm</h1>", expects: "record", parsed: expect.any(SyntaxError) },
  { body: "<h1>Hotel</h1>", expects: "optional record", parsed: expect.any(SyntaxError) },
] as const)("returns $parsed for '$body' without a type, expecting a $expects", async (row) => {
  // Encoded to bytes because a string body would give the response the type `text/plain` by
  // itself.
  const response = new Response(new TextEncoder().encode(row.body));
  const parsed = await parseResponse(response, row.expects).catch((error: unknown) => error);
  expect(parsed).toEqual(row.parsed);
});

it.each([
  { statusText: "Not Found", type: json, message: "HTTP 404 Not Found", body: { errorCode: 1 } },
  { statusText: "", type: "text/html", message: "HTTP 404", body: '{"errorCode":1}' },
])("fails with $message, whose body can be read again", async (row) => {
  const response = new Response('{"errorCode":1}', {
    status: 404,
    statusText: row.statusText,
    headers: { "content-type": row.type },
  });
  const error = await parseResponse(response).catch((failure: unknown) => failure as HttpError);
  expect(error).toBeInstanceOf(HttpError);
  expect(error).toMatchObject({ name: "HttpError", message: row.message, statusCode: 404 });
  const { body } = error as HttpError;
  // Both calls run at once, though the stream of a response can be read only once.
  expect(await Promise.all([body(), body()])).toEqual([row.body, row.body]);
});

// The limit of 30 seconds applies to each silence, not to the whole body: 25 + 25 seconds pass,
// while the second case fails 30 seconds after its first piece, at 55 seconds.
it.each([
  { body: "arrives slowly", delays: [25_000, 25_000], result: ["Ö"] },
  { body: "stops arriving", delays: [25_000, 1e9], result: new TimeoutError() },
])("waits for a body that $body: $result", async ({ delays, result }) => {
  vi.useFakeTimers();
  // The letter lies across both.
  const bytes = new TextEncoder().encode('["Ö"]');
  // The third byte is the first of the two that encode "Ö".
  const chunks = [bytes.slice(0, 3), bytes.slice(3)];
  const body = new ReadableStream<Uint8Array>({
    pull: async (stream) => {
      const delay = delays.shift();
      if (delay === undefined) return stream.close();
      await new Promise((resolve) => setTimeout(resolve, delay));
      stream.enqueue(chunks.shift()!);
    },
  });
  const parsed = parseResponse(new Response(body, { headers: { "content-type": json } }));
  // Caught before the clock advances, or the rejection would be unhandled when it comes.
  const settled = parsed.catch((error: unknown) => error);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await settled).toEqual(result);
});
