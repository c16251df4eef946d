// How fast the stores are with the data of a large chain.
import { setTimeout } from "node:timers/promises";
import { startDemoChain } from "demo-chain/server";
import { autorun, runInAction } from "mobx";
import type { ShowtimesResponse } from "ulk-domain/sales-api/contract";
import { setShowtimeIdsForBusinessDate } from "../../packages/ulk-domain/src/browsing/loadShowtimesForBusinessDate.ts";
import { storeShowtimesResponse } from "../../packages/ulk-domain/src/browsing/storeShowtimes.ts";
import { getShowtimesForBusinessDate } from "../../packages/ulk-domain/src/filters/filteredShowtimes.ts";
import {
  domainStorageKey,
  localStorageOrMemory,
} from "../../packages/ulk-domain/src/records/browserStorage.ts";
import { createBrowsingState } from "../../packages/ulk-domain/src/stores/browsingStates.ts";
import { createDomainStore } from "../../packages/ulk-domain/src/stores/createDomainStore.ts";
import { createLoadable } from "../../packages/ulk-domain/src/stores/loadable.ts";
import { stores } from "../../packages/ulk-domain/src/stores/stores.ts";
import { median, report, runs, time, timeAfresh, timeOnce } from "./measure.ts";

/**
 * Compares what the browsing store does with showtimes, such as merging, starting, writing and
 * listing, with plain JSON work on the same data, so that the limits don't depend on the machine.
 * The steps build on each other: the merged answer is what gets written to storage, the stored
 * text fills the `bench` store, and the listing at the end reads the showtimes merged at the
 * start.
 */
const chain = await startDemoChain({ size: "large" });
const askForDay = async (daysAhead: number) => {
  const date = new Date(Date.now() + daysAhead * 86_400_000).toISOString().slice(0, 10);
  return (await chain.send<ShowtimesResponse>(`GET showtimes/by-business-date/${date}`)).body;
};
const [day, nextDay] = [await askForDay(2), await askForDay(3)];
chain.stop();
/**
 * Two days are joined to have enough showtimes, and the cut keeps the amount at 2,500 at most.
 */
const answer = { ...day, showtimes: [...day.showtimes, ...nextDay.showtimes].slice(0, 2500) };
const answerText = JSON.stringify(answer);
const { reset } = stores.browsing;

const merging = timeAfresh(() => runInAction(() => storeShowtimesResponse(answer, 10)), reset);
const parsing = timeAfresh(() => JSON.parse(answerText));
report("Merging 2,500 showtimes into the store, against parsing them", merging, parsing, 3);

// Records are written a second after they came.
await setTimeout(1500);
const storedText = localStorageOrMemory.getItem(domainStorageKey("browsing-domain-store")) ?? "";
// A copy under another name lets the stores called `bench` start full, without touching the text
// of the real one.
localStorageOrMemory.setItem(domainStorageKey("bench"), storedText);
const starting = timeAfresh(() => {
  createDomainStore({ type: "BrowserLocal", name: "bench", createState: createBrowsingState });
});
const parsingStore = timeAfresh(() => JSON.parse(storedText));
report("Starting with a full store, against parsing its text", starting, parsingStore, 3);

// A store that writes each change at once.
const { data: benchData } = createDomainStore({
  type: "BrowserLocal",
  name: "bench",
  createState: createBrowsingState,
});
/**
 * Each run changes another showtime, so that none of them writes an entry which is sold out
 * already.
 */
const changing = time((index) =>
  runInAction(() => {
    const { id } = answer.showtimes[index]!;
    benchData.showtimesById.set(
      id,
      createLoadable({ ...answer.showtimes[index]!, isSoldOut: true }, 10),
    );
  }),
);
const plainData: unknown = JSON.parse(storedText);
const serialising = time(() => JSON.stringify(plainData));
report("Writing a changed entry, against serialising the store", changing, serialising, 1);

const date = "2026-03-01";
const siteIds = [...new Set(answer.showtimes.map(({ siteId }) => siteId))];
const ids = answer.showtimes.map(({ id }) => id);
const select = () => getShowtimesForBusinessDate(date, undefined, siteIds);
const selecting = runs.map((index) => {
  let times = { first: 0, again: 0 };
  // Leaving out one more id each time makes the list a new one, so `first` can't be answered from
  // the run before.
  setShowtimeIdsForBusinessDate(createLoadable(ids.slice(index), 10), { siteIds }, date);
  // MobX keeps computed values only while something observes them, so both calls are made inside
  // one `autorun`; outside, the second would be computed afresh. It runs at once, which sets
  // `times` before the return, and the call at the end disposes of it.
  autorun(() => (times = { first: timeOnce(select), again: timeOnce(select) }))();
  return times;
});
const [first, again] = [selecting.map((run) => run.first), selecting.map((run) => run.again)];
report("Listing 2,500 showtimes, against parsing them", median(first), parsing, 1 / 2);
report("Asking for a known list, against the first time", median(again), median(first), 1 / 10);
