import { RouteManagerContext } from "@ionic/react";
import { use, useEffect, useEffectEvent } from "react";
import { getIsTopLevelRoute } from "../navigation/AppRoute.ts";
import { useIsTransitionAnimationCompleted } from "../navigation/useIsTransitionAnimationCompleted.ts";
import { useCurrentRoute } from "../navigation/useNavigation.ts";
import { useAppConfigContext } from "../start-up/AppConfigContext.ts";
import { getRouterPath } from "./renderRoutes.tsx";

export const outletId = "pages";

/**
 * From a tab's own page there is no way back. The toolkit would keep every page that a guest left by a
 * tab all the same, with what it watches; only the tabs' own stay.
 */
export const useDropLeftPages = () => {
  const { getViewItemsForOutlet, unMountViewItem } = use(RouteManagerContext);
  const { routes } = useAppConfigContext();
  const isTopLevel = getIsTopLevelRoute(useCurrentRoute());
  const isStandingStill = useIsTransitionAnimationCompleted();
  const dropLeftPages = useEffectEvent(() => {
    for (const view of getViewItemsForOutlet(outletId)) {
      const isHidden = view.ionPageElement?.classList.contains("ion-page-hidden");
      const { path } = view.reactElement.props as { path?: string };
      const route = routes.find((candidate) => getRouterPath(candidate) === path);
      if (isHidden && !getIsTopLevelRoute(route)) unMountViewItem(view);
    }
  });
  useEffect(() => {
    if (isTopLevel && isStandingStill) dropLeftPages();
  }, [isTopLevel, isStandingStill]);
};
