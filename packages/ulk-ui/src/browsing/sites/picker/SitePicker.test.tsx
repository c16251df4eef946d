/*
 * Drives the public picker in a browser page against a started test chain, mostly with the
 * keyboard. The tests cover adding up to the maximum and removing again, where the focus goes, how
 * a search ends, and a chain whose cinemas are all chosen. Choices made beforehand go into the
 * domain store before drawing, and the stores are reset before each test.
 */
import { getSelectedSiteIds, setSelectedSiteIds } from "ulk-domain/browsing";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import { exampleSites } from "../exampleSites.ts";
import { WexelSitePickerComponent } from "./SitePicker.tsx";

const chain = await startCinema();

const drawPicker = () => draw(<WexelSitePickerComponent />);

/** The button that adds a cinema, or that takes it away again. */
const button = (name: RegExp | string) => page.getByRole("button", { name, exact: true });

beforeEach(resetDomainStores);

test("cinemas are added one after the other with the keyboard, up to the maximum", async () => {
  setSelectedSiteIds(["zeche", "schauburg", "hafenspeicher"]);
  await drawPicker();
  // The chain has 14 cinemas, and the three chosen ones are not offered.
  await expect.element(page.getByText("Showing 11 locations (select up to 5)")).toBeVisible();
  const chosen = () =>
    [...document.querySelectorAll(".wx-tag-list__tag")].map(({ textContent }) => textContent);
  // The tags are sorted by name, not by the order in which the cinemas were chosen.
  expect(chosen()).toEqual(["Hafenspeicher", "Schauburg", "Zeche Auguste"]);

  button(/^Bahnhofskino/)
    .element()
    .focus();
  await userEvent.keyboard("{Enter}");
  // The added cinema leaves the list, and its button with it. The focus has to move on to the next
  // one, or the second Enter would add nothing.
  await expect.element(button(/^Cinema Cais/)).toHaveFocus();
  await userEvent.keyboard("{Enter}");
  await expect.element(page.getByText("Showing 9 locations (maximum selected)")).toBeVisible();
  // Five are chosen now. The focus still moves on, but Enter on this button must not add a sixth,
  // as the length below shows.
  await expect.element(button(/^Elokuvateatteri/)).toHaveFocus();
  await userEvent.keyboard("{Enter}");
  expect(getSelectedSiteIds()).toHaveLength(5);

  button("Remove Schauburg").element().focus();
  await userEvent.keyboard("{Enter}");
  expect(getSelectedSiteIds()).not.toContain("schauburg");
  // The removed tag hands the focus to the one after it, and its cinema is offered again in the
  // list.
  await expect.element(button("Remove Zeche Auguste")).toHaveFocus();
  await expect.element(button(/^Schauburg.*Nordhaven/)).toBeVisible();
});

test("a search ends with the last cinema that it finds, and finds none if all are chosen", async () => {
  await drawPicker();
  const search = page.getByRole("searchbox");
  await search.fill("schau");
  // The only cinema found is taken, so the search ends by itself: the field is emptied and the
  // other 13 of 14 are offered.
  await button(/^Schauburg/).click();
  await expect.element(search).toHaveValue("");
  await expect.element(page.getByText("Showing 13 locations (select up to 5)")).toBeVisible();

  // The same search now matches only a cinema that is already chosen, so nothing is on offer and
  // the message appears.
  await search.fill("schau");
  await expect.element(page.getByText('any locations matching "schau".')).toBeVisible();
});

test("with all cinemas chosen nothing is left to say", async () => {
  const sites = exampleSites.slice(0, 2);
  // The chain shrinks to two cinemas, both chosen before drawing. The maximum of five isn't
  // reached, yet there is nothing left to choose.
  await chain.interfere("GET sites", { status: 200, body: { sites } });
  setSelectedSiteIds(sites.map(({ id }) => id));
  await drawPicker();
  await expect.element(page.getByText("Showing 0 locations (select up to 5)")).toBeVisible();
  // Read at once, without waiting, so it relies on the count having appeared first.
  expect(page.getByText("Sorry").elements()).toEqual([]);
});
