import { useCinemaLogo } from "nolvi-mobile-core/settings";
import { useEffect, useEffectEvent } from "react";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { Programme } from "./Programme.tsx";
import { usePromptForAppUpgrade } from "./usePromptForAppUpgrade.ts";

/** The first tab. */
export const MobileHomePage = () => {
  const promptForAppUpgrade = useEffectEvent(usePromptForAppUpgrade());
  useEffect(() => void promptForAppUpgrade(), []);
  return (
    <Page className="nm-mobile-home-page" logoUrl={useCinemaLogo()} enableRefresh>
      <PageSection>
        <Programme />
      </PageSection>
    </Page>
  );
};
MobileHomePage.displayName = "MobileHomePage";
