/*
 * Runs the public hero banner against a started cinema, once for each way of choosing its film.
 * Both tests also go through a failure, and silence console.error meanwhile.
 */
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import { WexelFilmHeroBannerComponent } from "./FilmHeroBanner.tsx";

const chain = await startCinema();
const title = () => document.querySelector(".wx-film-title__text")?.textContent;

// A film left in the stores by one test could spare the next its loading, and with it the failure
// it waits for.
beforeEach(resetDomainStores);

test("introduces a film, and can be tried again when it can't be loaded", async () => {
  const log = vi.spyOn(console, "error").mockReturnValue();
  // Makes the first attempt fail so that Retry appears; the steps after the click need the second
  // to succeed.
  await chain.interfere("GET films/{filmId}/availability", { status: 500 });
  const onActionButtonClicked = vi.fn();
  await draw(<WexelFilmHeroBannerComponent filmId="signal" events={{ onActionButtonClicked }} />);
  await page.getByRole("button", { name: "Retry" }).click();
  await expect.element(page.getByText("Pre-book now")).toBeVisible();
  await expect.element(page.getByRole("button", { name: "Play trailer" })).toBeVisible();
  await page.getByRole("button", { name: "View showtimes" }).click();
  // Exactly one call, with the film as its only argument.
  expect(onActionButtonClicked.mock.calls).toMatchObject([[{ id: "signal" }]]);
  log.mockRestore();
});

test("shows the film at its place in the order of a component", async () => {
  const log = vi.spyOn(console, "error").mockReturnValue();
  await draw([
    <WexelFilmHeroBannerComponent key="second" type="Fenra" sequenceIndex={1} />,
    <WexelFilmHeroBannerComponent key="none" type="Fenra" sequenceIndex={500} />,
  ]);
  // Reading the title doesn't wait by itself, so it is polled until the film has loaded.
  await expect.poll(title).toBe("Siebenundzwanzig Stockwerke");
  await expect.element(page.getByText("Sorry, something went wrong.")).toBeVisible();
  expect(log.mock.calls.flat().join()).toContain(
    "No film for sequenceIndex 500 for componentId Hero.",
  );
  log.mockRestore();
});
