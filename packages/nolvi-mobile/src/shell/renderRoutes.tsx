import { Navigate, Route } from "react-router-dom";
import type { AppRoute } from "../context/AppRoute.ts";
import { OwnPage } from "../navigation/OwnPage.tsx";
import { BrowsingRoutePath } from "../navigation/routePaths.ts";

/** In the router's syntax. */
export const getRouterPath = ({ path, exact }: AppRoute) => (exact ? path : `${path}/*`);

/** All pages share one outlet: Ionic would unmount the tabs' pages when another page opens. */
export const renderRoutes = (routes: readonly AppRoute[]) => [
  ...routes.map((route) => (
    <Route
      key={route.path}
      path={getRouterPath(route)}
      element={
        <OwnPage>
          <route.component />
        </OwnPage>
      }
    />
  )),
  <Route key="/" path="/" element={<Navigate to={BrowsingRoutePath.Index} replace />} />,
];
