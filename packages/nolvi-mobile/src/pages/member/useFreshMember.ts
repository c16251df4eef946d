import { watchAppState } from "nolvi-mobile-core/device";
import { useEffect } from "react";
import { refreshMember } from "ulk-domain/member/account";
import { useIsPageVisible } from "../../navigation/useIsPageVisible.ts";
import { loadMemberOrders } from "../../tickets/loadMemberOrders.ts";

const refresh = () => void Promise.all([refreshMember(), loadMemberOrders()]);

/**
 * Loads again what the member owns whenever the guest comes to the page or back to the app: they may
 * have bought something at the till or on another phone.
 */
export const useFreshMember = () => {
  const isVisible = useIsPageVisible();
  useEffect(() => {
    if (!isVisible) return undefined;
    refresh();
    return watchAppState((isActive) => {
      if (isActive) refresh();
    });
  }, [isVisible]);
};
