import { promptForAppRating } from "nolvi-mobile-core/device";
import { useCinemaLogo, useSharedLanguageText } from "nolvi-mobile-core/settings";
import { useEffect, useEffectEvent } from "react";
import { Page } from "../../frame/Page.tsx";
import { HeroBannerSection } from "./HeroBannerSection.tsx";
import { Programme } from "./Programme.tsx";
import { usePromptForAppUpgrade } from "./usePromptForAppUpgrade.ts";

const reader = { contentName: "MobileHomePage" };

/** The first tab. */
export const MobileHomePage = () => {
  const promptForAppUpgrade = usePromptForAppUpgrade();
  const prompt = useEffectEvent(async () => {
    await promptForAppUpgrade();
    await promptForAppRating();
  });
  const { homeLabel } = useSharedLanguageText(reader).components.navigation;
  useEffect(() => void prompt(), []);
  return (
    <Page className="nm-mobile-home-page" logoUrl={useCinemaLogo()} label={homeLabel} enableRefresh>
      <Programme />
      <HeroBannerSection />
    </Page>
  );
};
MobileHomePage.displayName = "MobileHomePage";
