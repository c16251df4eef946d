import { expect, it } from "vitest";
import { mergeFieldValidation } from "./mergeFieldValidation.ts";

it("lays the chain's demands over the fields that it names", () => {
  const fields = { givenName: { id: "given", maxLength: 99 }, taxNumber: { id: "tax" } };
  const settings = { GivenName: { required: true, minLength: 2 } };
  expect(mergeFieldValidation(fields, settings)).toEqual({
    givenName: { id: "given", required: true, minLength: 2 },
    taxNumber: { id: "tax", required: false },
  });
});
