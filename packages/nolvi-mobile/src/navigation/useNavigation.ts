import { NavContext, useIonRouter } from "@ionic/react";
import type { RouterDirection } from "@ionic/react";
import { use } from "react";
import { useParams, useResolvedPath } from "react-router";
import type { PathParam } from "react-router";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { findRoute } from "../context/AppRoute.ts";
import { OfflineRoutePath } from "./routePaths.ts";
import { getIsTransitionAnimationCompleted } from "./useIsTransitionAnimationCompleted.ts";

type NavigationAction = "push" | "replace";

/** Of the visible page. */
export const usePathname = () => useIonRouter().routeInfo.pathname;

/** Of the calling page, also while another opens over it. */
export const useOwnPathname = () => useResolvedPath(".").pathname;

/** The calling page's path parameters, such as ":filmId". */
export const useRouteParams = <Path extends string>(_path: Path) =>
  useParams() as Record<PathParam<Path>, string>;

export const useCurrentRoute = () => findRoute(useAppConfigContext().routes, usePathname());

export const useIsOfflineRoute = () => usePathname().includes(OfflineRoutePath.Offline);

export const useHomePath = () => {
  const home = useAppConfigContext().routes.find(({ isHomePage }) => isHomePage);
  if (!home) throw new Error("home page is not defined");
  return home.path;
};

/**
 * All navigation goes through here. During a page transition no other page opens: the second of two
 * quick taps would make Ionic show the wrong page for the address. Redirects are allowed.
 */
export const useNavigation = () => {
  const router = useIonRouter();
  return {
    navigate: (
      path: string,
      direction: RouterDirection = "forward",
      action: NavigationAction = "push",
    ) => {
      if (direction === "none" && action !== "replace")
        throw new Error('Only use direction "none" with action "replace"');
      if (action === "replace" || getIsTransitionAnimationCompleted())
        router.push(path, direction, action, { unmount: true });
    },
    goBack: () => {
      if (getIsTransitionAnimationCompleted()) router.goBack();
    },
  };
};

/** Opens a page of the tab bar or its menu. The other tabs keep their pages. */
export const useOpenTab = () => {
  const { changeTab } = use(NavContext);
  const pathname = usePathname();
  return (path: string) => {
    if (path !== pathname && getIsTransitionAnimationCompleted()) changeTab(path, path);
  };
};
