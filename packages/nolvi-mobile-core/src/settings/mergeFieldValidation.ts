import { toPascalCase } from "ulk-domain/records";
import type { FieldSettings } from "../content/FieldSettings.ts";

const mergeField = (field: { type?: string }, settings: FieldSettings | undefined) => {
  if (!settings) return { ...field, required: false };
  const { required, minLength, maxLength, format } = settings;
  // An address, say, always has the same format.
  return field.type === "Text"
    ? { ...field, required, minLength, maxLength, format }
    : { ...field, required };
};

/** Merges the chain's rules into the fields of a form. Fields without a rule are optional. */
export const mergeFieldValidation = <Fields extends Readonly<Record<string, { type?: string }>>>(
  fields: Fields,
  settings: Readonly<Record<string, FieldSettings | undefined>>,
) =>
  Object.fromEntries(
    Object.entries(fields).map(([name, field]) => [
      name,
      mergeField(field, settings[toPascalCase(name)]),
    ]),
  ) as { [Name in keyof Fields]: Fields[Name] & { required?: boolean } };
