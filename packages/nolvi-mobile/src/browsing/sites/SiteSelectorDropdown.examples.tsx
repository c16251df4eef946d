/*
 * Provides two examples of the cinema dropdown with its message, one with a cinema and one
 * without. The toolkit is set up as the module loads, before either is drawn.
 */
import "@ionic/react/css/core.css";
import {
  buildTenantFallbackConfig,
  defaultTenantMobileConfig,
  MobileConfigContext,
} from "nolvi-mobile-core/settings";
import { useState } from "react";
import type { Site } from "ulk-domain/sales-api/contract";
import { setUpToolkit } from "../../shell/setUpToolkit.ts";
import { SingleSiteSelectionDropdownWrapper } from "./SingleSiteSelectionDropdownWrapper.tsx";

setUpToolkit();
const config = buildTenantFallbackConfig(defaultTenantMobileConfig);

const text = (words: string) => ({ text: words, translations: [] });
/**
 * Has just the id, for comparing, and the name, for the caption. The cast hides from the compiler
 * that all other fields are undefined.
 */
const kurhaus = {
  id: "kurhaus",
  name: text("Kurhaus-Lichtspiele Bad Elmenhorst"),
} as unknown as Site;

/**
 * Plays the part of the page: it keeps the chosen cinema in state, so that a choice shows up in
 * the example.
 */
const OneCinema = ({ initial }: { initial?: Site }) => {
  const [site, setSite] = useState(initial);
  return (
    <MobileConfigContext value={config}>
      <SingleSiteSelectionDropdownWrapper
        hideHeader={false}
        hideNoSiteSelectedMessage={false}
        selectedSite={site}
        onSiteSelected={setSite}
      />
    </MobileConfigContext>
  );
};

export const siteSelectorDropdownExamples = {
  "A cinema is selected": <OneCinema initial={kurhaus} />,
  "No cinema is selected": <OneCinema />,
};
