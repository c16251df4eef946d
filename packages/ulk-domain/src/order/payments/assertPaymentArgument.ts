import { logger } from "../../logger/logger.ts";
import type { SchemaCheck } from "../../validation/checkFor.ts";

/** Fails with the problem unless the value passes. The log names the field; it may hold a PIN. */
export const assertPaymentArgument = (
  value: unknown,
  check: SchemaCheck,
  name: string,
  problem: string,
) => {
  if (!check(value, logger.info, name)) throw new Error(problem);
};
