/*
 * Checks at run time what TypeScript can't enforce for props that come from untyped code. Schemas
 * for plain values are built from the shared validators. Those for React values are written by
 * hand: they return whether the value fits, and report a message with the path of the prop if it
 * doesn't. The display text schemas build on each other, from a record to a part and then to a
 * whole text.
 */
import { isValidElement } from "react";
import type { ComponentType, ReactNode, Ref } from "react";
import type { DisplayTextLabel, DisplayTextPart } from "ulk-domain/notifications";
import { validators } from "ulk-domain/validation";
import type { SchemaCheck } from "ulk-domain/validation";
import { ButtonColor, headingLevels, IconPosition, Size } from "./vocabulary.ts";

const { any, array, boolean, fn, nonEmptyString, number, object, oneOf, optional } = validators;

export const buttonColorSchema = oneOf(ButtonColor);
export const sizeSchema = oneOf(Size);
export const iconPositionSchema = oneOf(IconPosition);
export const headingLevelSchema = oneOf(headingLevels);
/** In pixels. */
export const imageSizeSchema = object({
  width: optional(number({ min: 1 })),
  height: optional(number({ min: 1 })),
});

/**
 * The mark that React puts on elements, portals and wrapped components; undefined for null,
 * undefined and values without it.
 */
const typeOf = (value: unknown) => (value as { $$typeof?: symbol } | null | undefined)?.$$typeof;

const isElementOrPortal = (value: unknown) =>
  isValidElement(value) || typeOf(value) === Symbol.for("react.portal");

/** Lists can be among other children. */
const hasElement = (value: unknown): boolean =>
  Array.isArray(value) ? value.some(hasElement) : isElementOrPortal(value);

/**
 * Needs an element or a portal at some depth, so `[null, [<b />]]` passes, while text alone,
 * `false` or an empty list is reported.
 */
export const childrenSchema: SchemaCheck<ReactNode> = (value, report, path) => {
  if (hasElement(value)) return true;
  report(`${path} must be provided. This component requires children to render any UI.`);
  return false;
};

/** Components are functions, or objects created by wrappers such as `memo`. */
export const componentSlotSchema: SchemaCheck<ComponentType<never>> = (value, report, path) => {
  // An element such as `<Foo />` has a `$$typeof` too, so it has to be excluded: the slot takes
  // `Foo` itself. For an unmarked object this is undefined rather than false, hence `Boolean`
  // below.
  const isComponent = typeof value === "function" || (typeOf(value) && !isElementOrPortal(value));
  if (!isComponent) report(`${path} is not a component.`);
  return Boolean(isComponent);
};

export const refSchema: SchemaCheck<Ref<unknown>> = (value, report, path) => {
  // `typeof null` is "object", so null passes; undefined and string refs don't.
  const isRef = typeof value === "function" || typeof value === "object";
  if (!isRef) report(`${path} must be a function, an object or null.`);
  return isRef;
};

/**
 * Without names, `internalAction` may be any text that isn't empty; with them, only one of the
 * names.
 */
const displayTextPartRecordSchema = (actionNames?: readonly string[]) =>
  object({
    text: nonEmptyString,
    iconName: optional(nonEmptyString),
    className: optional(nonEmptyString),
    href: optional(nonEmptyString),
    onClick: optional(fn<NonNullable<DisplayTextPart["onClick"]>>()),
    openInNewTab: optional(boolean()),
    internalAction: optional(actionNames ? oneOf(actionNames) : nonEmptyString),
  });

const displayTextPartSchema = (actionNames?: readonly string[]) =>
  any([nonEmptyString, displayTextPartRecordSchema(actionNames)]);

/** Parts of the text can only use these internal actions. */
export const displayTextValueSchemaWithActions = (
  actionNames?: readonly string[],
): SchemaCheck<DisplayTextLabel> => {
  // Used both alone and as the item of a list, so "Tip", `{ text: "Tip" }` and a list that mixes
  // the two are all valid.
  const part = displayTextPartSchema(actionNames);
  return any([part, array({ items: part })]);
};

/**
 * For texts whose internal actions aren't limited to certain names.
 */
export const displayTextValueSchema = displayTextValueSchemaWithActions();
