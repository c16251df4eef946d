import type { RouterDirection } from "@ionic/react";
import { use, useMemo } from "react";
import type { PathParam } from "react-router";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { findRoute } from "../context/AppRoute.ts";
import { OfflineRoutePath } from "./routePaths.ts";
import { OwnPageContext } from "./OwnPage.tsx";
import { PathnameContext, RouterContext } from "./RouterContext.tsx";
import type { Router } from "./RouterContext.tsx";
import {
  getIsTransitionAnimationCompleted,
  waitForTransition,
} from "./useIsTransitionAnimationCompleted.ts";

type NavigationAction = "push" | "replace";

/** Of the visible page. Its component renders again whenever a page opens: a tap asks `getPathname`. */
export const usePathname = () => use(PathnameContext);

/** Of the calling page, also while another opens over it. */
export const useOwnPathname = () => use(OwnPageContext).pathname;

/** The calling page's path parameters, such as ":filmId", as `fillRoutePath` took them. */
export const useRouteParams = <Path extends string>(_path: Path) =>
  use(OwnPageContext).params as Record<PathParam<Path>, string>;

export const useCurrentRoute = () => findRoute(useAppConfigContext().routes, usePathname());

export const isOfflineRoute = (pathname: string) => pathname.startsWith(OfflineRoutePath.Offline);
export const useIsOfflineRoute = () => isOfflineRoute(usePathname());

export const useHomePath = () => {
  const home = useAppConfigContext().routes.find(({ isHomePage }) => isHomePage);
  if (!home) throw new Error("home page is not defined");
  return home.path;
};

/**
 * During a page transition no other page opens: the second of two quick taps would make Ionic show the
 * wrong page for the address. So a tap is ignored then, but what has been finished meanwhile, such as signing in,
 * waits, and moves the guest if no other page has opened by then.
 */
const moveWhenSettled = async (move: () => void) => {
  const { pathname } = location;
  if (!getIsTransitionAnimationCompleted()) {
    // Only set while an event is being handled: an answer of the server comes later than the tap that asked for it.
    if (window.event instanceof MouseEvent) return;
    await waitForTransition();
  }
  if (getIsTransitionAnimationCompleted() && location.pathname === pathname) move();
};

/** Redirects are allowed at any time. */
const createNavigation = (getRouter: () => Router, isOnTop: () => boolean) => ({
  navigate: (
    path: string,
    direction: RouterDirection = "forward",
    action: NavigationAction = "push",
  ) => {
    if (direction === "none" && action !== "replace")
      throw new Error('Only use direction "none" with action "replace"');
    if (!isOnTop()) return;
    const open = () => getRouter().push(path, direction, action, { unmount: true });
    if (action === "replace") open();
    // Opened twice, a page would need two steps back.
    else if (path !== location.pathname) void moveWhenSettled(open);
  },
  goBack: () => {
    if (isOnTop()) void moveWhenSettled(() => getRouter().goBack());
  },
  /** Of the visible page. */
  getPathname: () => getRouter().routeInfo.pathname,
});

/**
 * For all that a page does. It moves only that page, and only while the guest sees it: they may have gone
 * back while something was being saved.
 */
export const useNavigation = () => {
  const getRouter = use(RouterContext);
  const { isOnTop } = use(OwnPageContext);
  return useMemo(() => createNavigation(getRouter, isOnTop), [getRouter, isOnTop]);
};

/** For what concerns the whole app, wherever the guest is by now. */
export const useAppNavigation = () => {
  const getRouter = use(RouterContext);
  return useMemo(() => createNavigation(getRouter, () => true), [getRouter]);
};

/**
 * Opens a page of the tab bar or its menu. Ionic's own tabs have a history each, which it confuses with the
 * browser's: after a change of tabs the browser's back button would do nothing.
 */
export const useOpenTab = () => {
  const getRouter = use(RouterContext);
  return (path: string) => {
    if (path !== location.pathname)
      void moveWhenSettled(() => getRouter().push(path, "none", "push"));
  };
};
