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
  await expect.element(page.getByText("Film 14", { exact: true })).toBeVisible();
  expect(document.querySelectorAll(".film").length).toBeLessThan(60);
  await expect
    .poll(
      () => {
        window.scrollTo(0, document.body.scrollHeight);
        return document.querySelectorAll(".film").length;
      },
      { timeout: 5000 },
    )
    .toBe(150);
  expect(document.querySelectorAll("li")).toHaveLength(150);

  // Loaded again
  await page.redraw(drawFilms(films.map((film) => ({ ...film }))));
  expect(document.querySelectorAll("li")).toHaveLength(150);
  await page.redraw(drawFilms(films.toReversed()));
  expect(document.querySelectorAll("li").length).toBeLessThan(60);
});
