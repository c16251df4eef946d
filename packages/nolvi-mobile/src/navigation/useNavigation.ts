import { NavContext, useIonRouter } from "@ionic/react";
import type { RouterDirection } from "@ionic/react";
import { use } from "react";
import { useParams, useResolvedPath } from "react-router";
import type { PathParam } from "react-router";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { findRoute } from "../context/AppRoute.ts";
import { OfflineRoutePath } from "./routePaths.ts";
import { getIsTransitionAnimationCompleted } from "./useIsTransitionAnimationCompleted.ts";

export type NavigationAction = "push" | "replace";

/** Of the page that is on top. */
export const usePathname = () => useIonRouter().routeInfo.pathname;

/** Of the page that asks, also while another comes in over it. */
export const useOwnPathname = () => useResolvedPath(".").pathname;

/** What the address of the page that asks holds for the names in its path, such as ":filmId". */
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
 * The one way from page to page. While one is still coming in, no further one opens: the second of two
 * quick taps would give the toolkit the wrong page for the address. Redirects pass.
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

/** Opens one of the pages that the tab bar and its menu offer. The others stay as they are. */
export const useOpenTab = () => {
  const { changeTab } = use(NavContext);
  const pathname = usePathname();
  return (path: string) => {
    if (path !== pathname && getIsTransitionAnimationCompleted()) changeTab(path, path);
  };
};
