/** What the form and its list of vouchers have in common. */
export const dealVoucherTagTexts = {
  appliedDealVoucherLabel: "${maskedBarcode}",
  unappliedDealVoucherLabel: "${maskedBarcode} not applied",
  errorFailedToRemoveMessage:
    "Your voucher could not be removed from your order. Please try again.",
};

export const dealVoucherTagAssets = {
  removeDealVoucherIconName: "cross",
  unappliedDealVoucherIconName: "warning-circle",
};
