/*
 * Provides checks for single string settings with a fixed syntax: currency formats, friend codes,
 * view boxes and colours. Most are regular expressions put together from smaller pieces.
 */
import { validators } from "ulk-domain/validation";
import type { SchemaCheck } from "ulk-domain/validation";
import { cssColourNames } from "./cssColourNames.ts";

const { any, nonEmptyString, object, optional, string } = validators;

/**
 * The lookaheads make the order free but reject repeats: "%s%v" and "%v %s" pass, "%s%s%v" and
 * "%s" fail.
 */
const currencyForm = string({ format: /^(?=.*%s)(?!.*%s.*%s)(?=.*%v)(?!.*%v.*%v).*$/ });

/** "%s" stands for the symbol, "%v" for the value, each once. */
export const currencyFormatSchema = any([
  currencyForm,
  object({ pos: currencyForm, neg: optional(currencyForm), zero: optional(currencyForm) }),
]);

const friendCodeLength = 20;

export const friendCodeFormatSchema: SchemaCheck<string> = (value, report, path) => {
  if (!nonEmptyString(value, report, path)) return false;
  const format = value as string;
  // Splitting yields one piece more than there are stars, so 20 stars give 21 pieces.
  if (format.split("*").length - 1 !== friendCodeLength) {
    report(`${path} must contain ${friendCodeLength} '*' placeholder characters.`);
    return false;
  }
  if (!/[a-z0-9]/i.test(format)) return true;
  report(`${path} must not contain any alphanumeric characters.`);
  return false;
};

const viewBoxNumber = String.raw`\d+(\.\d+)?`;
const viewBoxGap = String.raw`(\s|,|,\s)`;

/**
 * Only the first two numbers may be negative. The shortest match, such as "0 0 1 1", has 7
 * characters.
 */
export const viewBoxSchema = string({
  minLength: 7,
  format: new RegExp(
    `^-?${viewBoxNumber}${viewBoxGap}-?${viewBoxNumber}${viewBoxGap}${viewBoxNumber}${viewBoxGap}${viewBoxNumber}$`,
  ),
});

/**
 * Matches "5", "0.5" and ".5", but not "5.".
 */
const decimal = String.raw`\d*\.?\d+`;
const listOf = (unit: string, gap: string) =>
  Array.from({ length: 3 }, () => `-?${decimal}${unit}`).join(gap);
const comma = String.raw`\s*,\s*`;
const colourForms = [
  `(${cssColourNames.join("|")})`,
  "#([0-9a-f]{3}|[0-9a-f]{4}|[0-9a-f]{6}|[0-9a-f]{8})",
  ...["", "%"].flatMap((unit) => [
    String.raw`rgba?\(\s*${listOf(unit, comma)}\s*\)`,
    String.raw`rgba?\(\s*${listOf(unit, String.raw`\s+`)}\s*\)`,
    String.raw`rgba?\(\s*${listOf(unit, comma)}${comma}${decimal}%?\s*\)`,
  ]),
];

/** The whole value must be a colour, as it is inserted into a style. */
export const colourSchema = string({ format: new RegExp(`^(${colourForms.join("|")})$`, "i") });
