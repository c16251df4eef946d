/*
 * Tests Tabs in a real page: selection by keyboard, scrolling by buttons and focus, and tabs that
 * must not move by themselves. The bar under test keeps the selected key in its state, as an app
 * would, and also reports each selection to a shared mock. Several checks measure places on the
 * screen, so they depend on the width of the window.
 */
import { useState } from "react";
import { expect, test, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import type { TabKey } from "./TabItem.ts";
import { Tabs } from "./Tabs.tsx";

const days = ["Thursday", "Friday", "Saturday", "Sunday", "Monday", "Tuesday", "Wednesday"];
const onTabSelected = vi.fn();

/**
 * All seven days are more than fit, while two do fit; the tests rely on both.
 */
const Days = ({ count = days.length }) => {
  const [day, setDay] = useState<TabKey>(0);
  const select = (key: TabKey) => {
    onTabSelected(key);
    setDay(key);
  };
  const tabs = days
    .slice(0, count)
    .map((title, key) => ({ key, title, content: `Films on ${title}` }));
  return <Tabs tabs={tabs} selectedTab={day} onTabSelected={select} displayType="Primary" />;
};

test("arrow keys only move the focus, Enter selects, and numeric keys stay numbers", async () => {
  const page = await draw(<Days />);
  await expect.element(page.getByRole("tabpanel")).toHaveTextContent("Films on Thursday");
  // Thursday is selected already, so this click only brings the focus into the bar.
  await page.getByRole("tab", { name: "Thursday" }).click();
  await userEvent.keyboard("{ArrowRight}{ArrowRight}");
  await expect.element(page.getByRole("tab", { name: "Saturday" })).toHaveFocus();
  // The focus is two tabs further, but the panel must not have followed it.
  await expect.element(page.getByRole("tabpanel")).toHaveTextContent("Films on Thursday");
  await userEvent.keyboard("{Enter}");
  await expect.element(page.getByRole("tabpanel")).toHaveTextContent("Films on Saturday");
  // The number 2, not the text "2", which this comparison would reject.
  expect(onTabSelected).toHaveBeenLastCalledWith(2);
});

test("a bar that doesn't fit scrolls with buttons, and to the focused tab", async () => {
  const page = await draw(<Days />);
  const last = page.getByRole("tab", { name: "Wednesday" });
  // Measured anew at each call, so that it can be polled while the bar is still moving.
  const isOnPage = () => last.element().getBoundingClientRect().right <= window.innerWidth;
  const previous = page.getByRole("button", { name: "Scroll previous" });
  await expect.element(previous).toBeDisabled();
  expect(isOnPage()).toBe(false);
  const next = page.getByRole("button", { name: "Scroll next" });
  await next.click();
  // Goes back from the button into the bar, where a tab that is now in view should get the focus.
  await userEvent.tab({ shift: true });
  // Not the first one, which is no longer visible.
  await expect.element(page.getByRole("tab", { name: "Thursday" })).not.toHaveFocus();
  expect(document.activeElement?.getAttribute("role")).toBe("tab");
  const scrollToEnd = async (button: typeof next) => {
    // Clicks until the button is disabled, which is how the bar shows that it has reached that
    // end.
    while (!(button.element() as HTMLButtonElement).disabled) await button.click();
  };
  await scrollToEnd(next);
  await expect.poll(isOnPage).toBe(true);
  await scrollToEnd(previous);
  await expect.poll(isOnPage).toBe(false);
  await page.getByRole("tab", { name: "Thursday" }).click();
  // The click above has put the focus on the first tab; End moves it to the last one, and the bar
  // has to follow.
  await userEvent.keyboard("{End}");
  await expect.poll(isOnPage).toBe(true);
});

test.each([2, 7])("%i tabs stay under the pointer when their engine starts", async (count) => {
  // Collects each distinct left edge, so a bar that never moves leaves exactly one entry.
  const places = new Set<number>();
  const lookAfterFrame = () =>
    requestAnimationFrame(() => {
      // The timeout lets the frame's other callbacks run first, so the place is read after their
      // changes.
      setTimeout(() => {
        // Looks at the second bar, and finds nothing until it is drawn.
        const tab = [...document.querySelectorAll("[role=tablist]")].at(1)?.firstElementChild;
        if (tab) places.add(tab.getBoundingClientRect().left);
        if (places.size < 2) lookAfterFrame();
      });
    });
  lookAfterFrame();
  // The second engine starts some frames later.
  const bars = [<Days key="first" />, <Days key="second" count={count} />];
  const page = await draw(bars);
  // Both bars must have got this class before the places are judged, or a later jump would be
  // missed.
  await expect.poll(() => document.querySelectorAll(".is-draggable")).toHaveLength(2);
  const buttons = page.getByRole("button", { name: "Scroll next", disabled: false });
  // The first bar always has seven days and can scroll on. The second one can't with two tabs, so
  // one button is enabled instead of two.
  await expect.poll(() => buttons.elements()).toHaveLength(count === 2 ? 1 : 2);
  expect(places.size).toBe(1);
});

test("a tab that the browser has scrolled to stays under the finger, and is selected", async () => {
  const page = await draw(<Days />);
  // Waits until the bar knows that it can scroll, before the browser scrolls it.
  await expect.element(page.getByRole("button", { name: "Scroll next" })).toBeEnabled();
  const last = page.getByRole("tab", { name: "Wednesday" });
  const getPlace = () => Math.round(last.element().getBoundingClientRect().right);
  // As for a screen reader, or when a tab at the edge gets the focus.
  last.element().scrollIntoView();
  const place = getPlace();
  expect(place).toBeLessThanOrEqual(window.innerWidth);
  // A bar that scrolled back to its own position would do so in a later frame, so one look isn't
  // enough.
  for (let frame = 0; frame < 5; frame++) {
    await new Promise(requestAnimationFrame);
    expect(getPlace()).toBe(place);
  }
  // The click must reach the tab at its new place and select it, not just move the bar.
  await last.click();
  await expect.element(page.getByRole("tabpanel")).toHaveTextContent("Films on Wednesday");
});
