/*
 * Runs the checks from `validators` against good and bad values and compares the exact messages.
 * Most cases are rows of tables that go through `messagesOf`, which calls a check with the path
 * "Config" and collects what it reports. Further tests cover values that resemble a type without
 * being of it, a regular expression that keeps a position, and options for which an error is
 * thrown.
 */
import { expect, it } from "vitest";
import type { SchemaCheck } from "./checkFor.ts";
import { validators } from "./validators.ts";
import type { ValueType } from "./valueTypes.ts";

const { all, any, array, isEqualTo, nonEmptyString, number, object, objectOf } = validators;
const { ofType, oneOf, optional, string } = validators;

/**
 * Besides collecting messages, it asserts for each call that a check returns true exactly when it
 * has reported nothing. A check that failed silently, or reported and still passed, would be
 * caught here.
 */
const messagesOf = (check: SchemaCheck, value: unknown) => {
  const messages: string[] = [];
  const passes = check(value, (message) => messages.push(message), "Config");
  expect(passes).toBe(messages.length === 0);
  return messages;
};

const named = object({ name: nonEmptyString });

// A row without a message expects the value to pass. Rows with several faults show where checking
// stops: `["a", 5, 6]` gives one message because 6 is not looked at after 5 has failed, and in the
// row for `all` the limit 9 is not mentioned because 5 has failed before it. The row with
// `constructor` makes sure that names inherited by the shape do not count as its fields.
it.each<{ value: unknown; check: SchemaCheck; message?: string }>([
  { check: string(), value: 5, message: "Config must be of type 'string'." },
  { check: nonEmptyString, value: "", message: "Config length cannot be shorter than 1." },
  {
    check: string({ maxLength: 2 }),
    value: "abc",
    message: "Config length cannot be longer than 2.",
  },
  {
    check: string({ format: /^\d+$/i }),
    value: "12a",
    message: "Config does not match the allowed format: /^\\d+$/i.",
  },
  { check: number({ min: 1 }), value: 0, message: "Config cannot be less than 1." },
  { check: number({ max: 3 }), value: 4, message: "Config cannot be more than 3." },
  { check: number({ min: 1 }), value: NaN, message: "Config must be of type 'number'." },
  { check: array(), value: {}, message: "Config must be of type 'Array'." },
  { check: array({ minLength: 1 }), value: [], message: "Config length cannot be shorter than 1." },
  {
    check: array({ items: nonEmptyString }),
    value: ["a", 5, 6],
    message: "Config item must be of type 'string'.",
  },
  { check: isEqualTo(5), value: "5", message: "Config does not match the expected value: 5." },
  {
    check: oneOf(["Username", "Email"]),
    value: "Phone",
    message: "Config must be one of: 'Username', 'Email'.",
  },
  { check: named, value: {} },
  { check: named, value: { name: undefined }, message: "Config.name must be of type 'string'." },
  { check: named, value: { constructor: 1 }, message: "Config.constructor not expected." },
  { check: named, value: [], message: "Config must be of type 'object'." },
  {
    check: objectOf(named),
    value: { a: { name: "" } },
    message: "Config.a.name length cannot be shorter than 1.",
  },
  { check: optional(number()), value: undefined },
  { check: optional(number()), value: null, message: "Config must be of type 'number'." },
  { check: optional(number(), { allowNull: true }), value: null },
  {
    check: optional(number(), { allowNull: true }),
    value: undefined,
    message: "Config must be of type 'number'.",
  },
  { check: any([number(), string()]), value: "a" },
  {
    check: any([number(), named]),
    value: { age: 3 },
    message:
      "Config must meet at least one of the following criteria:\n- Config must be of type 'number'.\n- Config.age not expected.",
  },
  {
    check: all([number({ min: 5 }), number({ min: 9 })]),
    value: 1,
    message: "Config must meet all of the following criteria:\n- Config cannot be less than 5.",
  },
])("$value: $message", ({ check, value, message }) =>
  expect(messagesOf(check, value)).toEqual(message === undefined ? [] : [message]),
);

// In each row `value` has the type and `alike` only resembles it, such as "1" for a number. The
// row for "Element" is the exception, with undefined for both.
it.each<{ type: ValueType; value: unknown; alike: unknown }>([
  { type: "object", value: {}, alike: Object.create(null) },
  { type: "object", value: { constructor: "" }, alike: new Map() },
  { type: "number", value: Infinity, alike: "1" },
  { type: "Error", value: new TypeError(), alike: { message: "" } },
  { type: "undefined", value: undefined, alike: null },
  { type: "Element", value: undefined, alike: undefined },
])("distinguishes $type from similar values", ({ type, value, alike }) => {
  // Without a DOM there is no element to pass the check, so for this type only the rejection is
  // tested.
  if (type !== "Element") expect(messagesOf(ofType(type), value)).toEqual([]);
  expect(messagesOf(ofType(type), alike)).toEqual([`Config must be of type '${type}'.`]);
});

it("gives the same result each time with a global expression", () => {
  // After a match in "a", `test` would leave the expression at position 1, and a second call would
  // start behind the only letter and fail. Calling the same check twice shows that no position is
  // carried over.
  const check = string({ format: /a/g });
  expect([messagesOf(check, "a"), messagesOf(check, "a")]).toEqual([[], []]);
});

// Each `build` is a function so that the error is thrown inside of `expect`, not while the table
// is made.
it.each([
  {
    build: () => string({ minLength: 2, maxLength: 1 }),
    error: "maxLength cannot be less than minLength.",
  },
  { build: () => number({ min: 2, max: 1 }), error: "max cannot be less than min." },
  { build: () => oneOf([]), error: "oneOf values cannot be an empty array." },
  { build: () => any([]), error: "At least one validator function must be provided." },
  {
    // This check has to be run as well as created: with no `minLength`, -1 is compared with
    // -Infinity and passes when the check is created. The error comes once the length of a list is
    // measured.
    build: () => messagesOf(array({ maxLength: -1 }), []),
    error: "maxLength cannot be a negative value.",
  },
])("throws for contradictory options: $error", ({ build, error }) => expect(build).toThrow(error));
