/*
 * Runs `Loaded` in a browser against a small observable store, with loads that the tests settle by
 * hand. Starting a load adds an entry to `loads`; answering it fills `films`, which redraws the
 * observer, while failing it leaves the store as it was. Tests pick loads by the order in which
 * they started, so both collections are emptied before each test.
 */
import { observable, runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { Loaded } from "./Loaded.tsx";

/** The films of each cinema, as a store holds them. */
const films = observable.map<string, string[]>();
/** Every load that was started, in order. */
const loads: { siteId: string; answer: (titles: string[]) => void; fail: () => void }[] = [];

const loadFilms = (siteId: string) =>
  new Promise<void>((resolve, reject) => {
    // The data is stored before the promise resolves, so that it is there when the load counts as
    // done.
    const answer = (titles: string[]) => {
      runInAction(() => films.set(siteId, titles));
      resolve();
    };
    loads.push({ siteId, answer, fail: () => reject(new Error("Offline")) });
  });

const FilmTitles = observer(({ siteId }: { siteId: string }) => (
  <Loaded
    // A new function for each render.
    load={(id: string) => loadFilms(id)}
    args={[siteId]}
    data={films.get(siteId)}
    loading="Loading"
    empty="No films today"
  >
    {(titles) => titles.join()}
  </Loaded>
));

const retry = page.getByRole("button", { name: "Retry" });
const expectText = (text: string) => expect.element(page.getByText(text)).toBeVisible();
const expectError = () =>
  expect.element(page.getByRole("alert").getByRole("heading")).toHaveTextContent("Sorry");

beforeEach(() => {
  films.clear();
  loads.length = 0;
});
afterEach(() => vi.useRealTimers());

test("a failed load can be retried, and data that has been reset is loaded again", async () => {
  await draw(<FilmTitles siteId="harbour" />);
  await expectText("Loading");
  loads[0]?.fail();
  await expectError();
  await retry.click();
  // The button is still there during the retry, only disabled; the message hasn't given way to the
  // loading text.
  await expect.element(retry).toHaveAttribute("aria-disabled", "true");
  loads[1]?.answer(["Last Ferry"]);
  await expectText("Last Ferry");

  // As the end of a member's session does.
  runInAction(() => films.clear());
  // Clearing the store makes `data` undefined again, which starts the third load without a change
  // of `siteId`.
  await expectText("Loading");
  loads[2]?.answer([]);
  await expectText("No films today");
  expect(loads).toHaveLength(3);
});

// Redrawing the same cinema starts no second load, although `load` is a new function. The change
// to the tower does, and from then on the harbour's failure must not show an error.
test("only the latest load sets the loading state", async () => {
  const { redraw } = await draw(<FilmTitles siteId="harbour" />);
  await redraw(<FilmTitles siteId="harbour" />);
  await redraw(<FilmTitles siteId="tower" />);
  loads[0]?.fail();
  await redraw(<FilmTitles siteId="tower" />);
  await expectText("Loading");
  loads[1]?.answer(["Northern Lights"]);
  await expectText("Northern Lights");
  // Four renders, but one load for each cinema.
  expect(loads.map(({ siteId }) => siteId)).toEqual(["harbour", "tower"]);
});

test("a timeout shows an error message, which late data replaces", async () => {
  // Faked before drawing, so that the time limit of the load runs on the test's clock.
  vi.useFakeTimers({ toFake: ["setTimeout"] });
  await draw(<FilmTitles siteId="harbour" />);
  await expectText("Loading");
  vi.advanceTimersByTime(15_000);
  await expectError();
  // The load itself goes on after the time limit, so its answer still reaches the store.
  loads[0]?.answer(["Last Ferry"]);
  await expectText("Last Ferry");
});
