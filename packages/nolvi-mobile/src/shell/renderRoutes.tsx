import { Navigate, Route } from "react-router-dom";
import type { AppRoute } from "../navigation/AppRoute.ts";
import { BrowsingRoutePath } from "../navigation/routePaths.ts";

/** All pages stand in one outlet: the toolkit would drop those of the tabs when another page opens. */
export const renderRoutes = (routes: readonly AppRoute[]) => [
  ...routes.map(({ path, exact, component: Component }) => (
    <Route key={path} path={exact ? path : `${path}/*`} element={<Component />} />
  )),
  <Route key="/" path="/" element={<Navigate to={BrowsingRoutePath.Index} replace />} />,
];
