/*
 * Checks where a text is split into paragraphs, and that links keep their address when their text
 * is divided.
 */
import { expect, test } from "vitest";
import { splitIntoParagraphs } from "./splitIntoParagraphs.ts";

const link = (text: string) => ({ text, href: "/help" });

// Each row has a name, the parts and the expected paragraphs. One break splits a string but not a
// link, which needs an empty line.
test.each([
  ["one for each line of a text", ["Doors\nopen"], [["Doors"], ["open"]]],
  ["none for the break at the end", ["Doors\n"], [["Doors"]]],
  ["one for a link of two lines", [link("Doors\nopen")], [[link("Doors"), link("open")]]],
  ["two for a link with an empty line", [link("Doors\n\nopen")], [[link("Doors")], [link("open")]]],
  [
    "parts side by side within a line",
    ["Read ", link("this"), ".\nThen go"],
    [["Read ", link("this"), "."], ["Then go"]],
  ],
])("makes %s", (_, parts, expected) => expect(splitIntoParagraphs(parts)).toEqual(expected));
