/*
 * Checks that rules are found by the field's name in Pascal case, and that only Text fields take
 * more than the required flag.
 */
import { expect, it } from "vitest";
import { mergeFieldValidation } from "./mergeFieldValidation.ts";

it("lays the chain's demands over the fields that it names", () => {
  const fields = {
    givenName: { type: "Text", maxLength: 99 },
    taxNumber: { type: "Text", maxLength: 20 },
    email: { type: "Email" },
  };
  const settings = {
    GivenName: { required: true, minLength: 2 },
    Email: { required: true, format: "@" },
  };
  // The rule for GivenName has no maxLength, which clears the field's own 99.
  expect(mergeFieldValidation(fields, settings)).toEqual({
    givenName: { type: "Text", required: true, minLength: 2 },
    taxNumber: { type: "Text", required: false, maxLength: 20 },
    email: { type: "Email", required: true },
  });
});
