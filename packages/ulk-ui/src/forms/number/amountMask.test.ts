/*
 * Checks that an amount comes out the same whether typed key by key or pasted at once, in
 * languages with different thousands separators, and that the result parses to the right number.
 */
import { maskitoTransform } from "@maskito/core";
import { expect, it } from "vitest";
import { amountMask, readAmount } from "./amountMask.ts";

const thousandsSeparators = { English: ",", French: " ", German: "." };

it.each<{ language: keyof typeof thousandsSeparators; text: string; shown: string }>([
  { language: "English", text: "7", shown: "7" },
  { language: "English", text: "12.345", shown: "12.34" },
  { language: "English", text: "12,5", shown: "12,5" },
  { language: "English", text: "12.5,", shown: "12.5" },
  { language: "English", text: "1,250", shown: "1250" },
  { language: "English", text: "1,250.5", shown: "1250.5" },
  { language: "English", text: "0,250", shown: "0,25" },
  { language: "French", text: "12.5", shown: "12.5" },
  { language: "French", text: "1 250,5", shown: "1250,5" },
  { language: "German", text: "12,345", shown: "12,34" },
  { language: "German", text: "1.250", shown: "1250" },
  { language: "German", text: "1.250,5", shown: "1250,5" },
])("$text in $language is shown as $shown, typed and pasted", ({ language, text, shown }) => {
  const mask = amountMask({
    thousandsSeparator: thousandsSeparators[language],
    decimalPrecision: 2,
  });
  // Each key is added to what the mask left of the earlier ones. "1,250" passes through "1,25",
  // still with decimals, before the last "0" makes it "1250".
  const typed = Array.from(text).reduce((before, key) => maskitoTransform(before + key, mask), "");
  // The symbol and the space in front have to be dropped by the mask.
  const pasted = maskitoTransform(`€ ${text}`, mask);
  expect([typed, pasted]).toEqual([shown, shown]);
  // The expected text may have a decimal comma, which `Number` cannot read: "12,5" is compared as
  // 12.5.
  expect(readAmount(typed)).toBe(Number(shown.replace(",", ".")));
});
