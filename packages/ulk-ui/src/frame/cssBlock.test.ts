import { expect, test } from "vitest";
import { cssBlock } from "./cssBlock.ts";

const css = cssBlock("wx-seat");

test.each([
  ["a block alone", css.block(), "wx-seat"],
  [
    "the caller's class last",
    css.block({ selected: true }, "mine"),
    "wx-seat wx-seat--selected mine",
  ],
  ["modifiers in kebab case", css.block({ hasIcon: true }), "wx-seat wx-seat--has-icon"],
  ["texts with their name", css.block({ type: "SofaLeft" }), "wx-seat wx-seat--type-sofa-left"],
  ["nothing for what isn't so", css.block({ a: false, b: undefined, c: "", d: null }), "wx-seat"],
  [
    "elements",
    css.element("label", { size: "Large" }),
    "wx-seat__label wx-seat__label--size-large",
  ],
])("writes %s", (_, written, expected) => expect(written).toBe(expected));
