import { isPlainObject, mapFields } from "ulk-domain/records";
import { hideText, setStandIn } from "ulk-ui/texts";
import { mobileCoreLogger } from "../logs/loggers.ts";
import type { Choice, Switch } from "../defaults/defaultCmsConfiguration.ts";
import { choices, switches } from "../defaults/defaultCmsConfiguration.ts";
import type { ContentTextPart } from "../defaults/displayTextArea.ts";
import { joinTextParts } from "./convertDisplayTextParts.ts";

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

/** The built-in texts in another wording or language. A text in parts is one text there. */
export type Texts<BuiltIn> = BuiltIn extends string | readonly ContentTextPart[]
  ? string
  : { [Name in keyof BuiltIn]: Texts<BuiltIn[Name]> };

type Fields = Record<string, unknown>;

interface Completion {
  /** What stands for a value that is missing. */
  getUnset: (name: string, builtIn: unknown) => unknown;
  /** What can be used in place of the built-in value, such as a number for a number. Else undefined. */
  read: (value: unknown, builtIn: unknown, path: string) => unknown;
}

/** Gives a record what the built-in one has, at any depth. Only what lacks something is copied. */
const complete = (given: Fields, builtIn: Fields, how: Completion, place = ""): Fields =>
  mapFields(given, Object.keys(builtIn), (name) => {
    const model = builtIn[name];
    const value = given[name] ?? how.getUnset(name, model);
    const path = `${place}.${name}`;
    if (isPlainObject(value) && isPlainObject(model)) return complete(value, model, how, path);
    // Texts in parts are read also where they are the built-in ones.
    if (value === undefined || (value === model && !Array.isArray(value))) return value;
    const usable = how.read(value, model, path);
    if (usable !== undefined) return usable;
    mobileCoreLogger.warn(
      `The chain's content is used without ${path.slice(1)}, which can't be read.`,
    );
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
  read: (value, builtIn) =>
    typeof value === typeof builtIn && Array.isArray(value) === Array.isArray(builtIn)
      ? value
      : undefined,
};

/** The settings of a chain that may have removed some of the built-in ones. */
export const completeSettings = <BuiltIn extends object>(
  given: object | undefined,
  builtIn: BuiltIn,
) => complete((given ?? {}) as Fields, builtIn as Fields, settings) as Settings<BuiltIn>;

/**
 * What names a field or anything that guests press, as some headings do; what they are asked, and what has failed;
 * prices and times.
 */
const neededTexts = new RegExp(
  [
    "Button|[aA]riaLabel|LinkText$|(Banner|Option\\w*)Description$|(Time|Date|Price)Format$",
    "((seat|ticket)Picker|filmFilterModal)\\.heading$",
    "(foodAndBeverageOnly|giftCardPaymentForm|orderSummary|option\\w+)Heading$",
    "([eE]rror|[fF]ailed)\\w*Message$",
    "Prompt$|\\.label$|(Tab|Navigation|Option|Toggle|Filter|Counter|Comment)Label$",
    "\\.(button|navigation|context\\.films|siteDropdownWrapper)\\.|\\.searchInput",
  ].join("|"),
);

/** What names a page, a dialog or a list. */
const names = new RegExp(
  [
    "(\\.pages\\.\\w+|Modal|Picker)\\.heading$|(Mode|Prompt)Title$|LegendLabel$",
    "(Modal\\w*|addTip|changeDetails|DetailsForm|ticketing)Heading$",
  ].join("|"),
);

/** A text without words of its own, such as "${rowLabel}${seatLabel}", is all there is of a value. */
const isValueAlone = (words: string) =>
  words.includes("${") && !/[a-z]{2}/i.test(words.replace(/\$\{[^{}]*\}/g, ""));

/** An editor may empty other texts to have less on a page. Screen readers still need the names. */
const readEmptied = (text: string, builtIn: string, path: string) => {
  if (neededTexts.test(path) || isValueAlone(builtIn)) return undefined;
  return names.test(path) ? hideText(builtIn) : text;
};

const texts: Completion = {
  getUnset: (_, text) => text,
  read: (value, builtIn, path) => {
    const [text, model = ""] = [value, builtIn].map(joinTextParts);
    if (typeof text !== "string" || typeof model !== "string") return undefined;
    // No words are built in. An empty list stays one: the components take no empty text there.
    if (!model) return value;
    if (text.trim() === "") return readEmptied(text, model, path);
    if (text.includes("${")) setStandIn(text, model);
    return text;
  },
};

/** The chain's texts. A text that it lacks is the built-in one: no page can do without the words on its buttons. */
export const completeTexts = <BuiltIn extends object>(
  given: object | undefined,
  builtIn: BuiltIn,
) => complete((given ?? {}) as Fields, builtIn as Fields, texts) as Texts<BuiltIn>;
