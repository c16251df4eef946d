import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { childrenSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";

const { any, isEqualTo, nonEmptyString, object, optional } = validators;

export const completedOrderContextDefaults = {
  displayText: {
    failedToLoadDataTitle: "Sorry, something went wrong.",
    failedToLoadDataMessage: "Refresh your browser to try loading your order again.",
    failedToLoadDataRetryButtonLabel: "Try again",
    orderNotFoundTitle: "Sorry, we couldn't find your order.",
    orderNotFoundMessage:
      "Your order may have expired, or the URL may be invalid. Please contact cinema support for assistance.",
  },
  assets: {
    failedToLoadDataIconName: "generic-error-message",
    failedToLoadDataRetryButtonIconName: "arrow-clockwise",
    loadingIndicatorIconName: "ticket",
    orderNotFoundIconName: "generic-error-message",
  },
};

const common = {
  displayText: textsSchema(completedOrderContextDefaults.displayText),
  assets: textsSchema(completedOrderContextDefaults.assets),
  children: childrenSchema,
};
const absent = optional(isEqualTo(undefined));

export const completedOrderContextSchema = any([
  object({ ...common, orderId: nonEmptyString, journeyReference: absent }),
  object({ ...common, orderId: absent, journeyReference: nonEmptyString }),
]);

export type CompletedOrderContextProps = CheckedBy<typeof completedOrderContextSchema>;
