/**
 * Default icon names of the tags, which also shape their schema.
 */
export const dealVoucherTagAssets = {
  removeDealVoucherIconName: "cross",
  unappliedDealVoucherIconName: "warning-circle",
};
