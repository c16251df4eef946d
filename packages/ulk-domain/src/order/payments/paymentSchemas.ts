import { logger } from "../../logger/logger.ts";
import type { SchemaCheck } from "../../validation/checkFor.ts";
import { validators } from "../../validation/validators.ts";

const { nonEmptyString, number, object, optional } = validators;

/** Without a value the server takes as much as the balance can pay. */
export const memberBalancePaymentSchema = object({ value: optional(number({ min: 0 })) });

export const redirectPaymentRequestSchema = object({
  languageTag: optional(nonEmptyString),
  webPaymentMethodId: number({ min: 1 }),
  redirectReturnUrl: nonEmptyString,
});

export const giftCardCredentialsSchema = object({
  cardNumber: nonEmptyString,
  pin: optional(nonEmptyString),
});

/** Throws the problem unless the value passes. The log only names the field: it may be a PIN. */
export const assertPaymentArgument = (
  value: unknown,
  check: SchemaCheck,
  name: string,
  problem: string,
) => {
  if (!check(value, logger.info, name)) throw new Error(problem);
};
