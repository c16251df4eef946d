type Scalar = string | number | boolean | ((...parameters: never) => unknown) | null | undefined;

type PartDefaults<Part> = Part extends readonly (infer Entry)[]
  ? HasDefaults<Entry> extends true
    ? [Defaults<Entry>]
    : []
  : Defaults<Part>;

/** Whether a record or a list that the contract requires is somewhere in it. */
type HasDefaults<Value> = Value extends Scalar
  ? false
  : Value extends readonly (infer Entry)[]
    ? HasDefaults<Entry>
    : object extends Defaults<Value>
      ? false
      : true;

type IsOptional<Value, Key extends keyof Value> = object extends Pick<Value, Key> ? true : false;

/** The fields of a kind. */
type KeyOf<Value, Kind extends "scalar" | "required" | "optional"> = {
  [Key in keyof Value]-?: NonNullable<Value[Key]> extends Scalar
    ? Kind extends "scalar"
      ? Key
      : never
    : IsOptional<Value, Key> extends false
      ? Kind extends "required"
        ? Key
        : never
      : Kind extends "optional"
        ? HasDefaults<NonNullable<Value[Key]>> extends true
          ? Key
          : never
        : never;
}[keyof Value];

/** Returns the defaults of what is in a part that itself stays absent. */
type IfPresent<Part> = () => PartDefaults<NonNullable<Part>>;

/**
 * What a record of the contract has in any case, also if the server leaves it out. The compiler
 * demands each list and record that the contract requires:
 * - a list is `[]`, or `[entry]` with the defaults of its entries;
 * - a record has its own defaults, in a function if it must not be made up, such as an order;
 * - an optional part is such a function, too, and only listed if it has something to complete;
 * - texts and numbers may have a default, where pages can't do without.
 */
export type Defaults<Value> = {
  [Key in KeyOf<Value, "required">]: PartDefaults<NonNullable<Value[Key]>> | IfPresent<Value[Key]>;
} & {
  [Key in KeyOf<Value, "optional">]: IfPresent<Value[Key]>;
} & { [Key in KeyOf<Value, "scalar">]?: NonNullable<Value[Key]> };
