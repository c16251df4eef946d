/*
 * Checks which addresses isLinkAddress accepts: web, phone and mail schemes in any case, and paths
 * without a scheme, but no address that fails to parse.
 */
import { expect, it } from "vitest";
import { isLinkAddress } from "./isLinkAddress.ts";

it.each([
  ["https://kino.example/terms", true],
  ["/films", true],
  ["tel:+4940123456", true],
  ["MAILTO:kasse@kino.example", true],
  [" java\nscript:alert(1)", false],
  ["JavaScript:alert(1)", false],
  ["data:text/html,<script>alert(1)</script>", false],
  ["blob:https://kino.example/1", false],
  ["https://", false],
])("%j can be opened: %s", (address, isOpened) => expect(isLinkAddress(address)).toBe(isOpened));
