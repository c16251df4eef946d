/*
 * Checks for amounts with tax and for translated texts; a missing field passes, one set to
 * undefined does not.
 */
import { validators } from "./validators.ts";

const { array, nonEmptyString, number, object } = validators;

export const monetaryValueSchema = object({
  valueIncludingTax: number(),
  valueExcludingTax: number(),
  tax: number(),
});

export const translatableTextSchema = object({
  text: nonEmptyString,
  translations: array({ items: object({ languageTag: nonEmptyString, text: nonEmptyString }) }),
});
