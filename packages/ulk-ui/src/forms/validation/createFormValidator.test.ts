/*
 * Checks single values against their configs, then how the validator of a form stores its results.
 * The table passes each value to `validateFieldValue` and compares the first error found. The form
 * tests use a plain object in place of React state, and can create a second validator with the
 * same check order, as happens when a form is drawn again with a new config.
 */
import { describe, expect, test } from "vitest";
import { defaultPasswordRules, ValidationError } from "../../frame/settings/fieldValidation.ts";
import type {
  FieldValidationConfig,
  FieldValidationResult,
} from "../../frame/settings/fieldValidation.ts";
import {
  createCheckOrder,
  createFormValidator,
  validateFieldValue,
  validFormResult,
} from "./createFormValidator.ts";

/**
 * This domain is what lets the table expect a correction for "ferrymail.exampel".
 */
const settings = { suggestedEmailDomains: ["ferrymail.example"] };
/**
 * Adds the days to today's date before it takes off the years. On 5 June 2030, `yearsAgo(18, 1)`
 * is "2012-06-06": somebody born then turns 18 a day later, and is still too young.
 */
const yearsAgo = (years: number, days = 0) => {
  const date = new Date();
  date.setDate(date.getDate() + days);
  // Months count from 0, and the format wants two digits for both parts.
  const [month, day] = [date.getMonth() + 1, date.getDate()].map((n) => String(n).padStart(2, "0"));
  return `${date.getFullYear() - years}-${month}-${day}`;
};

/**
 * The table tries lengths on both sides of these limits: 2 and 3, 5 and 6. Spaces around the text
 * don't count, so " ab " is too short.
 */
const text: FieldValidationConfig = { type: "Text", required: true, minLength: 3, maxLength: 5 };
/**
 * An empty text is accepted without a look at the format, but undefined isn't a text and fails it.
 */
const optional: FieldValidationConfig = { type: "Text", required: false, format: "^[A-Z]+$" };
const email: FieldValidationConfig = { type: "Email", required: true };
/**
 * Both limits are themselves allowed, so "10" passes and "10.01" doesn't.
 */
const decimal: FieldValidationConfig = {
  type: "Decimal",
  required: true,
  range: { min: 1, max: 10 },
};
const integer: FieldValidationConfig = { type: "Integer", required: true };
const number: FieldValidationConfig = { type: "Number", required: true };
const adult: FieldValidationConfig = { type: "Date", required: true, minAge: 18 };
/**
 * The error is the text of the first rule that fails. "Abc1" meets the rules for letters and
 * digits, and so gets as far as the one for the length.
 */
const password: FieldValidationConfig = {
  type: "Password",
  required: true,
  maxLength: 64,
  rules: defaultPasswordRules,
};
/**
 * False and an empty array count as nothing chosen, while 0 is a value.
 */
const checkbox: FieldValidationConfig = { type: "Checkbox", required: true };
const suggestion = (value: string) => ({ error: ValidationError.EmailSuggestion, value });

test.each<[FieldValidationConfig, unknown, FieldValidationResult]>([
  [text, "  ", "Required"],
  [text, " ab ", "Length"],
  [text, "abc", undefined],
  [text, "abcde", undefined],
  [text, "abcdef", "Length"],
  [{ ...text, minLength: 0, maxLength: undefined }, "a", undefined],
  [optional, "", undefined],
  [optional, undefined, "Format"],
  [optional, "ab", "Format"],
  [email, "ann@smithandson.nz", undefined],
  [email, "ann@maths.ac.uk", undefined],
  [email, "ann@smith.me.uk", undefined],
  [email, "ann@zoo.berlin", undefined],
  [email, "ann@gmx.net", undefined],
  [email, "ann@gmial.com", suggestion("ann@gmail.com")],
  [email, "ann@ferrymail.exampel", suggestion("ann@ferrymail.example")],
  [email, "ann@intranetserver", undefined],
  [email, "ann@-box.com", "Format"],
  [email, "ann@box..com", "Format"],
  [{ ...email, customValidation: () => "Taken" }, "ann@gmial.com", "Taken"],
  [decimal, "0.5", { error: "Range" }],
  [decimal, "10", undefined],
  [decimal, "10.01", { error: "Range" }],
  [decimal, "ten", "Format"],
  [decimal, "2.", undefined],
  [integer, "12.5", "Format"],
  [integer, "-12", undefined],
  [number, "007", undefined],
  [number, "-7", "Format"],
  [adult, "2000-02-31", undefined],
  [adult, "2000-13-01", "Format"],
  [{ ...adult, required: false }, "?31/02/2000", "Format"],
  [adult, yearsAgo(18), undefined],
  [adult, yearsAgo(18, 1), "MinAge"],
  [password, "abcdefgh", "Uppercase letter"],
  [password, "Abcdefgh", "Numeric character"],
  [password, "Abc1", "At least 8 characters"],
  [password, "Abcdefg1", undefined],
  [checkbox, false, "Required"],
  [checkbox, [], "Required"],
  [checkbox, 0, undefined],
])("%o, value %o: %o", async (config, value, expected) =>
  expect(await validateFieldValue(settings, config, value)).toEqual(expected),
);

describe("a form", () => {
  // Each change is applied to `form.result` at once, so a test can read it as soon as a check has
  // been awaited. `createAgain` makes another validator that shares the order and the stored
  // result.
  const createForm = (configs: Record<string, FieldValidationConfig>) => {
    const form = { result: validFormResult };
    const order = createCheckOrder();
    const createAgain = () =>
      createFormValidator(
        settings,
        configs,
        (change) => {
          form.result = change(form.result);
        },
        order,
      );
    return { form, createAgain, ...createAgain() };
  };

  test("returns the error of each field, and accepts suggestions", async () => {
    const { form, validateForm, validateField } = createForm({ email, text });
    // `other` has no config, so it gets no entry in the errors.
    const data = { email: "ann@gmial.com", text: "ab", other: "" };
    expect(await validateForm(data)).toEqual({
      isValid: false,
      validationErrors: { email: suggestion("ann@gmail.com"), text: "Length" },
    });
    await validateField("text", "abc");
    expect(form.result.validationErrors.text).toBeUndefined();
    // The email still has its suggestion, which doesn't make the form invalid.
    expect(await validateForm({ ...data, text: "abc" })).toMatchObject({ isValid: true });
  });

  test("keeps the result of the latest check, even if an earlier one ends later", async () => {
    // Holds the function that ends each pending check, by the value it was asked about, so that
    // the test chooses which ends first.
    const answers: Record<string, (result?: string) => void> = {};
    const ask = (value: unknown) =>
      new Promise<string | undefined>((resolve) => (answers[String(value)] = resolve));
    const name: FieldValidationConfig = { type: "Other", required: true, customValidation: ask };
    const { form, validateField, createAgain } = createForm({ name });
    // The check of "free" begins second, which makes it the newest for this field although another
    // validator runs it.
    const checks = [validateField("name", "taken"), createAgain().validateField("name", "free")];
    // The required check is awaited first, so the custom one hasn't been asked yet when the calls
    // return.
    await expect.poll(() => Object.keys(answers)).toHaveLength(2);
    // The newer check ends first and is stored as valid. "Taken" then arrives for an outdated
    // value, and is left out of the stored result.
    answers.free?.();
    answers.taken?.("Taken");
    // Each caller still gets the result for its own value, whether it was stored or not.
    expect(await Promise.all(checks)).toEqual(["Taken", undefined]);
    expect(form.result).toEqual({ isValid: true, validationErrors: { name: undefined } });
  });
});
