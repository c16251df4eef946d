import { toPascalCase } from "ulk-domain/records";
import type { FieldSettings } from "../content/FieldSettings.ts";

/** Merges the chain's rules into the fields of a form. Fields without a rule are optional. */
export const mergeFieldValidation = <Field extends object, Name extends string>(
  fields: Record<Name, Field>,
  settings: Readonly<Record<string, FieldSettings | undefined>>,
) =>
  Object.fromEntries(
    Object.entries<Field>(fields).map(([name, field]) => {
      const own = settings[toPascalCase(name)];
      if (!own) return [name, { ...field, required: false }];
      const { required, minLength, maxLength, format } = own;
      return [name, { ...field, required, minLength, maxLength, format }];
    }),
  ) as Record<Name, Field & FieldSettings>;
