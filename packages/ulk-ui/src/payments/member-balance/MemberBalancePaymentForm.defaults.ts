import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { formDisplayTextSchema } from "../../forms/form/formConfig.ts";
import { headingLevelSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import type { HeadingLevel } from "../../frame/vocabulary.ts";

const texts = {
  appliedPaymentButtonLabel: "Applied ${monetaryValue|c}",
  applyPaymentButtonLabel: "Apply ${monetaryValue|c}",
  availableBalanceDescription: "You have ${availableUnits} (${monetaryValue|c})",
  changeAmountButtonLabel: "Change amount",
  errorFailedToApplyPaymentMessage: "Sorry, something went wrong. Try applying the payment again.",
  failedToLoadDataMessage: "Refresh your browser to try loading the form again.",
  failedToLoadDataTitle: "Sorry, something went wrong.",
  ineligibleBalanceHeading: "Your ${unitName} are not eligible to use on this order",
  ineligibleMembershipHeading: "${balanceTypeName} payments are unavailable for your membership",
  ineligibleMembershipDescription: "Change memberships to start earning ${unitName}",
  maximumPaymentAmountDescription:
    "Up to ${eligibleUnits} (${monetaryValue|c}) are eligible to use on this order",
  noAvailableUnitsHeading: "You have no ${unitName} to spend",
  paymentPromptDescription: "Pay for part or all of your order with your ${unitName}",
  paymentPromptHeading: "Pay with your ${balanceTypeName}",
  customAmountButtonLabel: "Select amount",
  signInButtonLabel: "Sign in",
};

export const memberBalancePaymentFormDefaults = {
  config: { allowCustomAmount: true, headerHeadingLevel: "h2" as HeadingLevel },
  assets: {
    applyPaymentButtonLoadingIconName: "spinner",
    membershipIconName: "loyalty-card",
    paymentAppliedIconName: "check",
    failedToLoadDataIconName: "warning-circle",
  },
  events: {},
  displayText: { submitButtonLabel: "Apply", cancelButtonLabel: "Cancel", ...texts },
};

const { boolean, fn, object, optional } = validators;

export const memberBalancePaymentFormSchema = object({
  config: object({
    /** Whether the member can pay less than possible. */
    allowCustomAmount: boolean(),
    headerHeadingLevel: headingLevelSchema,
  }),
  assets: textsSchema(memberBalancePaymentFormDefaults.assets),
  events: object({ onSignInButtonClicked: optional(fn()) }),
  displayText: textsSchema(texts, formDisplayTextSchema),
});
export type MemberBalancePaymentFormProps = CheckedBy<typeof memberBalancePaymentFormSchema>;
