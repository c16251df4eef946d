import { buildTenantFallbackConfig, MobileConfigContext } from "nolvi-mobile-core/settings";
import { use, useMemo } from "react";
import { cssBlock, lazyComponent } from "ulk-ui/frame";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { Page } from "../frame/Page.tsx";

const css = cssBlock("nm-secret-page");

/** Loaded only when opened, as hardly anybody does. */
const SecretSettings = lazyComponent(
  async () => (await import("./SecretSettings.tsx")).SecretSettings,
);

/** For developers and support. It also opens when the chain's content couldn't be loaded. */
export const SecretPage = () => {
  const { tenantMobileConfig } = useAppConfigContext();
  const config = use(MobileConfigContext);
  const anyConfig = useMemo(
    () => config ?? buildTenantFallbackConfig(tenantMobileConfig),
    [config, tenantMobileConfig],
  );
  return (
    <MobileConfigContext value={anyConfig}>
      <Page heading="Secret menu" className={css.block()}>
        <SecretSettings />
      </Page>
    </MobileConfigContext>
  );
};
SecretPage.displayName = "SecretPage";
