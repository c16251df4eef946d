import type { SchemaCheck } from "./checkFor.ts";
import { ofType, ValueType } from "./valueTypes.ts";

const isRecord = ofType(ValueType.Object);

/** Runs the check of each field that the record has, until one fails. */
const eachField =
  (getCheck: (key: string) => SchemaCheck | undefined): SchemaCheck =>
  (value, report, path) =>
    isRecord(value, report, path) &&
    Object.entries(value as object).every(([key, field]) => {
      const check = getCheck(key);
      if (!check) report(`${path}.${key} not expected.`);
      return check?.(field, report, `${path}.${key}`) ?? false;
    });

/**
 * A record with no other fields than those of the shape. A missing field is not missed: to require
 * one, let it be present without a value, as defaults do.
 */
export const object = (shape: Record<string, SchemaCheck>) =>
  eachField((key) => (Object.hasOwn(shape, key) ? shape[key] : undefined));

/** A record of any fields, each of which passes the check. */
export const objectOf = (check: SchemaCheck) => eachField(() => check);
