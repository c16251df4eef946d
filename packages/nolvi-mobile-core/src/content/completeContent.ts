import { isPlainObject, mapFields } from "ulk-domain/records";
import type { Choice, Switch } from "../defaults/defaultCmsConfiguration.ts";
import { choices, switches } from "../defaults/defaultCmsConfiguration.ts";
import type { ContentText, ContentTextPart } from "../defaults/displayTextArea.ts";

/** Turns the literal types of the built-in content into general ones. */
export type General<Value> = Value extends string
  ? string
  : Value extends boolean
    ? boolean
    : Value extends readonly (infer Item)[]
      ? readonly General<Item>[]
      : Value extends object
        ? { [Name in keyof Value]: General<Value[Name]> }
        : Value;

/**
 * The built-in settings as they are left by a chain that removes some: records and lists are always there, and each
 * single setting but choices, and each record that switches something on, may be undefined.
 */
export type Settings<BuiltIn> = {
  [Name in keyof BuiltIn]: BuiltIn[Name] extends readonly unknown[]
    ? General<BuiltIn[Name]>
    : BuiltIn[Name] extends object
      ? Settings<BuiltIn[Name]> | (Name extends Switch ? undefined : never)
      : General<BuiltIn[Name]> | (Name extends Choice ? never : undefined);
};

/** The built-in texts in another wording or language. A text in parts can also be one text there. */
export type Texts<BuiltIn> = BuiltIn extends string
  ? string
  : BuiltIn extends readonly ContentTextPart[]
    ? ContentText
    : { [Name in keyof BuiltIn]: Texts<BuiltIn[Name]> };

type Fields = Record<string, unknown>;

/**
 * Gives a record what the built-in one has, at any depth. `getUnset` says what stands for a value that is missing.
 * Only what lacks something is copied.
 */
const complete = (
  given: Fields,
  builtIn: Fields,
  getUnset: (name: string, builtIn: unknown) => unknown,
): Fields =>
  mapFields(given, Object.keys(builtIn), (name) => {
    const model = builtIn[name];
    const value = given[name] ?? getUnset(name, model);
    const areRecords = isPlainObject(value) && isPlainObject(model);
    return areRecords ? complete(value, model, getUnset) : value;
  });

const isOneOf = (names: readonly string[], name: string) => names.includes(name);

const getUnsetSetting = (name: string, builtIn: unknown) => {
  if (isOneOf(choices, name)) return builtIn;
  if (Array.isArray(builtIn)) return [];
  return isPlainObject(builtIn) && !isOneOf(switches, name) ? {} : undefined;
};

/** The settings of a chain that may have removed some of the built-in ones. */
export const completeSettings = <BuiltIn extends object>(
  settings: object | undefined,
  builtIn: BuiltIn,
) => complete((settings ?? {}) as Fields, builtIn as Fields, getUnsetSetting) as Settings<BuiltIn>;

/** The chain's texts. A text that it lacks is the built-in one: no page can do without the words on its buttons. */
export const completeTexts = <BuiltIn extends object>(
  texts: object | undefined,
  builtIn: BuiltIn,
) => complete((texts ?? {}) as Fields, builtIn as Fields, (_, text) => text) as Texts<BuiltIn>;
