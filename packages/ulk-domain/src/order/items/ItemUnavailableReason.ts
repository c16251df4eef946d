/** Why an item on the menu can't be ordered; NotApplicable if it can. */
export const ItemUnavailableReason = {
  NotApplicable: "NotApplicable",
  SoldOut: "SoldOut",
  UnavailableNow: "UnavailableNow",
  UnavailableForShowtime: "UnavailableForShowtime",
  /** Modifiers that the guest would have to choose are unavailable. */
  UnavailableModifiers: "UnavailableModifiers",
} as const;
export type ItemUnavailableReason = keyof typeof ItemUnavailableReason;
