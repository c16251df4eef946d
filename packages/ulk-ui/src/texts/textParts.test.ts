/*
 * Checks that a text joined from parts gives back exactly those parts, even when others read the
 * same.
 */
import { expect, test } from "vitest";
import { joinParts, splitIntoParts } from "./textParts.ts";

/**
 * Builds new objects at each call, so a text made twice is recognised by equal contents and not by
 * identity.
 */
const accept = (href: string) => ["I accept the ", { text: "terms", href }];

// The whole table is built before the first test runs, so the texts for both links are already
// registered side by side when they are split.
test.each([
  ["a text with a link", joinParts(accept("/terms")), accept("/terms")],
  ["one with another link in the same words", joinParts(accept("/rules")), accept("/rules")],
  ["one that was made twice", joinParts(accept("/terms")), accept("/terms")],
  ["one with a suffix", [joinParts(accept("/terms")), "*"], [...accept("/terms"), "*"]],
  ["a plain one in the same words", "I accept the terms", "I accept the terms"],
  ["one whose parts are all plain", joinParts(["I accept ", "all"]), "I accept all"],
])("%s has its own parts", (_, text, parts) => expect(splitIntoParts(text)).toEqual(parts));

test("a text with a link can be drawn as it is", () =>
  expect(joinParts(accept("/terms"))).toMatch(/^I accept the terms\ufeff+$/));
