/*
 * Draws the carousel in a browser and checks what a guest would notice: where slides lie, which
 * tab is selected and which buttons there are. Most checks poll or wait, since the engine needs
 * time to start and to scroll.
 */
import { expect, test } from "vitest";
import { draw } from "../../root/testing/draw.tsx";
import { Carousel } from "./Carousel.tsx";
import type { CarouselConfig } from "./CarouselConfig.ts";

const films = ["Ferry", "Harbour", "Lighthouse", "Storm", "Tide", "Wreck"];

/**
 * Titles are the keys, so reversing or shortening the list moves or removes elements instead of
 * just changing their texts, and the engine notices new slides.
 */
const drawSlides = (config: CarouselConfig, titles = films) => (
  <Carousel config={config}>
    {titles.map((title) => (
      <li key={title} style={{ width: 200, height: 80 }}>
        {title}
      </li>
    ))}
  </Carousel>
);

/**
 * True only if the slide lies within the window from its left to its right edge, so one that is
 * cut off doesn't count.
 */
const isOnPage = (title: string) => {
  const slide = [...document.querySelectorAll("li")].find((li) => li.textContent === title);
  const { left, right } = slide!.getBoundingClientRect();
  return left >= 0 && right <= window.innerWidth;
};

test("starts at the given slide, and returns to the first one when the slides change", async () => {
  // Index 4 is Tide, the fifth film. Once the list is reversed, Wreck comes first.
  const page = await draw(drawSlides({ scrollToSlide: 4 }));
  await expect.poll(() => isOnPage("Tide")).toBe(true);
  await page.redraw(drawSlides({}, [...films].reverse()));
  await expect.poll(() => isOnPage("Wreck")).toBe(true);
  await expect
    .element(page.getByRole("button", { name: "Scroll previous" }))
    .not.toBeInTheDocument();
});

test("indicators scroll, and the current one stops auto-play", async () => {
  // A minute is longer than the test takes, so only clicks and new slides move the carousel.
  const autoPlay = { enabled: true, delay: 60_000, showToggle: true };
  const page = await draw(drawSlides({ showPositionIndicators: true, autoPlay }));
  await expect.element(page.getByRole("button", { name: "Pause" })).toBeVisible();
  await page.getByRole("tab", { name: "Slide 2" }).click();
  await expect
    .element(page.getByRole("tab", { name: "Slide 2" }))
    .toHaveAttribute("aria-selected", "true");
  // Either name is accepted, as the click on the tab may have changed whether it plays. The next
  // click is on the current tab, which must leave auto-play stopped.
  await page.getByRole("button", { name: /Play|Pause/ }).click();
  await page.getByRole("tab", { name: "Slide 2" }).click();
  await expect.element(page.getByRole("button", { name: "Play" })).toBeVisible();
  // New slides return to the first one. That must not start auto-play again.
  await page.redraw(drawSlides({ showPositionIndicators: true, autoPlay }, films.slice(1)));
  await expect
    .element(page.getByRole("tab", { name: "Slide 1" }))
    .toHaveAttribute("aria-selected", "true");
  await expect.element(page.getByRole("button", { name: "Play" })).toBeVisible();
});

test("auto-play rests while the carousel is covered, and then goes on", async () => {
  const autoPlay = { enabled: true, delay: 1000 };
  const page = await draw(drawSlides({ showPositionIndicators: true, autoPlay }));
  const getSelected = () =>
    document.querySelector("[role=tab][aria-selected=true]")?.getAttribute("aria-label");
  await expect.poll(getSelected).toBe("Slide 2");
  page.container.style.display = "none";
  // Longer than two delays, so a carousel that kept playing would have left the second slide by
  // now.
  await new Promise((resolve) => setTimeout(resolve, 2500));
  expect(getSelected()).toBe("Slide 2");
  page.container.style.display = "";
  await expect.poll(getSelected).toBe("Slide 3");
});
