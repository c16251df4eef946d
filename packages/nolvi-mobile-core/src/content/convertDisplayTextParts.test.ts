/*
 * Checks which lists of text parts become one text, and that everything around them keeps its
 * shape.
 */
import { joinParts } from "ulk-ui/texts";
import { expect, it } from "vitest";
import { convertDisplayTextParts } from "./convertDisplayTextParts.ts";

// A list is joined as soon as one entry has a string as its text, even an empty one, which then
// adds nothing: hence "" for the lone empty part, while `c: []` stays a list.
it.each([
  [
    [{ text: "Free" }, { text: "now", style: "Bold" }],
    joinParts(["Free", { text: "now", className: "wx-display-text-part--bold" }]),
  ],
  [
    [{ text: "now", style: "BoldItalic" }],
    joinParts([{ text: "now", className: "wx-display-text-part--bold-italic" }]),
  ],
  [[{ text: "Terms", link: null }], "Terms"],
  [[null, { style: "Bold" }, { text: "Terms" }], "Terms"],
  [[{ text: "", style: "Bold" }], ""],
  [[{ text: "Terms", href: "/terms" }], joinParts([{ text: "Terms", href: "/terms" }])],
  [
    { a: { b: [{ text: "Free" }] }, c: [], d: "Now", e: undefined },
    { a: { b: "Free" }, c: [], d: "Now", e: undefined },
  ],
  [
    [{ title: "One" }, "two"],
    [{ title: "One" }, "two"],
  ],
])("%j becomes %j", (texts, expected) =>
  expect(convertDisplayTextParts<unknown>(texts)).toEqual(expected),
);
