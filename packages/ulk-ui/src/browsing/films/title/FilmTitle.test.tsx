/*
 * Checks the rating's fallback against a demo chain that has an icon for one rating and none for
 * the other.
 */
import { startDemoChain } from "demo-chain/server";
import { cdnClient } from "ulk-domain/media";
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../../root/testing/draw.tsx";
import { exampleFilms, exampleRatings } from "../exampleFilms.ts";
import { FilmTitleUI } from "./FilmTitleUI.tsx";

test("a rating without an icon is shown as text", async () => {
  const { url } = await startDemoChain();
  // The icons' addresses are built from this host while drawing, so it must be set first.
  cdnClient.update({ wexel: { url } });
  const { from16, from18 } = exampleRatings;
  await draw([
    <FilmTitleUI key="16" as="h2" film={exampleFilms.ferry} censorRating={from16} />,
    <FilmTitleUI key="18" as="h2" film={exampleFilms.signal} censorRating={from18} />,
  ]);
  // The text appears only once the image has failed, hence the waiting assertion.
  await expect.element(page.getByText("18")).toBeVisible();
  await expect.element(page.getByRole("img", { name: "16" })).toBeVisible();
});
