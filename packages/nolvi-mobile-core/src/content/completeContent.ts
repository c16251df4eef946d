import { isPlainObject, mapFields } from "ulk-domain/records";
import { hideText, setStandIn } from "ulk-ui/texts";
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
    if (value === undefined || value === model) return value;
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

const getWords = (text: ContentText = "") =>
  typeof text === "string"
    ? [text]
    : text.map((part: Partial<ContentTextPart>) => `${part.text ?? ""}`);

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

/**
 * Titles and what guests press are drawn as they are: bold words there would keep the page from being drawn. The
 * headings within a ticket can have them.
 */
const plainTexts =
  /[bB]utton|BannerDescription|[aA]riaLabel|[pP]laceholder|\.navigation\.|\.(?!orderDetails|itemDeliveryList)\w*([hH]eading|[tT]itle)$/;

/** A text without words of its own, such as "${rowLabel}${seatLabel}", is all there is of a value. */
const isValueAlone = (words: string) =>
  words.includes("${") && !/[a-z]{2}/i.test(words.replace(/\$\{[^{}]*\}/g, ""));

/** An editor may empty other texts to have less on a page. Screen readers still need the names. */
const readEmptied = (text: ContentText, builtIn: ContentText, path: string) => {
  const words = getWords(builtIn).join("");
  if (neededTexts.test(path) || isValueAlone(words)) return undefined;
  return names.test(path) ? hideText(words) : text;
};

/** The built-in text stands in for the chain's if that can't be filled in, and for each of its parts. */
const setStandIns = (text: ContentText, builtIn: ContentText) => {
  const standIns = getWords(builtIn);
  const words = getWords(text);
  if (words.length !== standIns.length) return;
  for (const [index, standIn] of standIns.entries())
    if (standIn && words[index]?.includes("${")) setStandIn(words[index], standIn);
};

const texts: Completion = {
  getUnset: (_, text) => text,
  read: (value, builtIn, path) => {
    // A text can also be a list of its parts.
    if (isPlainObject(builtIn) || !(typeof value === "string" || Array.isArray(value)))
      return undefined;
    const model = builtIn as ContentText;
    const words = getWords(value as ContentText).join("");
    const isPlain = typeof model === "string" && plainTexts.test(path);
    const text = isPlain ? words : (value as ContentText);
    if (words.trim() === "") return readEmptied(text, model, path);
    setStandIns(text, model);
    return text;
  },
};

/** The chain's texts. A text that it lacks is the built-in one: no page can do without the words on its buttons. */
export const completeTexts = <BuiltIn extends object>(
  given: object | undefined,
  builtIn: BuiltIn,
) => complete((given ?? {}) as Fields, builtIn as Fields, texts) as Texts<BuiltIn>;
