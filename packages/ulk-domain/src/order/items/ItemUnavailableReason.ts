/** Why an item on the menu can't be had; for one that can, no reason applies. */
export const ItemUnavailableReason = {
  NotApplicable: "NotApplicable",
  SoldOut: "SoldOut",
  UnavailableNow: "UnavailableNow",
  UnavailableForShowtime: "UnavailableForShowtime",
  /** Nothing is left of what the guest would have to choose for it. */
  UnavailableModifiers: "UnavailableModifiers",
} as const;
export type ItemUnavailableReason = keyof typeof ItemUnavailableReason;
