/*
 * Holds the default texts and icons of the component that loads a completed order, and the schema
 * for its props. The prop type is derived from the schema, so the two can't drift apart.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { childrenSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { completedOrderContextTexts } from "./completedOrderContextTexts.ts";

const { any, isEqualTo, nonEmptyString, object, optional } = validators;

export const completedOrderContextDefaults = {
  displayText: completedOrderContextTexts,
  assets: {
    failedToLoadDataIconName: "generic-error-message",
    failedToLoadDataRetryButtonIconName: "arrow-clockwise",
    loadingIndicatorIconName: "ticket",
    orderNotFoundIconName: "generic-error-message",
  },
};

const common = {
  displayText: textsSchema(completedOrderContextTexts),
  assets: textsSchema(completedOrderContextDefaults.assets),
  children: childrenSchema,
};
/**
 * Accepts a prop that is left out or undefined, and nothing else.
 */
const absent = optional(isEqualTo(undefined));

/**
 * Exactly one identifier has to be given: an order id alone or a journey reference alone passes,
 * while both or neither fail.
 */
export const completedOrderContextSchema = any([
  object({ ...common, orderId: nonEmptyString, journeyReference: absent }),
  object({ ...common, orderId: absent, journeyReference: nonEmptyString }),
]);

export type CompletedOrderContextProps = CheckedBy<typeof completedOrderContextSchema>;
