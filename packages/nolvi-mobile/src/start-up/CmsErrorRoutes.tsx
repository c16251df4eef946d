import { IonRouterOutlet } from "@ionic/react";
import { Navigate, Route } from "react-router-dom";
import { GeneralRoutePath } from "../navigation/routePaths.ts";
import { useHomePath } from "../navigation/useNavigation.ts";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { CmsErrorPage } from "./CmsErrorPage.tsx";

/** Without the chain's content there is the reason, and the developer menu behind it. */
export const CmsErrorRoutes = (props: { reloadMobileConfigState: () => void }) => {
  const homePath = useHomePath();
  const { routes } = useAppConfigContext();
  const SecretPage = routes.find(({ path }) => path === GeneralRoutePath.Secret)?.component;
  return (
    <IonRouterOutlet>
      <Route path={homePath} element={<CmsErrorPage reload={props.reloadMobileConfigState} />} />
      {SecretPage && <Route path={GeneralRoutePath.Secret} element={<SecretPage />} />}
      <Route path="*" element={<Navigate to={homePath} replace />} />
    </IonRouterOutlet>
  );
};
