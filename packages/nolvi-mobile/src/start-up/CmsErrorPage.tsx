/*
 * Builds a fallback configuration from the tenant's settings in the app's context, and takes the
 * logo, the error's texts and the retry label from it. The button only calls the reload function
 * it is given: the page keeps no state of the attempt, so whoever renders it has to replace it
 * once a retry succeeds.
 */
import { IonContent, IonHeader, IonPage } from "@ionic/react";
import { buildTenantFallbackConfig, getCinemaLogo } from "nolvi-mobile-core/settings";
import { useMemo } from "react";
import { AppBar } from "../frame/AppBar.tsx";
import { FullPageErrorMessage } from "../frame/FullPageErrorMessage.tsx";
import { useAppConfigContext } from "../context/AppConfigContext.ts";

/** Why the app can't start, and the way to try again. It needs nothing of the chain's content. */
export const CmsErrorPage = ({ reload }: { reload: () => void }) => {
  const { tenantMobileConfig } = useAppConfigContext();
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
