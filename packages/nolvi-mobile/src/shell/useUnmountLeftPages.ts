import { RouteManagerContext, useIonRouter } from "@ionic/react";
import { use, useEffect, useEffectEvent } from "react";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { getIsTopLevelRoute } from "../context/AppRoute.ts";
import { useCurrentRoute } from "../navigation/useNavigation.ts";
import { getRouterPath } from "./renderRoutes.tsx";

export const outletId = "pages";

/**
 * Ionic keeps every page that a guest has left mounted, with its subscriptions, and would show it again
 * unchanged. This unmounts a page left by going back and, on a tab's first page, all others except the
 * tabs' first pages.
 */
export const useUnmountLeftPages = () => {
  const { getViewItemsForOutlet, unMountViewItem } = use(RouteManagerContext);
  const { routes } = useAppConfigContext();
  const { routeAction } = useIonRouter().routeInfo;
  const isTopLevel = getIsTopLevelRoute(useCurrentRoute());
  const unmountLeftPages = useEffectEvent((movedPage: EventTarget | null) => {
    for (const view of getViewItemsForOutlet(outletId)) {
      const isHidden = view.ionPageElement?.classList.contains("ion-page-hidden");
      const { path } = view.reactElement.props as { path?: string };
      const route = routes.find((candidate) => getRouterPath(candidate) === path);
      const isUnreachable =
        isTopLevel || (routeAction === "pop" && view.ionPageElement === movedPage);
      if (isHidden && isUnreachable && !getIsTopLevelRoute(route)) unMountViewItem(view);
    }
  });
  useEffect(() => {
    // Ionic hides a page only after this event.
    const onMoved = ({ target }: Event) => void setTimeout(() => unmountLeftPages(target));
    // A page that is replaced has gone before it could say that it was left.
    const events = ["ionViewDidLeave", "ionViewDidEnter"];
    for (const event of events) document.addEventListener(event, onMoved, true);
    return () => {
      for (const event of events) document.removeEventListener(event, onMoved, true);
    };
  }, []);
};
