/*
 * Tests how the callers of one entry share requests, and which of several responses counts. The
 * tests keep the promises of their calls and settle each request by hand, in the order that a case
 * needs, while a faked clock decides what has expired.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { startRetry } from "../http/retries.ts";
import { createLoadable, getLastPayload } from "./loadable.ts";
import { loadWithCache } from "./loadWithCache.ts";

beforeEach(() => void vi.useFakeTimers({ now: Date.UTC(2026, 2, 1, 10) }));
afterEach(() => void vi.useRealTimers());

/** An entry, and a server whose responses the test sends. */
const createFilm = (cacheDuration = 10) => {
  const state = createLoadable<string>("NotLoaded");
  const calls: { respond: (title: string) => void; fail: (error: Error) => void }[] = [];
  const load = (reloadCachedData?: boolean) =>
    loadWithCache({
      api: () =>
        new Promise<{ title: string }>((resolve, reject) => {
          calls.push({ respond: (title) => resolve({ title }), fail: reject });
        }),
      state,
      cacheDuration,
      onSuccess: ({ title }) => title,
      reloadCachedData,
    });
  return { state, calls, load };
};

it("sends one request for all callers, until the entry has expired", async () => {
  const { state, calls, load } = createFilm();
  const both = Promise.all([load(), load()]);
  expect(state.loadingState).toBe("Loading");
  calls[0]?.respond("Ferry");
  expect(await both).toEqual(["Ferry", "Ferry"]);

  // Loaded at 10:00 for 10 minutes, the entry is still fresh at 10:09:59.999. At 10:10 exactly it
  // has expired, because the expiry must be later than now.
  vi.advanceTimersByTime(10 * 60_000 - 1);
  expect(await load()).toBe("Ferry");
  expect(calls).toHaveLength(1);
  vi.advanceTimersByTime(1);
  void load();
  expect(calls).toHaveLength(2);
});

it("sends a request each time without a cache duration, and for a reload", async () => {
  // With 0 minutes, the entry expires at the moment it is loaded; with a reload, its 10 minutes
  // aren't looked at.
  for (const { film, reload } of [
    { film: createFilm(0), reload: false },
    { film: createFilm(10), reload: true },
  ]) {
    const first = film.load(reload);
    film.calls[0]?.respond("Ferry");
    await first;
    const second = film.load(reload);
    film.calls[1]?.respond("Ferry II");
    expect(await second).toBe("Ferry II");
    expect(film.state.payload).toBe("Ferry II");
  }
});

it("passes a failure to the first caller, and keeps the last payload", async () => {
  const { state, calls, load } = createFilm(0);
  const earlier = load();
  calls[0]?.respond("Ferry");
  await earlier;

  const [first, second] = [load(), load()];
  calls[1]?.fail(new Error("The server is down."));
  await expect(first).rejects.toThrow("The server is down.");
  // The second caller only waited for the first one's request, so it gets an error of its own
  // instead of the server's.
  await expect(second).rejects.toThrow("Existing API call did not load data.");
  expect([state.loadingState, getLastPayload(state)]).toEqual(["Failure", "Ferry"]);
  void load();
  expect(calls).toHaveLength(3);
});

it.each([
  {
    late: "response",
    how: (call: ReturnType<typeof createFilm>["calls"][0]) => call.respond("Old"),
  },
  {
    late: "failure",
    how: (call: ReturnType<typeof createFilm>["calls"][0]) => call.fail(new Error()),
  },
])("does not let the late $late of an older load undo a newer one", async ({ how }) => {
  // The reload starts as number 2 and is stored first. When number 1 ends after it, its response
  // is dropped, and its failure leaves the state alone, as it isn't the latest load.
  const { state, calls, load } = createFilm();
  const [older, newer] = [load(), load(true)];
  calls[1]?.respond("New");
  expect(await newer).toBe("New");
  how(calls[0]!);
  await Promise.allSettled([older]);
  expect([state.loadingState, state.payload]).toEqual(["Success", "New"]);
});

it("sends a new request at once for a retry, and takes whatever arrives first", async () => {
  const { state, calls, load } = createFilm();
  const lost = [load(), load()];
  startRetry();
  const retried = [load(), load()];
  expect(calls).toHaveLength(2);
  calls[0]?.respond("Late");
  await lost[0];
  expect(state.payload).toBe("Late");
  calls[1]?.respond("New");
  // The caller of lost[1] waited for the first request, but when that ended the retry's was
  // running, so it went on waiting and got the newer title.
  expect(await Promise.all([...retried, lost[1]])).toEqual(["New", "New", "New"]);
  expect(calls).toHaveLength(2);
});

it("doesn't wait for a load that another tab has started", () => {
  const { state, calls, load } = createFilm();
  // Only the state says that something is loading. Callers wait just for a load that loadWithCache
  // itself has started on this entry object.
  state.change({ loadingState: "Loading" });
  void load();
  expect(calls).toHaveLength(1);
});
