import { PersistentStorageKeys } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useState } from "react";
import { localStorageOrMemory } from "ulk-domain/records";
import { LostCodeBoundary } from "ulk-ui/basics";
import { lazyComponent, whenFirstPageIsShown } from "ulk-ui/frame";
import "./OrdersAndRewards.css";

const key = PersistentStorageKeys.hasOrdersOrRewards;
const wereShown = () => localStorageOrMemory.getItem(key) !== null;

const remember = (areShown: boolean) => {
  if (areShown === wereShown()) return;
  try {
    if (areShown) localStorageOrMemory.setItem(key, "true");
    else localStorageOrMemory.removeItem(key);
  } catch (error) {
    mobileCoreLogger.warn("Home may jump at the next start.", error);
  }
};

/** A guest who has something sees it as soon as the films. */
const OrdersAndRewardsTabs = lazyComponent(async () => {
  if (!wereShown()) await whenFirstPageIsShown();
  return (await import("./OrdersAndRewardsTabs.tsx")).OrdersAndRewardsTabs;
});

/** Keeps the place of what the guest had the last time, so that the films below it don't jump. */
export const OrdersAndRewards = () => {
  const [isPlaceKept, setIsPlaceKept] = useState(wereShown);
  return (
    <LostCodeBoundary>
      {isPlaceKept && <div className="nm-orders-and-rewards-place wx-skeleton" aria-hidden />}
      <OrdersAndRewardsTabs
        onKnown={(areShown) => {
          setIsPlaceKept(false);
          remember(areShown);
        }}
      />
    </LostCodeBoundary>
  );
};
OrdersAndRewards.displayName = "OrdersAndRewards";
