import type { ComponentType } from "react";
import { matchPath } from "react-router";
import type { ResetData } from "ulk-domain/start";

type Flag = boolean | (() => boolean);

/** A page of the app, and what the shell does on it. */
export interface AppRoute {
  path: string;
  /** Whether the path must be the whole one. */
  exact: boolean;
  component: ComponentType;
  /** There the back button leads home instead of back. */
  isTopLevelRoute?: Flag;
  isTabBarVisible?: Flag;
  /** Exactly one route is. */
  isHomePage?: boolean;
  /** There the phone's back button does nothing. */
  isOfflinePage?: boolean;
  /** What pulling the page down loads again. */
  resetData?: ResetData;
}

const read = (flag: Flag | undefined) => (typeof flag === "function" ? flag() : flag) ?? false;

export const getIsTopLevelRoute = (route?: AppRoute) => read(route?.isTopLevelRoute);
export const getIsTabBarVisible = (route?: AppRoute) => read(route?.isTabBarVisible);

/** The first route that fits. */
export const findRoute = (routes: readonly AppRoute[], pathname: string) =>
  routes.find(({ path, exact }) => matchPath({ path, end: exact }, pathname));
