import { toPascalCase } from "ulk-domain/records";

/** What the chain asks of a form's field. */
export interface FieldSettings {
  required?: boolean;
  minLength?: number;
  maxLength?: number;
  format?: string;
}

/** Lays the chain's demands over the fields of a form. One that it doesn't name need not be filled in. */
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
