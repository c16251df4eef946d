/*
 * Compares the built class names as whole strings, so their order and the single spaces between
 * them count too.
 */
import { expect, test } from "vitest";
import { cssBlock } from "./cssBlock.ts";

const css = cssBlock("wx-seat");

// The calls to `css` run while this table is built, before the first test: one that throws fails
// the file, not its row.
test.each([
  ["a block alone", css.block(), "wx-seat"],
  [
    "the caller's class last",
    css.block({ selected: true }, "mine"),
    "wx-seat wx-seat--selected mine",
  ],
  ["modifiers in kebab case", css.block({ hasIcon: true }), "wx-seat wx-seat--has-icon"],
  [
    "text modifiers with their value",
    css.block({ type: "SofaLeft" }),
    "wx-seat wx-seat--type-sofa-left",
  ],
  [
    "no modifiers for empty values",
    css.block({ a: false, b: undefined, c: "", d: null }),
    "wx-seat",
  ],
  [
    "elements",
    css.element("label", { size: "Large" }),
    "wx-seat__label wx-seat__label--size-large",
  ],
])("builds %s", (_, actual, expected) => expect(actual).toBe(expected));
