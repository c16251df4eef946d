import { useEffect } from "react";
import { refreshMember } from "ulk-domain/member/account";
import { useLoadOnReturn } from "../../navigation/useLoadOnReturn.ts";
import { useIsPageVisible } from "../../navigation/useIsPageVisible.ts";
import { loadMemberOrders } from "../../tickets/loadMemberOrders.ts";

const refresh = () => void Promise.all([refreshMember(), loadMemberOrders()]);

/** Loads again what the member owns whenever they come to the page, too: they may have bought something elsewhere. */
export const useFreshMember = () => {
  const isVisible = useIsPageVisible();
  useEffect(() => {
    if (isVisible) refresh();
  }, [isVisible]);
  useLoadOnReturn(refresh);
};
