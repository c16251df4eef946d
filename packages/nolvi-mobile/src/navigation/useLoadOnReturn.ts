import { watchAppState } from "nolvi-mobile-core/device";
import { useEffect } from "react";
import { useIsPageVisible } from "./useIsPageVisible.ts";

/**
 * Loads again whenever the guest comes back to the app with this page in front: they may have been at the till or
 * on another phone. The function must stay the same.
 */
export const useLoadOnReturn = (load: () => unknown) => {
  const isVisible = useIsPageVisible();
  useEffect(() => {
    if (!isVisible) return undefined;
    return watchAppState((isActive) => {
      if (isActive) load();
    });
  }, [isVisible, load]);
};
