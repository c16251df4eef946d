/*
 * A small set of routes for when the content is not there. The home path shows the error with its
 * retry button, the developer menu stays open if the app has one, and other paths lead to the home
 * path. The retry function is passed down from the caller, who decides what is shown afterwards.
 */
import { IonContent, IonHeader, IonPage, IonRouterOutlet } from "@ionic/react";
import { buildTenantFallbackConfig, getCinemaLogo } from "nolvi-mobile-core/settings";
import { useMemo } from "react";
import { Navigate, Route } from "react-router-dom";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { AppBar } from "../frame/AppBar.tsx";
import { FullPageErrorMessage } from "../frame/FullPageErrorMessage.tsx";
import { GeneralRoutePath } from "../navigation/routePaths.ts";
import { useHomePath } from "../navigation/useNavigation.ts";

/** Shows why the app can't start, with Retry. It works without the chain's content. */
const CmsErrorPage = ({ reload }: { reload: () => void }) => {
  const { tenantMobileConfig } = useAppConfigContext();
  // Kept until the tenant's settings change, so rendering again doesn't build it anew.
  const config = useMemo(() => buildTenantFallbackConfig(tenantMobileConfig), [tenantMobileConfig]);
  const { error, label } = config.displayText.common;
  return (
    <IonPage className="nm-cms-error-page">
      <IonHeader mode="md" className="nm-page-header">
        <AppBar logoUrl={getCinemaLogo(config)} />
      </IonHeader>
      <IonContent>
        <FullPageErrorMessage
          title={error.title}
          description={error.message}
          buttonProps={{ label: label.retry, onClick: reload }}
        />
      </IonContent>
    </IonPage>
  );
};

/** The only pages without the chain's content: the error and the developer menu. */
export const CmsErrorRoutes = (props: { reloadMobileConfigState: () => void }) => {
  const homePath = useHomePath();
  const { routes } = useAppConfigContext();
  // Undefined if the app has no such route; its path then leads to the error like an unknown one.
  const SecretPage = routes.find(({ path }) => path === GeneralRoutePath.Secret)?.component;
  // The redirect replaces the address, so going back doesn't return to a path that would only
  // redirect again.
  return (
    <IonRouterOutlet>
      <Route path={homePath} element={<CmsErrorPage reload={props.reloadMobileConfigState} />} />
      {SecretPage && <Route path={GeneralRoutePath.Secret} element={<SecretPage />} />}
      <Route path="*" element={<Navigate to={homePath} replace />} />
    </IonRouterOutlet>
  );
};
