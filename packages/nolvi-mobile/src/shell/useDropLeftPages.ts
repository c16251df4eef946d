import { RouteManagerContext, useIonRouter } from "@ionic/react";
import { use, useEffect, useEffectEvent } from "react";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { getIsTopLevelRoute } from "../context/AppRoute.ts";
import { useCurrentRoute } from "../navigation/useNavigation.ts";
import { getRouterPath } from "./renderRoutes.tsx";

export const outletId = "pages";

/**
 * The toolkit keeps every page that a guest has left, with what it watches, and would show it again as
 * it was. A page that was left by the way back goes here, and on a tab's own page, from which no way
 * leads back, all but the tabs' own.
 */
export const useDropLeftPages = () => {
  const { getViewItemsForOutlet, unMountViewItem } = use(RouteManagerContext);
  const { routes } = useAppConfigContext();
  const { routeAction } = useIonRouter().routeInfo;
  const isTopLevel = getIsTopLevelRoute(useCurrentRoute());
  const dropLeftPages = useEffectEvent((leftPage: EventTarget | null) => {
    for (const view of getViewItemsForOutlet(outletId)) {
      const isHidden = view.ionPageElement?.classList.contains("ion-page-hidden");
      const { path } = view.reactElement.props as { path?: string };
      const route = routes.find((candidate) => getRouterPath(candidate) === path);
      const isUnreachable =
        isTopLevel || (routeAction === "pop" && view.ionPageElement === leftPage);
      if (isHidden && isUnreachable && !getIsTopLevelRoute(route)) unMountViewItem(view);
    }
  });
  useEffect(() => {
    // The toolkit hides a page only after telling that it has left.
    const onLeft = ({ target }: Event) => void setTimeout(() => dropLeftPages(target));
    document.addEventListener("ionViewDidLeave", onLeft, true);
    return () => document.removeEventListener("ionViewDidLeave", onLeft, true);
  }, []);
};
