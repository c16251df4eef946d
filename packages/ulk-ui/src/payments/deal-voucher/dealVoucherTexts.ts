/** What the form and its list of vouchers have in common. */
export const dealVoucherTagTexts = {
  appliedDealVoucherLabel: "${maskedBarcode}",
  unappliedDealVoucherLabel: "${maskedBarcode} not applied",
  errorFailedToRemoveMessage:
    "Your voucher could not be removed from your order. Please try again.",
};

/**
 * Adds the form's own texts to the shared ones. The spread comes first, so a key repeated below it
 * would replace the shared text. The form uses errorVoucherInvalidForOrderMessage even after a
 * voucher was added, as the body of the warning that it isn't applied.
 */
export const dealVoucherTexts = {
  ...dealVoucherTagTexts,
  errorVoucherAlreadyAddedMessage: "The voucher you entered has already been added to your order",
  errorVoucherCredentialsInvalidMessage: "The voucher number or PIN you entered was incorrect",
  errorVoucherInvalidatedMessage: "This voucher cannot be used",
  errorNoVoucherRedemptionsLeftMessage: "This voucher has no redemptions left",
  errorVoucherExpiredMessage: "This voucher has expired",
  errorVoucherInvalidForOrderMessage: "This voucher is not valid for this order",
  errorDealNotAvailableOnSalesChannelMessage: "The linked deal is not available",
  errorFailedToAddMessage: "Your voucher could not be added",
  voucherAddedSuccessfullyMessage: "Voucher added successfully",
};
