/*
 * Tests the watchlist in a browser against the server of a demo chain. Each test signs a member
 * in, draws the public component and then acts through the page as a visitor would. Where a test
 * needs a special answer, chain.interfere sets it for one route.
 */
import { jonas, mira } from "demo-chain/server";
import { loadAllFilmAvailabilities } from "ulk-domain/browsing";
import { signInMember } from "ulk-domain/member/session";
import { getNotifications } from "ulk-domain/notifications";
import { refreshDomainData } from "ulk-domain/start";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelMemberFilmWatchlistComponent } from "./MemberFilmWatchlist.tsx";

/**
 * One chain serves all tests of the file, which is why each has to start from a reset.
 */
const chain = await startCinema();

// Both sides are reset, the server and the stores in the browser, or one test's removed film or
// signed-in member could reach the next.
beforeEach(async () => {
  await chain.startAfresh();
  resetDomainStores();
});

/**
 * Gives title, button label and whether there is a link for each row. The label is cut at the
 * colon, so "Sales start: 01/02/2999" becomes "Sales start" and the date's format does not matter.
 * A row without a button gives undefined.
 */
const getFilms = () =>
  page
    .getByRole("listitem")
    .elements()
    .map((film) => [
      film.querySelector(".wx-film-title__text")?.textContent,
      film.querySelector(".wx-member-film-watchlist-film-button")?.textContent?.split(":")[0],
      film.querySelector("a, .wx-link") !== null,
    ]);
/**
 * Each remove button has its film's title in its label, which tells it from those of the other
 * rows.
 */
const removeButton = page.getByRole("button", { name: /^Remove .*Deep Signal/ });

/** For everybody unless there is a reward. */
const createPeriod = (startsAt: string, rewardId?: string) => ({
  startsAt,
  restriction: rewardId ? "MemberReward" : "None",
  rewardId,
  orderBookingModes: ["Paid"],
});

test("the newest film comes first, and each says whether it can be booked", async () => {
  const onFilmClicked = vi.fn();
  // Far enough ahead that the booking periods have not begun when the test runs.
  const later = "2999-02-01T12:00:00Z";
  const create = (filmId: string, categories: string[], ...advanceBookingPeriods: unknown[]) => ({
    filmId,
    categories,
    advanceBookingPeriods,
    showtimeAttributeIds: [],
  });
  await signInMember(mira);
  // Since then The Understudy has left the programme.
  await loadAllFilmAvailabilities();
  refreshDomainData({ browsing: true });
  // The Understudy is missing from this answer. The period of "signal" is for everybody but lies
  // ahead, while that of "moon" needs a reward that mira does not have, so the one shows its sales
  // start and the other its release date.
  await chain.interfere("GET films/availability", {
    status: 200,
    body: {
      filmAvailabilities: [
        create("signal", ["AdvanceBooking"], createPeriod(later)),
        create("ferry", ["NowShowing"]),
        create("moon", ["ComingSoon"], createPeriod(later, "a reward of others")),
      ],
      relatedData: {},
    },
  });
  await draw(
    <WexelMemberFilmWatchlistComponent
      config={{ filmUrlFactory: ({ id }) => `/films/${id}` }}
      events={{ onFilmClicked }}
    />,
  );
  await expect.element(removeButton).toBeVisible();
  // Deep Signal has a button but no link, because AdvanceBooking alone does not make a row
  // available. The Understudy has no availability at all and so gets neither.
  await expect.poll(getFilms).toEqual([
    ["Deep Signal", "Sales start", false],
    ["Last Ferry to Sandholm", "Book now", true],
    ["Mondfahrt für Anfänger", "Release date", true],
    ["The Understudy", undefined, false],
  ]);
  await page.getByRole("button", { name: "Book now" }).click();
  expect(onFilmClicked.mock.lastCall?.[0]).toMatchObject({ id: "ferry" });
});

test("a removed film goes at once, and comes back if the server refuses", async () => {
  const onFilmRemoved = vi.fn();
  await signInMember(mira);
  await draw(<WexelMemberFilmWatchlistComponent events={{ onFilmRemoved }} />);
  // The delay leaves time to see the row disappear before the refusal brings it back.
  await chain.interfere("DELETE members/current/watchlist-films/{filmId}", {
    status: 400,
    delay: 3000,
  });
  await removeButton.click();
  await expect.element(removeButton).not.toBeInTheDocument();
  await expect.element(removeButton).toBeVisible();
  expect(getNotifications()[0]?.id).toBe("memberFilmWatchlist-warning-failed-to-remove-film");
  expect(onFilmRemoved).not.toHaveBeenCalled();
  // This time the removal succeeds, and the event that was held back after the refusal is sent.
  await removeButton.click();
  await expect.poll(() => onFilmRemoved.mock.lastCall?.[0]).toMatchObject({ id: "signal" });
  await expect.element(removeButton).not.toBeInTheDocument();
  // The focused button left with its row, so the focus must have moved to the next film.
  expect(document.activeElement?.closest("li")).toHaveTextContent("Last Ferry");
});

test("an empty watchlist leads to the films", async () => {
  const onEmptyListButtonClicked = vi.fn();
  await signInMember(jonas);
  await draw(<WexelMemberFilmWatchlistComponent events={{ onEmptyListButtonClicked }} />);
  await page.getByRole("button", { name: "Discover more" }).click();
  expect(onEmptyListButtonClicked).toHaveBeenCalledOnce();
});
