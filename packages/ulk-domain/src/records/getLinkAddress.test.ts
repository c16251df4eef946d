/*
 * Lists addresses with what getLinkAddress makes of each: a full address, a path within the app,
 * or undefined if it may not be opened.
 */
import { expect, it } from "vitest";
import { getLinkAddress } from "./getLinkAddress.ts";

// The URL parser drops the leading space and the line break, so the split "javascript:" is still
// recognised as a scheme.
it.each([
  ["https://kino.example/terms", "https://kino.example/terms"],
  ["www.kino.example/terms", "https://www.kino.example/terms"],
  [" kino.example ", "https://kino.example/"],
  ["//kino.example/terms", "https://kino.example/terms"],
  ["/films/ferry?day=1", "/films/ferry?day=1"],
  ["tel:+4940123456", "tel:+4940123456"],
  ["MAILTO:kasse@kino.example", "mailto:kasse@kino.example"],
  [" java\nscript:alert(1)", undefined],
  ["JavaScript:alert(1)", undefined],
  ["data:text/html,<script>alert(1)</script>", undefined],
  ["blob:https://kino.example/1", undefined],
  ["https://", undefined],
])("%j opens %j", (address, opened) => expect(getLinkAddress(address)).toBe(opened));
