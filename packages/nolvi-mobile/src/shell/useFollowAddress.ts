import { useIonRouter } from "@ionic/react";
import { use, useEffect, useEffectEvent } from "react";
import { useLocation } from "react-router";
import { RouterContext } from "../navigation/RouterContext.tsx";

/**
 * Ionic follows the browser's history only page by page. After a jump over several of them it may take a step
 * forward for one back, and show another page than the address says. Then this opens the right one.
 */
export const useFollowAddress = () => {
  const { pathname, search } = useLocation();
  const { routeInfo } = useIonRouter();
  const getRouter = use(RouterContext);
  const follow = useEffectEvent(() => {
    if (routeInfo.pathname !== pathname) getRouter().push(pathname + search, "none", "replace");
  });
  useEffect(() => follow(), [routeInfo]);
};
