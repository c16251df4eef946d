import { useCinemaLogo } from "nolvi-mobile-core/settings";
import { useEffect, useEffectEvent } from "react";
import { Page } from "../../frame/Page.tsx";
import { Programme } from "./Programme.tsx";
import { usePromptForAppUpgrade } from "./usePromptForAppUpgrade.ts";

/** The first tab. */
export const MobileHomePage = () => {
  const promptForAppUpgrade = useEffectEvent(usePromptForAppUpgrade());
  useEffect(() => void promptForAppUpgrade(), []);
  return (
    <Page className="nm-mobile-home-page" logoUrl={useCinemaLogo()} enableRefresh>
      <Programme />
    </Page>
  );
};
MobileHomePage.displayName = "MobileHomePage";
