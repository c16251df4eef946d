/*
 * Checks how a chain's form settings are combined with the fields that the app knows. Sections
 * decide which fields are shown and in what order, and rules decide how they are checked. The
 * names are in Pascal case but the validation keys in camel case, so both spellings must match for
 * a field to be found.
 */
import { expect, it, vi } from "vitest";
import { arrangeForm } from "./arrangeForm.ts";

const names = {
  GivenName: "GivenName",
  Email: "Email",
  TaxNumber: "TaxNumber",
  Captcha: "Captcha",
};
const validation = {
  givenName: { type: "Text", maxLength: 99 },
  taxNumber: { type: "Text", maxLength: 20 },
  email: { type: "Email" },
};

it("lays the chain's demands over the fields that it names", () => {
  const sections = [{ fields: ["GivenName", "Email", "TaxNumber"] }];
  const fields = {
    GivenName: { required: true, minLength: 2 },
    Email: { required: true, format: "@" },
  };
  // The email keeps its own format, "@" being ignored. `maxLength` 99 gives way to the chain's
  // undefined, which `toEqual` treats as absent.
  expect(arrangeForm({ sections, fields }, names, validation).validation).toEqual({
    givenName: { type: "Text", required: true, minLength: 2, isHidden: false },
    taxNumber: { type: "Text", required: false, maxLength: 20, isHidden: false },
    email: { type: "Email", required: true, isHidden: false },
  });
});

// A section without a list takes all names not yet placed, and one left empty is dropped.
// "toString" is no field, though every object inherits it.
it.each([
  { fields: [["Email"], ["GivenName"]], shown: [["Email"], ["GivenName"]] },
  { fields: [["Email", "GivenName"], ["Email"]], shown: [["Email", "GivenName"]] },
  { fields: [["Shoes"], ["toString", "Email"]], shown: [["Email"]] },
  { fields: [["Email"], undefined], shown: [["Email"], ["GivenName", "TaxNumber", "Captcha"]] },
  { fields: [], shown: [] },
])("shows of $fields the fields $shown, and hides the others", ({ fields: lists, shown }) => {
  vi.spyOn(console, "warn").mockReturnValue();
  const sections = lists.map((fields) => ({ fields }));
  const form = arrangeForm({ sections }, names, validation);
  expect(form.sections.map(({ fields }) => fields)).toEqual(shown);
  expect(form.validation.email.isHidden).toBe(!shown.flat().includes("Email"));
  expect(form.validation.taxNumber.isHidden).toBe(!shown.flat().includes("TaxNumber"));
});
