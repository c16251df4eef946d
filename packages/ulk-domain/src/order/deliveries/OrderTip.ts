export const OrderTipType = { Percentage: "Percentage", Amount: "Amount" } as const;
export type OrderTipType = keyof typeof OrderTipType;

/** What the guest chose to give: a share of the price of the food, or an amount. */
export type OrderTip =
  | { type: typeof OrderTipType.Percentage; percentage: number }
  | { type: typeof OrderTipType.Amount; amount: number };
