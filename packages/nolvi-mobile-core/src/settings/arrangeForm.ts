import { toPascalCase } from "ulk-domain/records";
import type { FieldSettings, FormSettings } from "../content/FormSettings.ts";
import { mobileCoreLogger } from "../logs/loggers.ts";

type FieldNames = Readonly<Record<string, string>>;

/** A field stands where the chain has it first. One that the form doesn't know is left out. */
const arrangeSections = (sections: FormSettings["sections"] = [], names: FieldNames) => {
  const arranged = new Set<string>();
  const isNew = (name: string) => {
    if (!Object.hasOwn(names, name)) mobileCoreLogger.warn(`A form has no field ${name}.`);
    else if (!arranged.has(name)) return Boolean(arranged.add(name));
    return false;
  };
  return sections
    .map(({ title, fields = Object.keys(names) }) => ({ title, fields: fields.filter(isNew) }))
    .filter(({ fields }) => fields.length > 0);
};

const mergeField = (field: { type?: string }, settings: FieldSettings | undefined) => {
  if (!settings) return { ...field, required: false };
  const { required = false, minLength = 0, maxLength, format } = settings;
  // An address, say, always has the same format.
  if (field.type !== "Text") return { ...field, required };
  // Nothing that guests type could be long and short enough.
  const isImpossible = maxLength !== undefined && minLength > maxLength;
  return {
    ...field,
    required,
    minLength: isImpossible ? undefined : settings.minLength,
    maxLength,
    format,
  };
};

/**
 * A form as the chain wants it: its sections, and how the fields are checked. Fields without a rule are optional, and
 * those in no section are hidden, as nobody could fill them in.
 */
export const arrangeForm = <Fields extends Readonly<Record<string, { type?: string }>>>(
  settings: FormSettings | undefined,
  names: FieldNames,
  validation: Fields,
) => {
  const sections = arrangeSections(settings?.sections, names);
  const shown = new Set(sections.flatMap(({ fields }) => fields));
  const merged = Object.entries(validation).map(([key, field]) => {
    const name = toPascalCase(key);
    return [key, { ...mergeField(field, settings?.fields?.[name]), isHidden: !shown.has(name) }];
  });
  type Merged = { required: boolean; isHidden: boolean };
  return {
    sections,
    validation: Object.fromEntries(merged) as { [Name in keyof Fields]: Fields[Name] & Merged },
  };
};
export type ArrangedSections = ReturnType<typeof arrangeSections>;
