/*
 * Draws the whole carousel in a browser against a simulated chain that is started once for all
 * tests here. Each test passes its slides to drawSlides and gets back the spy that stands for
 * navigation, so that it can check both what is shown and which slide was reported. Some tests
 * make the chain fail or name films that it can't show, and silence console.error meanwhile.
 */
import type { HeroBannerSlide } from "nolvi-mobile-core/content";
import {
  buildTenantFallbackConfig,
  defaultTenantMobileConfig,
  MobileConfigContext,
} from "nolvi-mobile-core/settings";
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../../../ulk-ui/src/root/testing/draw.tsx";
import { startCinema } from "../../../../ulk-ui/src/root/testing/startCinema.ts";
import { HeroBannerCarousel } from "./HeroBannerCarousel.tsx";

const chain = await startCinema();
const config = buildTenantFallbackConfig(defaultTenantMobileConfig);

/**
 * The name serves as alternative text, by which the tests find the picture and its link. Without a
 * section there is no destination. The raw quotes in the address also put the quoting of the
 * slide's background to the test.
 */
const picture = (name: string, section?: string): HeroBannerSlide => ({
  type: "Image",
  image: `data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 16 9"><title>${name}</title></svg>`,
  altText: name,
  destination: section === undefined ? undefined : { page: section },
});

/**
 * Makes a new spy for each drawing, and hands it over only after the drawing is done, so calls
 * from an earlier one don't count.
 */
const drawSlides = (...carouselItems: HeroBannerSlide[]) => {
  const onNavigateToItem = vi.fn();
  return draw(
    <MobileConfigContext value={config}>
      <HeroBannerCarousel carouselItems={carouselItems} onNavigateToItem={onNavigateToItem} />
    </MobileConfigContext>,
  ).then(() => onNavigateToItem);
};

test("a film that can't be loaded is tried again without leaving the page", async () => {
  const log = vi.spyOn(console, "error").mockReturnValue();
  await chain.interfere("GET films/{filmId}", { status: 500 });
  const onNavigateToItem = await drawSlides({ type: "Film", filmId: "signal" });
  await page.getByRole("button", { name: "Retry" }).click();
  await expect.element(page.getByRole("link", { name: "Deep Signal" })).toBeVisible();
  // The slide had no link around the Retry button when it was clicked; otherwise the click would
  // have bubbled up to the link and been reported here.
  expect(onNavigateToItem).not.toHaveBeenCalled();
  log.mockRestore();
});

test("a film that the chain doesn't have is left out, and so is a banner of such films", async () => {
  const log = vi.spyOn(console, "error").mockReturnValue();
  // A function, so that expect.poll counts anew on each try until the banner is gone.
  const banners = () => document.querySelectorAll(".nm-hero-banner-carousel").length;
  await drawSlides({ type: "Film", filmId: "lost" });
  await expect.poll(banners).toBe(0);
  await drawSlides({ type: "Film", filmId: "over" }, picture("Popcorn"));
  await expect.element(page.getByRole("img", { name: "Popcorn" })).toBeVisible();
  // Of two slides only the picture is left, so the indicators go as they do for a single slide.
  await expect.element(page.getByRole("tab")).not.toBeInTheDocument();
  log.mockRestore();
});

test("slides lead to their film or page", async () => {
  const slides = [
    { type: "Film" as const, filmId: "ferry" },
    picture("Popcorn", "Food & drink"),
    picture("Vouchers", "Gift shop"),
  ];
  const onNavigateToItem = await drawSlides(...slides);
  const film = page.getByRole("link", { name: "Last Ferry to Sandholm" });
  await expect.element(film).toHaveAttribute("href", "/films/ferry");
  await film.click();
  // Exactly one call, with the slide itself and not its path.
  expect(onNavigateToItem.mock.calls).toEqual([[slides[0]]]);

  const popcorn = page.getByRole("link", { name: "Popcorn" });
  await expect.element(popcorn).toHaveAttribute("href", "/food-and-drink");
  // The picture has to be there first; otherwise the missing link could just mean that the slide
  // isn't drawn. "Gift shop" gives no route, whereas "Food & drink" gives /food-and-drink.
  await expect.element(page.getByRole("img", { name: "Vouchers" })).toBeInTheDocument();
  await expect.element(page.getByRole("link", { name: "Vouchers" })).not.toBeInTheDocument();
  await expect.element(page.getByRole("tab", { name: "Slide 3" })).toBeVisible();
});

test("a single slide has no indicators", async () => {
  await drawSlides(picture("Popcorn"));
  const image = page.getByRole("img", { name: "Popcorn" });
  await expect.element(image).toBeVisible();
  // Climbs from the image to the element with the inline background. A browser drops an invalid
  // background, so an address that was quoted wrongly would leave this style empty.
  const wrapper = image.element().closest<HTMLElement>("[style]")!;
  expect(wrapper.style.backgroundImage).toContain("data:image");
  await expect.element(page.getByRole("tab")).not.toBeInTheDocument();
});
