import { isPlainObject, mapFields } from "ulk-domain/records";
import { mobileCoreLogger } from "../logs/loggers.ts";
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

interface Completion {
  /** What stands for a value that is missing. */
  getUnset: (name: string, builtIn: unknown) => unknown;
  /** Whether a value can be used in place of the built-in one, such as a number for a number. */
  isAlike: (value: unknown, builtIn: unknown) => boolean;
}

/** Gives a record what the built-in one has, at any depth. Only what lacks something is copied. */
const complete = (given: Fields, builtIn: Fields, how: Completion): Fields =>
  mapFields(given, Object.keys(builtIn), (name) => {
    const model = builtIn[name];
    const value = given[name] ?? how.getUnset(name, model);
    if (isPlainObject(value) && isPlainObject(model)) return complete(value, model, how);
    if (value === undefined || how.isAlike(value, model)) return value;
    mobileCoreLogger.warn(`The chain's content is used without ${name}, which can't be read.`);
    return model;
  });

const isOneOf = (names: readonly string[], name: string) => names.includes(name);

const getUnsetSetting = (name: string, builtIn: unknown) => {
  if (isOneOf(choices, name)) return builtIn;
  if (Array.isArray(builtIn)) return [];
  return isPlainObject(builtIn) && !isOneOf(switches, name) ? {} : undefined;
};

const settings: Completion = {
  getUnset: getUnsetSetting,
  isAlike: (value, builtIn) =>
    typeof value === typeof builtIn && Array.isArray(value) === Array.isArray(builtIn),
};

/** The settings of a chain that may have removed some of the built-in ones. */
export const completeSettings = <BuiltIn extends object>(
  given: object | undefined,
  builtIn: BuiltIn,
) => complete((given ?? {}) as Fields, builtIn as Fields, settings) as Settings<BuiltIn>;

/** What a placeholder is written as: "${price|c}", but not "${price|currency}", which nobody could fill in. */
const unknownKind = /\$\{[^{}|]*\|(?!(?:n|c|d|pn)(?:\||\s*\}))/i;

const isFillable = (text: unknown) => typeof text !== "string" || !unknownKind.test(text);

const texts: Completion = {
  getUnset: (_, text) => text,
  // A text can also be a list of its parts.
  isAlike: (value, builtIn) => {
    if (isPlainObject(builtIn)) return false;
    if (typeof value === "string") return isFillable(value);
    return (
      Array.isArray(value) && value.every((part: Partial<ContentTextPart>) => isFillable(part.text))
    );
  },
};

/** The chain's texts. A text that it lacks is the built-in one: no page can do without the words on its buttons. */
export const completeTexts = <BuiltIn extends object>(
  given: object | undefined,
  builtIn: BuiltIn,
) => complete((given ?? {}) as Fields, builtIn as Fields, texts) as Texts<BuiltIn>;
