import type { SchemaCheck } from "./checkFor.ts";
import { ofType, ValueType } from "./valueTypes.ts";

const isRecord = ofType(ValueType.Object);

/** Runs the check of each field that the record has, until one fails. */
const eachField =
  <Value>(getCheck: (key: string) => SchemaCheck | undefined): SchemaCheck<Value> =>
  (value, report, path) =>
    isRecord(value, report, path) &&
    Object.entries(value as object).every(([key, field]) => {
      const check = getCheck(key);
      if (!check) report(`${path}.${key} not expected.`);
      return check?.(field, report, `${path}.${key}`) ?? false;
    });

type OptionalKeys<Fields> = {
  [Key in keyof Fields]-?: undefined extends Fields[Key] ? Key : never;
}[keyof Fields];

/** Fields that may be undefined may be left out. */
type WithOptionalFields<Fields> = Omit<Fields, OptionalKeys<Fields>> &
  Partial<Pick<Fields, OptionalKeys<Fields>>>;

/** Makes editors show one record. */
type Flat<Fields> = { [Key in keyof Fields]: Fields[Key] };

/**
 * A record with no other fields than those of the shape. Missing fields pass: to require one, set
 * it to undefined, as defaults do.
 */
export const object = <Fields extends object>(shape: {
  [Key in keyof Fields]-?: SchemaCheck<Fields[Key]>;
}) =>
  eachField<Flat<WithOptionalFields<Fields>>>((key) =>
    Object.hasOwn(shape, key) ? shape[key as keyof Fields] : undefined,
  );

/** A record of any fields, each of which passes the check. */
export const objectOf = <Value>(check: SchemaCheck<Value>) =>
  eachField<Record<string, Value>>(() => check);
