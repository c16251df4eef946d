/*
 * Checks how options are split into sections, including values and groups that match no option.
 */
import { expect, test } from "vitest";
import { getDropdownSections } from "./getDropdownSections.ts";

const options = ["Lübeck", "Sandholm", "Zürich", "Bern"].map((text) => ({ value: text, text }));

test("options without a group come first, and groups keep their own order", () => {
  // "Geneva" and "Vienna" aren't among the options: the first is skipped, and the second leaves
  // Austria empty, so that group disappears.
  const groups = [
    { label: "Switzerland", optionValues: ["Zürich", "Geneva", "Bern"] },
    { label: "Austria", optionValues: ["Vienna"] },
  ];
  const sections = getDropdownSections(options, groups);
  expect(
    sections.map(({ label, options: own }) => [label, ...own.map(({ text }) => text)]),
  ).toEqual([
    [undefined, "Lübeck", "Sandholm"],
    ["Switzerland", "Zürich", "Bern"],
  ]);
});
