/*
 * Tries the dropdown field in a browser: where its list opens, what its search finds, and where
 * the focus and the Enter key go. `CinemaField` keeps the choice as a form would, and also reports
 * it to a mock that the tests share. That way they can check the calls as well as what is on the
 * page.
 */
import { useState } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { submitOnEnter } from "../form/submitOnEnter.ts";
import { DropdownField } from "./DropdownField.tsx";

const cinemas = ["Hafenspeicher", "Genève", "Zürich"].map((text) => ({ value: text, text }));
const onChangeValue = vi.fn();

const CinemaField = () => {
  const [cinema, setCinema] = useState("Hafenspeicher");
  const change = (value: string) => {
    onChangeValue(value);
    setCinema(value);
  };
  return (
    <DropdownField
      id="cinema"
      displayText={{ label: "Your cinema", placeholder: "Choose a cinema" }}
      options={cinemas}
      value={cinema}
      onChangeValue={change}
      enableSearch
      modal={{ showModalOnMobile: true, heading: "Cinemas", searchInputPlaceholder: "Search" }}
    />
  );
};
/**
 * Locators look for their element at each use, so they can be made before anything is drawn.
 */
const button = page.getByRole("button", { name: "Your cinema" });
const list = page.getByRole("listbox", { name: "Your cinema" });

// The mock outlives a test, and calls left over from one would spoil the comparison in the next.
beforeEach(() => onChangeValue.mockClear());

// These are the two sides of the breakpoint: up to 767 pixels the modal opens under its own
// heading, and from 768 the dialog is named after the field's label.
test.each([
  { width: 767, dialog: "Cinemas" },
  { width: 768, dialog: "Your cinema" },
])("at $width pixels the list opens in the dialog $dialog", async ({ width, dialog }) => {
  await page.viewport(width, 844);
  await draw(<CinemaField />);
  await button.click();
  await expect.element(page.getByRole("dialog", { name: dialog })).toBeVisible();
  await expect.element(page.getByRole("searchbox")).toHaveFocus();
  await userEvent.keyboard("{Escape}");
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
  // Closing has to give the focus back, or keyboard users would lose their place.
  await expect.element(button).toHaveFocus();
});

/** Guests aren't as fast as two keys in one step, which the list doesn't follow. */
const chooseFirst = async () => {
  await userEvent.keyboard("{ArrowDown}");
  // This attribute names the active option. Once it isn't empty, the arrow key has taken effect
  // and Enter has something to choose.
  await expect
    .element(page.getByRole("searchbox"))
    .toHaveAttribute("aria-activedescendant", expect.stringMatching(/./));
  await userEvent.keyboard("{Enter}");
};

test.each([390, 800])("at %i pixels a search ignores case and accents", async (width) => {
  await page.viewport(width, 844);
  await draw(<CinemaField />);
  await button.click();
  // This looks like a placeholder in a template, but has to appear in the message exactly as
  // typed.
  await page.getByRole("searchbox").fill("${paris|x}");
  await expect.element(list).toHaveTextContent("No results found for '${paris|x}'");
  // Only "Zürich" matches, although the search has neither the capital nor the umlaut.
  await page.getByRole("searchbox").fill("zur");
  await expect.poll(() => page.getByRole("option").elements()).toHaveLength(1);
  await chooseFirst();
  await expect.element(button).toHaveAccessibleName("Your cinema Zürich");
  // Comparing the whole list of calls also shows that searching and moving through the options
  // reported nothing.
  expect(onChangeValue.mock.calls).toEqual([["Zürich"]]);
  // The search text isn't kept: opened again, the list has all three cinemas.
  await button.click();
  await expect.poll(() => page.getByRole("option").elements()).toHaveLength(3);
});

test("Enter in the search never submits the surrounding form", async () => {
  const submit = vi.fn();
  // The key handler and the form's own submit event lead to the same mock, so either way of
  // submitting would be noticed.
  await draw(
    <form onKeyDown={submitOnEnter(submit)} onSubmit={submit}>
      <CinemaField />
    </form>,
  );
  await button.click();
  await expect.element(page.getByRole("searchbox")).toHaveFocus();
  // No cinema matches "paris", so Enter has nothing to choose, and still must not reach the form.
  await userEvent.keyboard("paris{Enter}");
  await page.getByRole("searchbox").fill("gen");
  await expect.poll(() => page.getByRole("option").elements()).toHaveLength(1);
  await chooseFirst();
  await expect.element(button).toHaveAccessibleName("Your cinema Genève");
  expect(submit).not.toHaveBeenCalled();
});

test("choosing the selected option again closes the list without a call", async () => {
  await draw(<CinemaField />);
  await button.click();
  await page.getByRole("option", { name: "Hafenspeicher" }).click();
  await expect.element(list).not.toBeInTheDocument();
  expect(onChangeValue).not.toHaveBeenCalled();
});
