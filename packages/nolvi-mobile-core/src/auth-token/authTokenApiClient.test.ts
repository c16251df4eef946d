/*
 * Gets tokens from a running demo chain, then from a stubbed fetch that shows which address is
 * asked and how a page in place of a token is refused. The client's settings are module state that
 * outlives a test, so each test calls `update` before its first request.
 */
import { startDemoChain } from "demo-chain/server";
import { now } from "ulk-domain/records";
import { afterAll, afterEach, expect, it, vi } from "vitest";
import {
  authTokenApiClient,
  getCurrentAuthToken,
  ZavClientSalesChannel,
} from "./authTokenApiClient.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

it("gets a fresh token from the page's own host, and the server's time with it", async () => {
  // The same host as `apiDomain` below, so the client takes this origin with its scheme instead of
  // putting https before the host.
  vi.stubGlobal("location", new URL(chain.url));
  await chain.moveClock({ minutes: 10 });
  authTokenApiClient.update({
    apiDomain: new URL(chain.url).host,
    salesChannel: ZavClientSalesChannel.Mobile,
  });
  const [first, second] = [await getCurrentAuthToken(), await getCurrentAuthToken()];
  expect(first).toMatch(/^[\w-]+\.[\w-]+\./);
  expect(second).not.toBe(first);
  // Only the demo chain's clock was moved, so the 10 minutes come from its Date header.
  expect(Math.round((now() - Date.now()) / 60_000)).toBe(10);
});

it.each([
  { salesChannel: ZavClientSalesChannel.MobileAndroid, path: "mobile-android" },
  { salesChannel: ZavClientSalesChannel.Web, path: "web" },
])("asks any other host securely, for $path", async ({ salesChannel, path }) => {
  vi.stubGlobal("location", new URL("http://localhost:5173"));
  const fetched = vi.spyOn(globalThis, "fetch").mockResolvedValue(Response.json("a.b.c"));
  authTokenApiClient.update({ apiDomain: "tokens.test", salesChannel });
  expect(await getCurrentAuthToken()).toBe("a.b.c");
  expect(fetched.mock.lastCall?.[0]).toBe(
    `https://tokens.test/zav-token/api/v1/auth-token/sales-channels/${path}/current`,
  );
  expect(authTokenApiClient.instance.salesChannel).toBe(salesChannel);

  // Fetch itself succeeds here: it is the check of the token's shape that throws.
  fetched.mockResolvedValue(new Response("<p>Welcome aboard</p>"));
  await expect(getCurrentAuthToken()).rejects.toThrow("holds none");
});
