import type { SchemaCheck } from "ulk-domain/validation";

type KeyOf<Union> = Union extends unknown ? keyof Union : never;
type FieldOf<Union, Key> = Union extends unknown
  ? Key extends keyof Union
    ? Union[Key]
    : never
  : never;

/** Makes every field required, as the compiler would overlook a missing optional one. */
type Complete<Value> = Value extends (...args: never) => unknown
  ? Value
  : { -readonly [Key in keyof Value]-?: Complete<Exclude<Value[Key], undefined>> };

type DifferentKey<One, Other> = {
  [Key in KeyOf<One> | KeyOf<Other>]: Key extends KeyOf<One> & KeyOf<Other>
    ? [FieldOf<One, Key>, FieldOf<Other, Key>] extends [FieldOf<Other, Key>, FieldOf<One, Key>]
      ? never
      : Key
    : Key;
}[KeyOf<One> | KeyOf<Other>];

/**
 * A schema with exactly the props of a component, at any depth. For another schema the compiler's
 * message ends with the names of the props that differ.
 */
export type SchemaOfProps<Props, Checked> = SchemaCheck<Checked> &
  (DifferentKey<Complete<Props>, Complete<Checked>> extends infer Key
    ? [Key] extends [never]
      ? unknown
      : { differentProps: Key & string }
    : never);
