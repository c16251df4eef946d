import type { DisplayTextPart } from "ulk-domain/notifications";
import { isPlainObject, mapFields, toKebabCase } from "ulk-domain/records";
import { joinParts } from "ulk-ui/texts";
import type { ContentTextPart } from "../defaults/displayTextArea.ts";

const isAbsent = (value: unknown) =>
  value === undefined ||
  value === null ||
  (isPlainObject(value) && Object.values(value).every(isAbsent));

/** A part with only a text becomes a string; a style becomes a css class. */
const convertPart = ({ style, ...part }: ContentTextPart): string | DisplayTextPart => {
  if (style) return { ...part, className: `wx-display-text-part--${toKebabCase(style)}` };
  const { text, ...others } = part;
  return isAbsent(others) ? text : part;
};

const isTextPart = (value: unknown): value is ContentTextPart =>
  isPlainObject(value) && typeof value.text === "string";

/** A part without a text is left out. */
const convertEntry = (entry: unknown) => {
  if (isTextPart(entry) && entry.text) return convertPart(entry);
  return typeof entry === "string" ? entry : [];
};

/** Makes one text of a list of parts. */
export const joinTextParts = (value: unknown) =>
  Array.isArray(value) ? joinParts(value.flatMap(convertEntry)) : value;

/** Makes one text of each that the chain's content has in parts, at any depth. Only what needs it is copied. */
export const convertDisplayTextParts = <Texts>(texts: Texts): Texts => {
  const convert = (value: unknown): unknown => {
    if (Array.isArray(value))
      return value.some(isTextPart) ? joinTextParts(value) : value.map(convert);
    if (!isPlainObject(value)) return value;
    return mapFields(value, Object.keys(value), (name) => convert(value[name]));
  };
  return convert(texts) as Texts;
};
