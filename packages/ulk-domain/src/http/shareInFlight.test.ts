/*
 * Checks which requests `shareInFlight` treats as equal, by counting the calls that reach `send`.
 * Query parameters, polling, path and caller each make a request of their own.
 */
import { expect, it, vi } from "vitest";
import type { HttpClient } from "./createHttpClient.ts";
import { shareInFlight } from "./shareInFlight.ts";

it("sends equal requests of one caller once while they are in flight", async () => {
  const send = vi.fn(async (path: string) => {
    if (path === "gone") throw new Error("No response.");
    return { path };
  });
  let caller = 1;
  const trace = vi.fn();
  const get = shareInFlight(send as HttpClient["get"], { trace }, () => caller);

  const [first, same] = [get("films"), get("films")];
  const pollingConfiguration = { predicate: () => true, exponentialWaitTime: true };
  const others = [
    get("films", { queryParams: { siteIds: ["1"] } }),
    get("films", { pollingConfiguration }),
    get("sites"),
  ];
  caller = 2;
  others.push(get("films"));
  expect(send).toHaveBeenCalledTimes(5);
  // Missing options appear as null in the key; 0 is the retry count and 1 the caller.
  expect(trace.mock.calls).toEqual([
    [`Returning cached promise for key '["films",null,null,0,1]'`],
  ]);
  expect(await same).toBe(await first);
  await Promise.all(others);

  const failures = await Promise.allSettled([get("gone"), get("gone")]);
  expect(failures.map(({ status }) => status)).toEqual(["rejected", "rejected"]);
  await get("films");
  // Both "gone" calls shared the sixth; "films" is sent again because a settled request leaves the
  // map.
  expect(send).toHaveBeenCalledTimes(7);
});
