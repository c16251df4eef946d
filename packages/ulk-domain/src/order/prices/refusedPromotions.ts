import { runInAction } from "mobx";
import type { Promotion } from "../../stores/orderStates.ts";
import { stores } from "../../stores/stores.ts";

const getRefusedPromotions = () => stores.order.data.refusedPromotions ?? [];

/** Whether the order in progress can't have a discount or reward, though the server lists it. */
export const isPromotionRefused = (kind: keyof Promotion, id: string) =>
  getRefusedPromotions().some((promotion) => promotion[kind] === id);

/**
 * To be called when the server's lists still offer what it has just refused: another order may hold the reward.
 * Without this the guest would be offered the same again, and refused each time.
 */
export const refusePromotions = (promotions: readonly Promotion[]) =>
  runInAction(() => {
    stores.order.data.refusedPromotions = [
      ...getRefusedPromotions(),
      ...promotions.map(({ discountId, rewardId }) => ({ discountId, rewardId })),
    ];
  });
