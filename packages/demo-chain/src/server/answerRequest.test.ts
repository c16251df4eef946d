/*
 * Sends requests over HTTP to one running chain and checks the status, body and headers of the
 * answers. The tests share the chain and its log, so a check of the log reads the last entry.
 */
import { afterAll, expect, it } from "vitest";
import { startDemoChain } from "./index.ts";

const chain = await startDemoChain();
afterAll(chain.stop);

const booking = { siteId: "kurhaus", bookingMode: "Later" };

// `%E0%A4%A` ends in a broken escape, so decoding throws, the path counts as empty and no route
// fits. `umbr%65lla` decodes to `umbrella` and finds the film.
it.each([
  { operation: "GET nothing", status: 404 },
  { operation: "GET films/%E0%A4%A", status: 404 },
  { operation: "GET films/umbr%65lla", status: 200 },
  { operation: "POST orders/standard/booking", body: booking, status: 400, field: "bookingMode" },
  {
    operation: "POST orders/standard/booking",
    body: { siteId: "kurhaus", price: 0 },
    status: 400,
    field: "price",
  },
])("answers $operation with $status and logs it", async ({ operation, body, ...expected }) => {
  expect(await chain.send(operation, body)).toMatchObject({
    status: expected.status,
    body: expected.field ? { field: expected.field } : {},
  });
  // The log keeps the address as it was sent, so the escapes are compared undecoded.
  const [method, path] = operation.split(" ");
  expect((await chain.requests()).at(-1)).toMatchObject({
    method,
    path: `/ulkapi/v1/${path}`,
    status: expected.status,
  });
});

it("allows requests from another origin, with cookies and headers", async () => {
  const headers = { Origin: "capacitor://localhost", "Access-Control-Request-Method": "PUT" };
  const response = await fetch(`${chain.url}/ulkapi/v1/films`, { method: "OPTIONS", headers });
  expect(Object.fromEntries(response.headers)).toMatchObject({
    "access-control-allow-origin": "capacitor://localhost",
    "access-control-allow-credentials": "true",
    "access-control-allow-headers": expect.stringContaining("loyaltySessionToken"),
  });
});

it("refuses to interfere with an unknown operation", async () => {
  // The cast gets the misspelt name past the compiler, so that the refusal at run time can be
  // tested.
  await expect(chain.interfere("GET filmz" as "GET films", { status: 500 })).rejects.toThrow(
    "filmz",
  );
});
