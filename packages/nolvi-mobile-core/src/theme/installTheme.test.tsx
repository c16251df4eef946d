/*
 * Installs fonts with hostile names and checks the rules that the browser has made of them.
 */
import { expect, test, vi } from "vitest";
import { installFontFaces } from "./installTheme.ts";

/**
 * Reads parsed rules instead of the written text, so a declaration that the browser rejects is
 * absent.
 */
const getRules = () =>
  Array.from(document.head.querySelectorAll("style"))
    .filter(({ textContent }) => textContent.includes("@font-face"))
    .flatMap(({ sheet }) => Array.from(sheet?.cssRules ?? [], ({ cssText }) => cssText));

test("fonts are installed as they are named, without those of before and unknown files", () => {
  const error = vi.spyOn(console, "error").mockReturnValue();
  installFontFaces([{ family: "Old", fontFaces: [{ source: "/old.ttf" }] }]);
  // The style loses its punctuation and is then no valid value, so no font-style is expected. The
  // SVG file is logged and skipped.
  installFontFaces([
    {
      family: "Ann's; } body { color: red",
      fontFaces: [
        { source: "/ann.svg" },
        { source: "/a') ann.woff2", weight: 700, style: "italic; } body { color: red" },
      ],
    },
  ]);
  expect(getRules()).toEqual([
    `@font-face { font-family: "Ann's; } body { color: red"; src: url("/a') ann.woff2") format("woff2"); font-weight: 700; font-display: swap; }`,
  ]);
  expect(error.mock.calls.flat().join()).toContain("Unsupported font source extension");
});
