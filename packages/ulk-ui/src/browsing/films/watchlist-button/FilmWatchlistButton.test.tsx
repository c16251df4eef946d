/*
 * Tests the watchlist button through the public thumbnail, as a guest, as a member and in an app
 * without a watchlist. The tests share one started cinema, one session and the time of the last
 * press, so they depend on their order: the guest's test comes before the sign-in, and pauses
 * separate presses that are meant to count.
 */
import { mira } from "demo-chain/server";
import { signInMember } from "ulk-domain/member/session";
import { getNotifications } from "ulk-domain/notifications";
import type { Film } from "ulk-domain/sales-api/contract";
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import { FilmComponentContext } from "../context/FilmContextValue.ts";
import { exampleFilms } from "../exampleFilms.ts";
import { WexelFilmThumbnailComponent } from "../thumbnail/FilmThumbnail.tsx";
import type { WatchlistEvents } from "./watchlistEvents.ts";

const chain = await startCinema();
const { ferry, steamer } = exampleFilms;

/**
 * Draws two films, so that presses on different buttons can be tested together. Each poster has
 * its own film context, from which its button learns its film.
 */
const drawPosters = (events: WatchlistEvents, showWatchlistButtons = true) => {
  const poster = (film: Film) => (
    <FilmComponentContext key={film.id} value={{ film }}>
      <WexelFilmThumbnailComponent events={events} />
    </FilmComponentContext>
  );
  const config = { film: { showWatchlistButtons } };
  return draw([ferry, steamer].map(poster), { excludeDomainConfig: true, config });
};

/**
 * The name is matched in part, so "Last Ferry" finds the full title. The label contains the title
 * because the thumbnail's button shows only an icon.
 */
const add = (film: string) => page.getByRole("button", { name: `Add to watchlist: ${film}` });
const remove = (film: string) =>
  page.getByRole("button", { name: `Remove from watchlist: ${film}` });
/** Until the buttons react again. */
const pause = () => new Promise((resolve) => setTimeout(resolve, 200));
const lastMessage = () => getNotifications().at(-1)?.messages[0];

test("a guest who can't add a film gets the app's own answer, if it has one", async () => {
  // With this handler the app answers for itself, so no notification may appear.
  const onAddFilmToWatchlistFailed = vi.fn();
  vi.spyOn(console, "error").mockReturnValue();
  await drawPosters({ onAddFilmToWatchlistFailed });
  await add("Last Ferry").click();
  await expect.poll(() => onAddFilmToWatchlistFailed.mock.lastCall).toEqual([ferry]);
  expect(getNotifications()).toEqual([]);
});

test("a member's watchlist changes with one press at a time, on any film", async () => {
  // The guest's press in the test before still counts towards the pause, which is shared by all
  // buttons.
  await pause();
  await signInMember(mira);
  const [onFilmAddedToWatchlist, onFilmRemovedFromWatchlist] = [vi.fn(), vi.fn()];
  await drawPosters({ onFilmAddedToWatchlist, onFilmRemovedFromWatchlist });
  // The ferry is already on this member's list, so this label also shows that the list has been
  // loaded.
  await expect.element(remove("Last Ferry")).toBeVisible();
  const buttons = page.getByRole("button").elements() as HTMLElement[];
  // Four presses follow at once, on ferry, steamer, ferry and steamer. Only the first may count,
  // so exactly one removal is expected and the steamer stays untouched.
  for (const button of [...buttons, ...buttons]) button.click();
  await expect.poll(() => onFilmRemovedFromWatchlist.mock.calls).toEqual([[ferry]]);
  await expect.element(add("Last Ferry")).toBeVisible();
  await pause();
  await add("Last Ferry").click();
  await expect.poll(() => onFilmAddedToWatchlist.mock.calls).toEqual([[ferry]]);

  // From here on both requests fail, which is why the successful changes had to come first.
  await chain.interfere("POST members/current/watchlist-films", { status: 400 });
  await chain.interfere("DELETE members/current/watchlist-films/{filmId}", { status: 400 });
  await pause();
  await add("Die auß").click();
  await expect.poll(() => lastMessage()).toMatch(/^Sorry, Die auß.* could not be added/);
  await pause();
  await remove("Last Ferry").click();
  // The failed removal gives a message and must leave the film on the list, so its label still
  // offers to remove it.
  await expect.poll(() => lastMessage()).toMatch(/^Sorry, Last Ferry.* be removed/);
  await expect.element(remove("Last Ferry")).toBeVisible();
});

test("an app without a watchlist has no such buttons", async () => {
  await drawPosters({}, false);
  // Waits for the picture first, as a check for missing buttons would also pass before anything is
  // drawn.
  await expect.element(page.getByRole("img", { name: /Last Ferry/ })).toBeVisible();
  expect(page.getByRole("button").elements()).toEqual([]);
});
