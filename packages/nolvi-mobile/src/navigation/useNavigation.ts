import { NavContext, useIonRouter } from "@ionic/react";
import type { RouterDirection } from "@ionic/react";
import { use, useMemo } from "react";
import { useParams, useResolvedPath } from "react-router";
import type { PathParam } from "react-router";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { findRoute } from "../context/AppRoute.ts";
import { RouteParamsContext } from "../context/RouteParamsContext.ts";
import { OfflineRoutePath } from "./routePaths.ts";
import { RouterContext } from "./RouterContext.tsx";
import { getIsTransitionAnimationCompleted } from "./useIsTransitionAnimationCompleted.ts";

type NavigationAction = "push" | "replace";

/** Ionic matches the address as it stands, so its parameters are still encoded. */
const decodeParams = (params: Readonly<Record<string, string | undefined>>) =>
  Object.fromEntries(
    Object.entries(params).map(([name, value = ""]) => [name, decodeURIComponent(value)]),
  );

/** Of the visible page. Its component renders again whenever a page opens: a tap asks `getPathname`. */
export const usePathname = () => useIonRouter().routeInfo.pathname;

/** Of the calling page, also while another opens over it. */
export const useOwnPathname = () => useResolvedPath(".").pathname;

/** The calling page's path parameters, such as ":filmId", as `fillRoutePath` took them. */
export const useRouteParams = <Path extends string>(_path: Path) => {
  const params = useParams();
  return (use(RouteParamsContext) ?? decodeParams(params)) as Record<PathParam<Path>, string>;
};

export const useCurrentRoute = () => findRoute(useAppConfigContext().routes, usePathname());

export const isOfflineRoute = (pathname: string) => pathname.startsWith(OfflineRoutePath.Offline);
export const useIsOfflineRoute = () => isOfflineRoute(usePathname());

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
  const getRouter = use(RouterContext);
  return useMemo(
    () => ({
      navigate: (
        path: string,
        direction: RouterDirection = "forward",
        action: NavigationAction = "push",
      ) => {
        if (direction === "none" && action !== "replace")
          throw new Error('Only use direction "none" with action "replace"');
        if (action === "replace" || getIsTransitionAnimationCompleted())
          getRouter().push(path, direction, action, { unmount: true });
      },
      goBack: () => {
        if (getIsTransitionAnimationCompleted()) getRouter().goBack();
      },
      /** Of the visible page. */
      getPathname: () => getRouter().routeInfo.pathname,
    }),
    [getRouter],
  );
};

/** Opens a page of the tab bar or its menu. The other tabs keep their pages. */
export const useOpenTab = () => {
  const { changeTab } = use(NavContext);
  const pathname = usePathname();
  return (path: string) => {
    if (path !== pathname && getIsTransitionAnimationCompleted()) changeTab(path, path);
  };
};
