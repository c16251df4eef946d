/**
 * Default texts of the member balance form, whose keys also shape its schema. The `${...}` parts
 * are plain text until the formatter fills them, so their names must match the parameters that the
 * header and the body pass. With a `monetaryValue` of 12.5, "Apply ${monetaryValue|c}" becomes
 * "Apply $12.50".
 */
export const memberBalanceTexts = {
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
