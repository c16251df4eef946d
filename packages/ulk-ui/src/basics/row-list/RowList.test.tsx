/*
 * Tests how many rows RowList draws as a list is scrolled, replaced or shortened. It starts with
 * 12 rows and adds 8 per step; a list with the same rows, or one fewer, keeps its count.
 */
import { expect, test } from "vitest";
import { draw } from "../../root/testing/draw.tsx";
import { RowList } from "./RowList.tsx";

test("the rows of a long list come as the guest scrolls to them", async () => {
  const films = Array.from({ length: 150 }, (_, index) => ({ id: `Film ${index + 1}` }));
  const drawFilms = (items: typeof films) => (
    <RowList items={items} className="films" itemClassName="film">
      {({ id }) => <div style={{ height: 60 }}>{id}</div>}
    </RowList>
  );
  const page = await draw(drawFilms(films));
  // Film 14 isn't among the first 12, so one step must have happened.
  await expect.element(page.getByText("Film 14", { exact: true })).toBeVisible();
  expect(document.querySelectorAll(".film").length).toBeLessThan(60);
  await expect
    .poll(() => {
      // Repeated at each poll, as every step makes the page longer: 150 rows take 18 steps after
      // the first 12.
      window.scrollTo(0, document.body.scrollHeight);
      return document.querySelectorAll(".film").length;
    })
    .toBe(150);
  // Counts all list items, so the end marker must be gone as well.
  expect(document.querySelectorAll("li")).toHaveLength(150);

  // Loaded again
  await page.redraw(drawFilms(films.map((film) => ({ ...film }))));
  expect(document.querySelectorAll("li")).toHaveLength(150);
  // Chosen by the guest
  await page.redraw(drawFilms(films.toSpliced(100, 1)));
  // Film 101 is missing and the later rows follow in the same order, so nothing starts again.
  expect(document.querySelectorAll("li")).toHaveLength(149);
  await page.redraw(drawFilms(films.toReversed()));
  // The first id already differs, so the list begins with 12 rows again.
  expect(document.querySelectorAll("li").length).toBeLessThan(60);
});

test("a long list keeps its rows, and with them the focus, while it becomes a short one", async () => {
  // One more than the 20 rows that are still animated, so removing one crosses that limit.
  const sites = Array.from({ length: 21 }, (_, index) => ({ id: `Kino ${index + 1}` }));
  const drawSites = (items: typeof sites) => (
    <RowList
      items={items}
      className="sites"
      itemClassName="site"
      spring={{ stiffness: 500, damping: 50 }}
    >
      {({ id }) => <button type="button">{id}</button>}
    </RowList>
  );
  const page = await draw(drawSites(sites));
  const next = page.getByRole("button", { name: "Kino 3", exact: true });
  next.element().focus();
  await page.redraw(drawSites(sites.toSpliced(1, 1)));
  await expect.element(next).toHaveFocus();
});
