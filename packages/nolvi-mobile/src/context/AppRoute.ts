import type { ComponentType } from "react";
import { matchPath } from "react-router";
import type { RefreshedData } from "ulk-domain/start";

type Flag = boolean | (() => boolean);

/** A page of the app, and how the shell treats it. */
export interface AppRoute {
  path: string;
  /** Whether the whole path must match. */
  exact: boolean;
  component: ComponentType & { prepare?: () => Promise<void> };
  /** The back button opens the home page instead of going back. */
  isTopLevelRoute?: Flag;
  isTabBarVisible?: Flag;
  /** Exactly one route is. */
  isHomePage?: boolean;
  /** The phone's back button is ignored. */
  isOfflinePage?: boolean;
  /** What pull to refresh loads again. */
  refreshedData?: RefreshedData;
}

const read = (flag: Flag | undefined) => (typeof flag === "function" ? flag() : flag) ?? false;

export const getIsTopLevelRoute = (route?: AppRoute) => read(route?.isTopLevelRoute);
export const getIsTabBarVisible = (route?: AppRoute) => read(route?.isTabBarVisible);

/** Many ask for the same when a page opens, and the router builds an expression for each route. */
const known = new WeakMap<readonly AppRoute[], Map<string, AppRoute | undefined>>();

/** The first route that matches. */
export const findRoute = (routes: readonly AppRoute[], pathname: string) => {
  const found = known.get(routes) ?? new Map<string, AppRoute | undefined>();
  known.set(routes, found);
  if (!found.has(pathname))
    found.set(
      pathname,
      routes.find(({ path, exact }) => matchPath({ path, end: exact }, pathname)),
    );
  return found.get(pathname);
};

/** Stops the app at once when the route table is wrong. */
export const checkRouteTable = (routes: readonly AppRoute[]) => {
  const homePaths = routes.filter(({ isHomePage }) => isHomePage).map(({ path }) => path);
  if (homePaths.length === 0) throw new Error("No home routes configured");
  if (homePaths.length > 1)
    throw new Error(`Multiple home routes detected: ${homePaths.join(", ")}`);

  const counts = new Map<string, number>();
  for (const { path } of routes) counts.set(path, (counts.get(path) ?? 0) + 1);
  const duplicates = [...counts].filter(([, count]) => count > 1);
  if (duplicates.length > 0)
    throw new Error(
      `Duplicate routes detected: ${duplicates.map(([path, count]) => `"${path}" (x${count})`).join(", ")}`,
    );
};
