/*
 * Drives the public list in a browser page against a started test chain: the order of pins and
 * searches, a cinema that closes, the maximum, clicks on a row and a failed load. Pins are set
 * before drawing, because the list takes its first snapshot of them then. Names are read from the
 * page itself, as their order is what matters in several tests. The stores are reset before each
 * test.
 */
import { loadSites, setSelectedSiteIds } from "ulk-domain/browsing";
import { getNotifications } from "ulk-domain/notifications";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import { exampleSites } from "../exampleSites.ts";
import { WexelSiteListComponent } from "./SiteList.tsx";

const chain = await startCinema();
/**
 * Shared by all tests and not cleared between them. Only one test presses a row, which is why it
 * can compare the full list of calls.
 */
const onSiteClicked = vi.fn();

const drawList = (enableSiteSelection: boolean) =>
  draw(<WexelSiteListComponent config={{ enableSiteSelection }} events={{ onSiteClicked }} />);

const search = page.getByRole("searchbox", { name: "Search by name or location" });
/**
 * The label contains the cinema's name, which tells the star of one row from the others.
 */
const star = (name: string) => page.getByRole("button", { name: `Select site: ${name}` });
/** The cinemas that are listed, without their addresses. */
const getNames = () =>
  [...document.querySelectorAll(".wx-site-list-filtered-site__name")].map(
    ({ textContent }) => textContent,
  );

beforeEach(resetDomainStores);

test("pinned cinemas come first, and a row stays in its place until the next search", async () => {
  // Pinned in this order, but shown by name: Hafenspeicher comes before Schauburg. The third name
  // expected below is the first of the cinemas that aren't pinned.
  setSelectedSiteIds(["schauburg", "hafenspeicher"]);
  await drawList(true);
  await expect.element(page.getByRole("heading", { name: "Your Cinemas" })).toBeVisible();
  expect(getNames().slice(0, 3)).toEqual(["Hafenspeicher", "Schauburg", "Bahnhofskino Ostkreuz"]);
  const before = getNames();

  // One pin is added and one is taken away. Both stars change, yet neither row may move.
  await star("Zeche Auguste").click();
  await star("Hafenspeicher").click();
  await expect.element(star("Zeche Auguste")).toHaveAttribute("aria-pressed", "true");
  await expect.element(star("Hafenspeicher")).toHaveAttribute("aria-pressed", "false");
  expect(getNames()).toEqual(before);

  // Schauburg and Zeche Auguste are pinned by now, and neither matches, so the heading goes.
  // Hafenspeicher has lost its pin and returns to its place by name among the others.
  await search.fill("24103");
  await expect.element(page.getByRole("heading")).not.toBeInTheDocument();
  expect(getNames()).toEqual(["Bahnhofskino Ostkreuz", "Hafenspeicher", "Lichtspielhaus am Markt"]);
  // Emptying the field counts as a search too, so the pins are taken as they stand now, again
  // sorted by name.
  await search.clear();
  expect(getNames().slice(0, 2)).toEqual(["Schauburg", "Zeche Auguste"]);
});

test("a cinema that has closed meanwhile can't be pinned again", async () => {
  setSelectedSiteIds(["zeche", "schauburg"]);
  await drawList(true);
  await expect.element(star("Schauburg")).toBeVisible();
  const sites = exampleSites.filter(({ id }) => id !== "schauburg");
  // The new answer replaces the cinemas under a list that is already drawn, with no search in
  // between. The snapshot still holds the id schauburg, but the lookup finds no cinema for it, so
  // its row and its star go.
  await chain.interfere("GET sites", { status: 200, body: { sites } });
  await loadSites(true);
  await expect.element(star("Schauburg")).not.toBeInTheDocument();
  expect(getNames()[0]).toBe("Zeche Auguste");
});

test("a sixth cinema can't be pinned", async () => {
  // Five pins fill all places, so the star pressed below would be the sixth.
  setSelectedSiteIds(["schauburg", "hafenspeicher", "zeche", "kurhaus", "cais"]);
  await drawList(true);
  await star("Bahnhofskino Ostkreuz").click();
  expect(getNotifications()[0]?.messages).toEqual(["Maximum number of cinemas pinned"]);
  await expect.element(star("Bahnhofskino Ostkreuz")).toHaveAttribute("aria-pressed", "false");
});

test("without pins it is one list to choose from, and Enter leaves it alone", async () => {
  setSelectedSiteIds(["schauburg"]);
  await drawList(false);
  // The braces must come back unchanged in the message, although that message is a template
  // itself. In the keyboard call below, braces name a key instead.
  await search.fill("opera{x}");
  await userEvent.keyboard("{Enter}");
  await expect.element(page.getByText('any locations matching "opera{x}".')).toBeVisible();
  await search.fill("schau");
  // Schauburg is still selected in the store, but with pinning turned off there is no star to show
  // it.
  expect(star("Schauburg").elements()).toEqual([]);
  await page.getByText("Schauburg").click();
  expect(onSiteClicked.mock.calls).toMatchObject([[{ id: "schauburg" }]]);
});

test("cinemas that can't be loaded can be tried again", async () => {
  const log = vi.spyOn(console, "error").mockReturnValue();
  await chain.interfere("GET sites", { status: 500 });
  await drawList(true);
  await expect.element(page.getByText("Refresh your browser to try loading cinemas")).toBeVisible();
  // Only the fixed beginning is checked, since the text of the error itself follows it.
  expect(log.mock.calls.flat()).toContainEqual(expect.stringContaining("Failed to fetch sites. "));
  await page.getByRole("button", { name: "Retry" }).click();
  await expect.element(search).toBeVisible();
});
