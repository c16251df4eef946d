import { PersistentStorageKeys } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useState } from "react";
import { localStorageOrMemory } from "ulk-domain/records";
import { LostCodeBoundary } from "ulk-ui/basics";
import { lazyComponent, whenFirstPageIsShown } from "ulk-ui/frame";
import "./OrdersAndRewards.css";

const key = PersistentStorageKeys.hasOrdersOrRewards;
const usualHeight = 279;

/** In pixels, of what the guest had the last time; zero if that was nothing. */
const getLastHeight = () => {
  const height = localStorageOrMemory.getItem(key);
  // Earlier versions have only stored that there was something.
  return height === null ? 0 : Number(height) || usualHeight;
};

const remember = (height: number) => {
  if (height === getLastHeight()) return;
  try {
    if (height > 0) localStorageOrMemory.setItem(key, String(height));
    else localStorageOrMemory.removeItem(key);
  } catch (error) {
    mobileCoreLogger.warn("Home may jump at the next start.", error);
  }
};

/** A guest who has something sees it as soon as the films. */
const OrdersAndRewardsTabs = lazyComponent(async () => {
  if (getLastHeight() === 0) await whenFirstPageIsShown();
  return (await import("./OrdersAndRewardsTabs.tsx")).OrdersAndRewardsTabs;
});

/** Keeps the place of what the guest had the last time, so that the films below it don't jump. */
export const OrdersAndRewards = () => {
  const [keptHeight, setKeptHeight] = useState(getLastHeight);
  return (
    <LostCodeBoundary>
      {keptHeight > 0 && (
        <div
          className="nm-orders-and-rewards-place wx-skeleton"
          style={{ height: keptHeight }}
          aria-hidden
        />
      )}
      <OrdersAndRewardsTabs
        onKnown={(tabs) => {
          setKeptHeight(0);
          // They have no height yet while another page covers this one.
          remember(tabs ? tabs.getBoundingClientRect().height || usualHeight : 0);
        }}
      />
    </LostCodeBoundary>
  );
};
OrdersAndRewards.displayName = "OrdersAndRewards";
