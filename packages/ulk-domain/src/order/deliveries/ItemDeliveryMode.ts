/** Whether the guest fetches food or has it brought. */
export const ItemDeliveryMode = { Pickup: "Pickup", Delivery: "Delivery" } as const;
export type ItemDeliveryMode = keyof typeof ItemDeliveryMode;
